/*
 * Derives the props of a single group's view from those of the whole list.
 */
import type { Group, GroupChoices, Keyed } from '../beans/types';
import type { CategoryProps } from '../categories/categoryProps';

export type GroupsProps = CategoryProps<readonly Keyed<Group>[], GroupChoices>;

/** The props for the view of one group. */
export const groupProps = ({ activeSelect, onChange }: GroupsProps, group: Keyed<Group>) => ({
  data: group,
  activeSelect: activeSelect?.[group.key],
  // The record is copied, so other groups keep their choices: `{ a: 1 }` and a choice 2 in b
  // report `{ a: 1, b: 2 }`.
  onChange: (choice: GroupChoices[string]) => onChange?.({ ...activeSelect, [group.key]: choice }),
});
