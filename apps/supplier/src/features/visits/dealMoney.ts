/**
 * The amount as it is typed: a text that is no amount, such as one with a fourth decimal, empties the field. Zeros in
 * front go at once, those behind the point stay: 20.0 becomes 20.08.
 */
export const moneyTyped = (text: string): string =>
  /^\d*(\.\d{0,3})?$/.test(text) ? text.replace(/^0+(?=\d)/, '') : '';

/** The number that a typed amount stands for; 0 when there is none yet. */
export const moneyOf = (typed: string): number => Number(typed) || 0;

/** What the field shows once it is left: 5. is 5, and 1.0 is 1. */
export const moneyLeft = (typed: string): string => (/\d/.test(typed) ? String(Number(typed)) : '');
