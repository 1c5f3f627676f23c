// The label lies over the first line of its field. The field's text begins with blanks that keep the label's place.

/** A blank is about a quarter as wide as the font size. */
const blankWidth = 14 / 4;

export const roomFor = (labelWidth: number) => ' '.repeat(Math.ceil(labelWidth / blankWidth));

/** The text behind the blanks, and whether the user pressed backspace when there was none. */
export function typedBehind(room: string, typed: string) {
  let blanks = 0;
  while (blanks < room.length && typed[blanks] === ' ') blanks += 1;
  const text = typed.slice(blanks);
  return { text, isErased: text === '' && typed.length < room.length };
}

export interface TextRecord {
  key?: string | number;
  value?: string;
}

export const lengthOf = (area: readonly TextRecord[]) =>
  area.reduce((sum, { value }) => sum + (value?.length ?? 0), 0);
