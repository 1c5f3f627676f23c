import { centsToYuan, minus, numberOf, plus, thousandthsToYuan, times, unitPrice, yuan } from './decimals';

test.each([
  ['a product is rounded once, half up', times('10.5', '1.15'), '12.08'],
  ['a product has no binary rounding error', times(3, 2.2), '6.60'],
  ['a negative product is rounded away from zero', times('-10.5', 1.15), '-12.08'],
  ['with commas and a sign', times('￥1,234.50', '2'), '2469.00'],
  ['beyond what a number holds', times('90071992547409.93', '100'), '9007199254740993.00'],
  ['numbers with an exponent', times(1e21, 1e-7), '100000000000000.00'],
  ['nothing counts as 0', times(undefined, 5), '0.00'],
  ['a text that is no number counts as 0', times('--', 5), '0.00'],
  ['a negative amount that rounds to 0 has no sign', times('-0.001', 1), '0.00'],
  ['a sum', plus('0.1', 0.2, '1.005', null), '1.31'],
  ['a sum of nothing', plus(), '0.00'],
  ['a difference', minus('0.3', '0.1'), '0.20'],
  ['below zero', minus('100', '1,100.5'), '-1000.50'],
  ['yuan', yuan('1234.005'), '1234.01'],
  ['cents', centsToYuan(-123456), '-1234.56'],
  ['thousandths', thousandthsToYuan(1005), '1.01'],
  ['a price', unitPrice(2.1), '2.10'],
  ['a price to the thousandth', unitPrice('3.333'), '3.333'],
  ['a price of nothing', unitPrice(0), '0'],
  ['no price', unitPrice(null), ''],
  ['a number', numberOf('-1,234.56'), -1234.56],
  ['a number of nothing', numberOf('--'), 0],
])('%s', (_name, result, expected) => {
  expect(result).toBe(expected);
});
