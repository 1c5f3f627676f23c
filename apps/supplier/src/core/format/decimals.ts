import { number_format } from './numbers';

/** An amount or quantity as servers send it: "1,234.50", 12.5, or nothing, which counts as 0. */
export type Decimal = string | number | null | undefined;

/** An exact decimal: 12.50 has 1250 `units` and 2 `places`. */
interface Exact {
  units: bigint;
  places: number;
}

const tenTo = (power: number) => BigInt(`1${'0'.repeat(power)}`);

function read(value: Decimal): Exact {
  const text = String(value ?? '').replace(/[^\d+\-.eE]/g, '');
  const [, sign = '', whole = '', fraction = '', exponent = '0'] =
    /^([+-]?)(\d*)\.?(\d*)(?:e([+-]?\d{1,3}))?$/i.exec(text) ?? [];
  const magnitude = BigInt(whole + fraction || '0');
  const units = sign === '-' ? -magnitude : magnitude;
  const places = fraction.length - Number(exponent);
  return places < 0 ? { units: units * tenTo(-places), places: 0 } : { units, places };
}

/** For comparing and counting only. Use `plus` and `times` for sums and products, which must be exact. */
export function numberOf(value: Decimal): number {
  const { units, places } = read(value);
  return Number(units) / 10 ** places;
}

/** Two decimals, rounded half away from zero, no commas. */
function write({ units, places }: Exact): string {
  const magnitude = units < 0n ? -units : units;
  const step = tenTo(places);
  const cents = (magnitude * 200n + step) / (step * 2n);
  const digits = String(cents).padStart(3, '0');
  const sign = units < 0n && cents > 0n ? '-' : '';
  return `${sign}${digits.slice(0, -2)}.${digits.slice(-2)}`;
}

function add(a: Exact, b: Exact): Exact {
  const places = Math.max(a.places, b.places);
  return { units: a.units * tenTo(places - a.places) + b.units * tenTo(places - b.places), places };
}

/** The exact product, rounded once: `times('10.5', '1.15')` is "12.08". */
export function times(a: Decimal, b: Decimal): string {
  const [left, right] = [read(a), read(b)];
  return write({ units: left.units * right.units, places: left.places + right.places });
}

export const plus = (...values: Decimal[]): string => write(values.map(read).reduce(add, read(0)));

export function minus(a: Decimal, b: Decimal): string {
  const { units, places } = read(b);
  return write(add(read(a), { units: -units, places }));
}

/** Whole percent, cut towards zero: 29 of 100 is 29, not 28 by a rounding error. Any part of 0 is 0. */
export function wholePercent(part: Decimal, whole: Decimal): number {
  const [reached, target] = [read(part), read(whole)];
  if (target.units === 0n) return 0;
  return Number((100n * reached.units * tenTo(target.places)) / (target.units * tenTo(reached.places)));
}

/** An amount in yuan with two decimals, half up, no commas. */
export const yuan = (amount: Decimal): string => number_format(amount, 2, '.', '', 'round');

/** The same, with commas: for large sums. */
export const groupedYuan = (amount: Decimal): string => number_format(amount, 2, '.', ',', 'round');

/** A price per unit: two decimals, or more if the server sends more. Zero is shown as 0. */
export function unitPrice(price: Decimal): string {
  const [, whole, fraction = ''] = /^(-?\d+)(?:\.(\d*))?$/.exec(String(price ?? '')) ?? [];
  if (whole === undefined) return String(price ?? '');
  return Number(price) === 0 ? '0' : `${whole}.${fraction.padEnd(2, '0')}`;
}

export const centsToYuan = (cents: Decimal): string => times(cents, 0.01);

export const thousandthsToYuan = (thousandths: Decimal): string => times(thousandths, 0.001);
