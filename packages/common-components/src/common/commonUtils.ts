// Pure helpers for typed texts and for data from servers. They never change their arguments.

export { formatJson } from './formatJson';
export { parseUrl } from './parseUrl';
export { throttle } from './throttle';

/** Whether a value has nothing to show. 0 and a record without entries don't count as empty. */
export function isEmpty(value: unknown): boolean {
  if (value === 0) return false;
  if (typeof value === 'string') return value.trim() === '';
  return !value || (Array.isArray(value) && value.length === 0);
}

/** The entries of a list. Servers also send null among them, or in place of the list. */
export function entriesOf<Entry>(list?: readonly Entry[] | null): readonly NonNullable<Entry>[] {
  const isThere = (entry: Entry): entry is NonNullable<Entry> => entry !== null && entry !== undefined;
  if (!Array.isArray(list)) return [];
  return list.every(isThere) ? list : list.filter(isThere);
}

/** The record or list itself, or a copy if a state store has frozen it. */
export function changeable<Held extends object>(held: Held): Held {
  if (Object.isExtensible(held)) return held;
  return (Array.isArray(held) ? [...held] : { ...held }) as Held;
}

export const isSafeNumber = (value: unknown) => /^\d+(\.\d*)?$/.test(String(value));
export const isPositiveInteger = (value: unknown) => /^\d+$/.test(String(value));
export const isEmail = (value: unknown) => /^[a-z\d][\w-]+@[a-z\d]+\.[a-z]{2,4}$/i.test(String(value));
export const isPhoneNum = (value: unknown) => !!value && /^1\d{10}$/.test(String(value));
export const isValidLink = (text: string) => /^(https?:)?\/\/[\w=?./&-]/.test(text);

const textOf = (value: unknown) => (isEmpty(value) ? '' : String(value));

export const hidePhoneNum = (phone?: string | number | null) =>
  textOf(phone).replace(/^(1[3-9]\d)\d{4}(\d{4})$/, '$1****$2');

export function hideIdCard(identity?: string | number | null): string {
  const text = textOf(identity);
  return text && `${text.slice(0, 6)}********${text.slice(14)}`;
}

export const removeGap = (text?: string | null) => (text ?? '').replace(/\s/g, '');

/** The part of a typed text that can be an amount: digits with one point, and two digits after it. */
export function fixedPrice(text = ''): string {
  const [whole, ...rest] = text
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '')
    .replace(/\.{2,}/g, '.')
    .split('.');
  const amount = rest.length > 0 ? `${whole}.${rest.join('')}` : whole!;
  return amount.replace(/^(\d+\.\d\d)\d*$/, '$1');
}

export function decimalsOf(value: number): number {
  const [, fraction = '', exponent = '0'] = /(?:\.(\d+))?(?:e([-+]\d+))?$/.exec(String(value))!;
  return Math.max(0, fraction.length - Number(exponent));
}

/** a − b without binary rounding errors: 0.3 and 0.1 give 0.2. */
export function numReduce(a: number, b: number): number {
  const whole = 10 ** Math.max(decimalsOf(a), decimalsOf(b));
  // The products have rounding errors too: 4.35 × 100 is a little less than 435.
  return (Math.round(a * whole) - Math.round(b * whole)) / whole;
}

const digits = (text: string) => text.replace(/\D/g, '');

const filters: Record<string, (text: string) => string> = {
  integer: digits,
  chinese: text => text.replace(/[^\u4e00-\u9fff]/g, ''),
  bankCard: text => digits(text).replace(/(\d{4})(?=\d)/g, '$1 '),
  phone: text =>
    digits(text)
      .slice(0, 11)
      .replace(/^(\d{3})(?=\d)/, '$1 ')
      .replace(/^(\d{3} \d{4})(?=\d)/, '$1 '),
  amount: fixedPrice,
};

interface TypedText {
  inputType?: string;
  text: string;
  maxLength?: number;
}

/** The part of a typed text that an input of this type accepts. */
export function validTextOnChange({ inputType = '', text, maxLength = 0 }: TypedText): string {
  const typed = text.trim() === '' ? '' : text;
  const valid = Object.hasOwn(filters, inputType) ? filters[inputType]!(typed) : typed;
  return maxLength > 0 ? valid.slice(0, maxLength) : valid;
}

/** Merges the records inside a record. Later ones win. */
export const flatObj = (groups: Record<string, object> = {}): Record<string, unknown> =>
  Object.assign({}, ...Object.values(groups));

export const transArrayToStringArray = (list?: readonly unknown[] | null): string[] =>
  (list ?? []).map(String);

/** The value as text, without one "-" or "+" at its end. */
export function cutTargetEnd(value: string | number, suffix: string): string {
  const text = String(value);
  return text.endsWith(suffix) ? text.slice(0, -1) : text;
}
