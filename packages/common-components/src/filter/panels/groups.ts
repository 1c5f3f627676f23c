import type { Group, GroupChoices, Keyed } from '../beans/types';
import type { CategoryProps } from '../categories/categoryProps';

export type GroupsProps = CategoryProps<readonly Keyed<Group>[], GroupChoices>;

/** What one of several groups is drawn with. */
export const groupProps = ({ activeSelect, onChange }: GroupsProps, group: Keyed<Group>) => ({
  data: group,
  activeSelect: activeSelect?.[group.key],
  onChange: (choice: GroupChoices[string]) => onChange?.({ ...activeSelect, [group.key]: choice }),
});
