/*
 * Checks that `withoutNulls` drops null only from lists whose entries are otherwise all objects,
 * at whatever depth, and that `countSent` still gives the length from before.
 */
import { countSent, withoutNulls } from './records';

const [one, two] = [{ id: 1 }, { id: 2 }];

test.each([
  ['a record', [one, null, two, null], [one, two]],
  ['the only record', { rows: [null] }, { rows: [] }],
  [
    'a record inside another one',
    { city: { rows: [{ lines: [null, one] }] } },
    { city: { rows: [{ lines: [one] }] } },
  ],
  [
    'a figure, which must stay beside its day',
    { days: ['1', '2'], sums: [null, 3] },
    { days: ['1', '2'], sums: [null, 3] },
  ],
  ['a text', ['a', null], ['a', null]],
  ['a field', { name: null, rows: null }, { name: null, rows: null }],
  ['an answer', null, null],
])('null in place of %s', (_what, sent, expected) => {
  expect(withoutNulls(sent)).toEqual(expected);
});

test('a list remembers how many rows the server sent', () => {
  // The first list now holds two rows but is remembered as 3. The second lost nothing, so its own
  // length counts.
  expect([withoutNulls([one, null, two]), withoutNulls([one])].map(countSent)).toEqual([3, 1]);
});
