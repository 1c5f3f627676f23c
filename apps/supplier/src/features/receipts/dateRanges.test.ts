/*
 * Checks the quick ranges against a frozen clock, and the two taps that pick a range by hand.
 */
import { daysOf, quickRanges, tapDay } from './dateRanges';

afterEach(() => jest.useRealTimers());

// One month before 31 March would be 31 February, which runs over to 3 March. The longest range
// goes back 183 days, not six calendar months.
test.each([
  ['2026-03-31', ['2026-03-25', '2026-03-03', '2025-09-29']],
  ['2026-01-10', ['2026-01-04', '2025-12-10', '2025-07-11']],
  ['2026-12-17', ['2026-12-11', '2026-11-17', '2026-06-17']],
])('on %s the quick ranges begin on %j and end today', (today, beginnings) => {
  // Without an offset the time is local, so noon falls on `today` in the machine's own time zone.
  jest.useFakeTimers({ now: new Date(`${today}T12:00:00`) });
  expect(quickRanges.map(daysOf)).toEqual(beginnings.map(day => [day, today]));
});

test('two different days make a range from the earlier to the later; the same day twice makes none', () => {
  const { begun } = tapDay('2026-12-20');
  expect(tapDay('2026-12-20', begun)).toEqual({ begun: '2026-12-20' });
  expect(tapDay('2026-12-05', begun)).toEqual({ range: ['2026-12-05', '2026-12-20'] });
});
