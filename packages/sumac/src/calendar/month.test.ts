/*
 * Checks the calendar's month arithmetic in local time: the grid cells, moving by months, and
 * listing the months between two bounds.
 */
import { addMonths, monthCells, monthsBetween, monthTitle } from './month';

const week = (first: number) =>
  Array.from({ length: 7 }, (_, at) => ({ label: '', value: (first + at) % 7 }));

test.each([
  ['2024-03', 0, 5, 31],
  ['2024-03', 1, 4, 31],
  ['2024-02', 0, 4, 29],
  ['2026-02', 0, 0, 28],
  ['2026-02', 1, 6, 28],
])('the cells of %s in weeks from day %i', (month, first, blanks, days) => {
  const cells = monthCells(new Date(`${month}-15T12:00`), week(first));
  expect(cells.filter(cell => cell === '')).toHaveLength(blanks);
  expect(cells.slice(blanks).map(cell => (cell === '' ? cell : cell.label))).toEqual(
    Array.from({ length: days }, (_, at) => String(at + 1)),
  );
  // A date text with a time but no offset is read as local time, so this expects local midnight.
  expect(cells.at(-1)).toMatchObject({ value: new Date(`${month}-${days}T00:00`) });
});

test('a day that the month lacks becomes its last one, and December is followed by January', () => {
  const last = new Date('2024-01-31T09:30');
  // The move goes through the first of the month, so 31 January plus one doesn't spill into March;
  // it becomes min(31, 29) = 29.
  expect([1, 2, 12, -2].map(months => addMonths(last, months))).toEqual(
    ['2024-02-29T09:30', '2024-03-31T09:30', '2025-01-31T09:30', '2023-11-30T09:30'].map(at => new Date(at)),
  );
});

test('the months between two bounds, in time order', () => {
  const bounds = [new Date('2024-03-01T00:00'), new Date('2024-01-31T00:00')] as const;
  expect(monthsBetween(...bounds).map(monthTitle)).toEqual(['2024年01月', '2024年02月', '2024年03月']);

  // The default end is 31 August plus six months, 28 February, which gives 12 + 1 - 7 + 1 = 7
  // months.
  jest.useFakeTimers({ now: new Date('2024-08-31T10:00') });
  expect(monthsBetween().map(monthTitle)).toEqual([
    '2024年08月',
    '2024年09月',
    '2024年10月',
    '2024年11月',
    '2024年12月',
    '2025年01月',
    '2025年02月',
  ]);
  jest.useRealTimers();
});
