import { splitNumber } from '../device/phone';
import { dayOfSeconds, formatDate, GetDateStr, getDaysInOneMonth, timeOfSeconds } from './dates';
import { deepClone } from './deepClone';
import { halfWidth, number_format } from './numbers';

test.each<[Parameters<typeof number_format>, string]>([
  [[1234.5, 2], '1,234.50'],
  [[12.05, 2], '12.05'],
  [[12.341, 2], '12.35'],
  [[1.1, 2], '1.10'],
  [[41.300000000000004, 2], '41.30'],
  [[1234.561, 2], '1,234.57'],
  [[1.999, 2], '2.00'],
  [[999.999, 2], '1,000.00'],
  [[-1.234, 2], '-1.24'],
  [['', 2], '0.00'],
  [['暂无', 2], '0.00'],
  [[1234567.5], '1,234,567'],
  [[-2.3], '-3'],
  [[1.005, 2, '.', ',', 'round'], '1.01'],
  [[1.239, 2, '.', ',', 'floor'], '1.23'],
  [[1e21, 1], '1,000,000,000,000,000,000,000.0'],
  [[0.0000001, 2], '0.01'],
])('number_format(%j) is %s', (given, text) => {
  expect(number_format(...given)).toBe(text);
});

test('days roll over months and years', () => {
  expect(GetDateStr(1, '2024-01-31')).toBe('2024-02-01');
  expect(GetDateStr(-1, '2024-03-01')).toBe('2024-02-29');
  expect(GetDateStr(1, new Date(2025, 11, 31))).toBe('2026-01-01');
  expect([getDaysInOneMonth(2024, '02'), getDaysInOneMonth(2023, 2), getDaysInOneMonth(2023, 0)]).toEqual([
    29, 28, 31,
  ]);
});

test.each([
  ['yyyy-MM-dd hh:mm', '2021-03-05 17:04'],
  ['yy M', '21 3'],
  ['MMM', '03'],
  ['dd dd', '05 dd'],
  ['S SS', '123 SS'],
  ['SS', '23'],
  ['q', '1'],
])('formatDate by %s is %s', (pattern, text) => {
  expect(formatDate(new Date(2021, 2, 5, 17, 4, 9, 123), pattern)).toBe(text);
});

test('a server’s time is in seconds, and 0 means none', () => {
  const seconds = +new Date(2026, 11, 23, 8, 5, 9) / 1000;
  expect([timeOfSeconds(seconds), dayOfSeconds(`${seconds}`)]).toEqual(['2026-12-23 08:05:09', '2026-12-23']);
  expect([timeOfSeconds(0), dayOfSeconds(null)]).toEqual(['', '']);
});

test('a clone shares nothing with its source', () => {
  const source = { list: [{ a: 1 }] };
  const clone = deepClone(source);
  clone.list[0]!.a = 2;
  expect(source).toEqual({ list: [{ a: 1 }] });
});

test('a phone number is masked, any other text stays', () => {
  expect([splitNumber('13812345678'), splitNumber('1381234567')]).toEqual(['138****5678', '1381234567']);
});

test('full-width digits and signs of a Chinese keyboard become plain ones', () => {
  expect(halfWidth('－１２。５')).toBe('-12.5');
});
