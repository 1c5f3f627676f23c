/*
 * Tests the date helpers behind the calendar without drawing anything: distances, sorting, the
 * marks of a choice and the span of months. Days go in and come out as plain texts. Only the last
 * group fixes the clock, because `monthsIn` starts from the current month.
 */
import { calendarUtils } from './calendarUtils';
import { getDayType, getMarkedDates } from './markedDays';
import { monthsIn } from './months';

const { getBetweenMonths, getSortDays, getSubDaysCount } = calendarUtils;

test('months and days between two dates have no sign; days sort in place', () => {
  expect(getBetweenMonths('2026-12-31', '2025-01-01')).toBe(23);
  expect(getBetweenMonths('2026-12-31', null)).toBeUndefined();
  expect(getSubDaysCount('2026-03-08', '2026-03-01')).toBe(7);
  const days = ['2026-03-09', '2026-03-01'];
  // `toBe` compares identity: the list returned is the one passed in, so `days` itself is in the
  // new order afterwards.
  expect(getSortDays(days)).toBe(days);
  expect(days).toEqual(['2026-03-01', '2026-03-09']);
  expect(getSortDays(days, 'negative')).toEqual(['2026-03-09', '2026-03-01']);
});

test.each([
  [[], {}],
  [['2026-03-31'], { '2026-03-31': 'mark-single' }],
  [['2026-03-31', '2026-03-31'], { '2026-03-31': 'mark-single' }],
  [
    ['2026-04-02', '2026-03-31'],
    { '2026-03-31': 'mark-start', '2026-04-01': 'mark-middle', '2026-04-02': 'mark-end' },
  ],
])('the marks of %p, which is not sorted itself', (days, expected) => {
  // Writing to a frozen list throws, so each case also shows that the marks are made without
  // touching the caller's list.
  const given = Object.freeze(days);
  const marked = getMarkedDates({ days: given });
  const types = Object.keys(marked).map(day => [day, getDayType(day, marked)]);
  expect(Object.fromEntries(types)).toEqual(expected);
});

test('a day out of range stays so, even if it is marked', () => {
  const marked = getMarkedDates({ days: ['2026-03-10'] });
  expect(getDayType('2026-03-10', marked, '2026-03-09')).toBe('outOfRange');
  expect(getDayType('2026-03-10', marked, undefined, '2026-03-11')).toBe('outOfRange');
  // Both limits belong to the range: with 11 March as first and last day, that day can still be
  // chosen.
  expect(getDayType('2026-03-11', marked, '2026-03-11', '2026-03-11')).toBe('default');
});

describe('the months of a calendar', () => {
  // Month 11 is December. Starting from a 31st shows that adding two months gives February and
  // doesn't spill over into March.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 31) }));
  afterEach(() => jest.useRealTimers());

  // A `maxDate` in the past moves the starting point: one month back from May 2020 gives April
  // 2020.
  test.each([
    [{ maxDate: '2026-12-31', pastScrollRange: 2 }, '2026-10', '2026-12'],
    [{ pastScrollRange: 0, futureScrollRange: 2 }, '2026-12', '2027-02'],
    [{ minDate: '2026-01-31', maxDate: '2026-02-01' }, '2026-01', '2026-02'],
    [{ minDate: '2027-02-01', maxDate: '2027-03-01' }, '2027-02', '2027-03'],
    [{ maxDate: '2020-05-01', pastScrollRange: 1 }, '2020-04', '2020-05'],
  ])('%p', (range, first, last) => {
    const months = monthsIn(range);
    expect([months[0], months.at(-1)]).toEqual([first, last]);
  });
});
