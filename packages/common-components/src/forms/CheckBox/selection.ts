export type Key = string | number;

/** A text is its own label, and its place its key. */
export type Entry = string | { value: Key; label: string };

export const keyOf = (entry: Entry, index: number): Key => (typeof entry === 'string' ? index : entry.value);
export const labelOf = (entry: Entry): string => (typeof entry === 'string' ? entry : entry.label);

export interface SelectionRules {
  /** Keys that can only be selected alone. */
  singleValues?: readonly Key[];
  /** Servers also send neither: then a choice stands until it is taken back. */
  multiple?: boolean | number | null;
  /** A press on a selected entry takes it back. */
  allowDeselected?: boolean;
}

/** The selection after a press, in the order of choosing; the very same one when the press changes nothing. */
export function press(selection: readonly Key[], key: Key, rules: SelectionRules): readonly Key[] {
  const { singleValues = [], multiple = true, allowDeselected = true } = rules;
  if (selection.includes(key)) {
    const mayLeave = allowDeselected || (multiple === true && selection.length > 1);
    return mayLeave ? selection.filter(other => other !== key) : selection;
  }
  if (multiple === false || singleValues.includes(key)) return [key];
  const others = selection.filter(other => !singleValues.includes(other));
  if (multiple === true || others.length === 0) return [...others, key];
  return others.length < selection.length ? others : selection;
}
