/**
 * Builds identifiers from random hexadecimal digits, then overwrites the places that the format
 * fixes.
 */
const digit = () => Math.floor(Math.random() * 16).toString(16);

export const uuid = {
  /** Makes a random identifier of version 4. */
  create(): string {
    const digits = Array.from({ length: 36 }, digit);
    digits[14] = '4';
    // The result is 8, 9, a or b: the digit 7 becomes b, and a letter counts as 0 and becomes 8.
    digits[19] = (((Number(digits[19]) || 0) & 3) | 8).toString(16);
    for (const place of [8, 13, 18, 23]) digits[place] = '-';
    return digits.join('');
  },
};
