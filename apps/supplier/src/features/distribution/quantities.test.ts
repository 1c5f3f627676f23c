/*
 * Checks how an ordered quantity is written and compared, and which typed texts count as a
 * quantity.
 */
import { orderedInPriceUnit, orderedQuantity, readQuantity } from './quantities';

const inBoxes = { skuUnit: '箱', skuPriceUnit: '斤', expectNum: 2, expectWeight: 40 };
/**
 * Both units are equal here, so the weight of 12 must be ignored and 10 comes out.
 */
const byWeight = { skuUnit: '斤', skuPriceUnit: '斤', expectNum: 10, expectWeight: 12 };

test('an ordered quantity shows both units where they differ, and is compared in the unit of the entry', () => {
  expect(orderedQuantity(inBoxes, ' ')).toBe('2箱 / 40斤');
  expect(orderedQuantity(inBoxes)).toBe('2箱/40斤');
  expect(orderedQuantity(byWeight, ' ')).toBe('10 斤');
  expect(orderedQuantity(byWeight)).toBe('10斤');
  // With its weight missing, the third line falls back to its 2 boxes.
  expect([inBoxes, byWeight, { ...inBoxes, expectWeight: undefined }].map(orderedInPriceUnit)).toEqual([
    40, 10, 2,
  ]);
});

test.each([
  ['12.5', 12.5],
  ['5.', 5],
  ['0', 0],
  ['', undefined],
  ['  ', undefined],
  ['两斤', undefined],
  ['-5', undefined],
  ['1e3', undefined],
  ['1.2.3', undefined],
])('the entry "%s" is %s', (text, quantity) => {
  expect(readQuantity(text)).toBe(quantity);
});
