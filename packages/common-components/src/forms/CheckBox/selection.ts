export type Key = string | number;

/** A text is its own label, and its index is its key. */
export type Entry = string | { value: Key; label: string };

export const keyOf = (entry: Entry, index: number): Key => (typeof entry === 'string' ? index : entry.value);
export const labelOf = (entry: Entry): string => (typeof entry === 'string' ? entry : entry.label);

export interface SelectionRules {
  /** Keys that can only be selected alone. */
  singleValues?: readonly Key[];
  /**
   * `true`: several entries can be selected. `false`: a new one replaces the last. With `null` or a number,
   * which servers may send, the first one stays until it is deselected.
   */
  multiple?: boolean | number | null;
  /** Whether a press on a selected entry deselects it. */
  allowDeselected?: boolean;
}

/** The selection after a press, in the order of choosing. The same array if the press changes nothing. */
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
