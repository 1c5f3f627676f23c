/**
 * What the field shows while the user types. A text that is no amount, such as one with four decimals,
 * empties it. Leading zeros are removed. Those after the point stay, since 20.0 may become 20.08.
 */
export const moneyTyped = (text: string): string =>
  /^\d*(\.\d{0,3})?$/.test(text) ? text.replace(/^0+(?=\d)/, '') : '';

/** The typed amount as a number. An empty field counts as 0. */
export const moneyOf = (typed: string): number => Number(typed) || 0;

/** What the field shows after it has lost the focus: "5." becomes 5, and "1.0" becomes 1. */
export const moneyLeft = (typed: string): string => (/\d/.test(typed) ? String(Number(typed)) : '');
