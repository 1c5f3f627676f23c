export interface Range {
  /** The unit is used for values above this number, which are divided by it. */
  min?: number;
  /** The unit is only used for values below this number. */
  max?: number;
  unit: string;
}

const decimalsOf = (text: string) => text.split('.')[1] ?? '';

/** Splits a value into its integer part, decimals and unit. The first range that fits decides the unit. */
export function readFigure(value: number | string, bits: number | undefined, range: Range[]) {
  if (typeof value === 'string') {
    return { integer: value.split('.')[0], decimals: decimalsOf(value), unit: '' };
  }
  const entry = [...range]
    .sort((a, b) => (a.min ?? 0) - (b.min ?? 0))
    .find(({ min = -Infinity, max = Infinity }) => min < value && value < max);
  const figure = (value / (entry?.min || 1)).toFixed(bits ?? decimalsOf(String(value)).length);
  return { integer: figure.split('.')[0], decimals: decimalsOf(figure), unit: entry?.unit ?? '' };
}
