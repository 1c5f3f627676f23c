/** Checks for typed texts. */
export const validators = {
  pureDigital: (text: string): boolean => /^[0-9]+$/.test(text),
  pureDecimal: (text: string): boolean => /^[+-]?[0-9]+(\.[0-9]+)?$/.test(text),
  correctIdCardNumber: (text: string): boolean => /^([0-9]{15}|[0-9]{17}[0-9Xx])$/.test(text),
  /** Whether a text, or any text in a record, contains emoji, which the servers refuse. */
  specialChar: (value: unknown): boolean =>
    /[\u{1F300}-\u{1F64F}\u{1F680}-\u{1F6FF}]/u.test(JSON.stringify(value) ?? ''),
};
