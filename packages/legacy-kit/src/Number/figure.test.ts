/*
 * Joins the three parts that `readFigure` returns and compares them with the finished text.
 */
import { readFigure } from './figure';

const tenThousands = [{ min: 10000, unit: 'w' }];
/**
 * 356000000 exceeds both minimums. Ranges are tried from the smallest `min` up, so only the `max`
 * of '万' lets '亿' be reached.
 */
const two = [
  { min: 100000000, unit: '亿' },
  { min: 10000, max: 100000000, unit: '万' },
];

test.each([
  [12345.6, undefined, tenThousands, '1.2w'],
  [12345, undefined, tenThousands, '1w'],
  [10000, undefined, tenThousands, '10000'],
  [19999.99, 2, tenThousands, '2.00w'],
  [86.4, undefined, tenThousands, '86.4'],
  ['12888.50', 1, tenThousands, '12888.50'],
  [356000000, 2, two, '3.56亿'],
  [25000, 1, two, '2.5万'],
  [7, undefined, [{ max: 10, unit: '件' }], '7件'],
])('%p with %p decimals', (value, bits, range, expected) => {
  const { integer, decimals, unit } = readFigure(value, bits, range);
  expect(integer + (decimals && `.${decimals}`) + unit).toBe(expected);
});
