// The label lies over the first line of its field. The field's text begins with blanks that keep the label's place.

/** A blank is about a quarter as wide as the letters are high. */
const blankWidth = 14 / 4;

export const roomFor = (labelWidth: number) => ' '.repeat(Math.ceil(labelWidth / blankWidth));

/** What was typed behind the label's room, and whether somebody erased into that room with nothing left behind it. */
export function typedBehind(room: string, typed: string) {
  let blanks = 0;
  while (blanks < room.length && typed[blanks] === ' ') blanks += 1;
  const text = typed.slice(blanks);
  return { text, isErased: text === '' && typed.length < room.length };
}

/** Never half a pictograph. */
export const shortened = (text: string, longest: number) =>
  text.slice(0, longest).replace(/[\uD800-\uDBFF]$/, '');

/** An unfinished Chinese word is in letters, which come one by one. A phone may put a blank between its syllables. */
function isSpelling(text: string, next: string): boolean {
  const letters = (whole: string) => whole.replace(/[^a-z]/gi, '').length;
  return next.length <= text.length + 2 && letters(next) > letters(text);
}

/**
 * What a change leaves of a text with a limit: as much as fits of what was put behind it. What was too long before may get
 * shorter step by step, and a word that is being spelled stands until the field is left.
 */
export function fitting(text: string, next: string, limit: number): string {
  const longest = Math.max(limit, text.length);
  if (next.length <= longest || isSpelling(text, next)) return next;
  return next.startsWith(text) ? shortened(next, longest) : text;
}

export interface TextRecord {
  key?: string | number;
  value?: string;
}

export const lengthOf = (area: readonly TextRecord[]) =>
  area.reduce((sum, { value }) => sum + (value?.length ?? 0), 0);
