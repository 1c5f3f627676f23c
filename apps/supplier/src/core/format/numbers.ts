type Rounding = 'ceil' | 'floor' | 'round';

/** The digits of a finite number, without exponent: its shortest decimal form. */
function plainDigits(value: number): { whole: string; fraction: string } {
  const [mantissa = '0', exponent = '0'] = String(Math.abs(value)).split('e');
  const [whole = '0', fraction = ''] = mantissa.split('.');
  const shift = Number(exponent);
  const digits = whole + fraction;
  const point = whole.length + shift;
  if (point <= 0) return { whole: '0', fraction: '0'.repeat(-point) + digits };
  return { whole: digits.slice(0, point).padEnd(point, '0'), fraction: digits.slice(point) };
}

const raises: Record<Rounding, (cut: string) => boolean> = {
  // Five digits are enough. Later ones are rounding errors of the server, as in 41.300000000000004.
  ceil: cut => /[1-9]/.test(cut.slice(0, 5)),
  floor: () => false,
  round: cut => cut[0]! >= '5',
};

/**
 * A number as display text. 1.1 counts as exactly 1.1, without binary rounding errors. "ceil" rounds away
 * from zero, for negative amounts too.
 */
export function number_format(
  number: number | string | null | undefined,
  decimals = 0,
  decimalPoint = '.',
  separator = ',',
  rounding: Rounding = 'ceil',
): string {
  const read = Number(String(number).replace(/[^\d+\-.eE]/g, ''));
  const value = Number.isFinite(read) ? read : 0;
  const places = Number.isFinite(Number(decimals)) ? Math.floor(Math.abs(Number(decimals))) : 0;
  const group = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, separator);

  if (places === 0) {
    const whole = Math.floor(value);
    return (whole < 0 ? '-' : '') + group(plainDigits(whole).whole);
  }
  const { whole, fraction } = plainDigits(value);
  const cut = fraction.slice(places);
  const kept = BigInt(whole + fraction.slice(0, places).padEnd(places, '0'));
  const raised = cut && (raises[rounding] ?? raises.ceil)(cut) ? kept + 1n : kept;
  const digits = String(raised).padStart(places + 1, '0');
  const sign = value < 0 && raised > 0n ? '-' : '';
  return sign + group(digits.slice(0, -places)) + decimalPoint + digits.slice(-places);
}

/** The colour of a change: green above zero, red below, none at zero. */
export const judgeNumberColor = (number: number) => ({
  color: number > 0 ? '#46CC55' : number < 0 ? '#F04B4C' : '',
});

/** Turns full-width text from a Chinese keyboard into plain characters: "１２。５" becomes "12.5". */
export const halfWidth = (text: string): string => text.normalize('NFKC').replaceAll('。', '.');

/**
 * For pasted phone numbers, accounts and codes. Removes spaces, and the invisible characters that an iPhone
 * adds to numbers copied from its contacts.
 */
export const withoutBlanks = (text: string): string => halfWidth(text).replace(/[\s\u202A-\u202E]/g, '');
