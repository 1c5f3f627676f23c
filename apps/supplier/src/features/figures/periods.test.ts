/*
 * Checks the week bounds and the server keys for fixed days, with the clock held still so that
 * yesterday stays the same.
 */
import { keyOf, weekOf } from './periods';

// Month 11 is December, so yesterday is the 22nd.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['an earlier week, from Sunday to Saturday', '2026-12-16', ['2026-12-13', '2026-12-19']],
  ['its Sunday', '2026-12-13', ['2026-12-13', '2026-12-19']],
  ['the current week ends yesterday', '2026-12-21', ['2026-12-20', '2026-12-22']],
  ['a week over the new year', '2026-01-01', ['2025-12-28', '2026-01-03']],
  ['a month stands for its first day', '2026-11', ['2026-11-01', '2026-11-07']],
])('%s', (_name, key, week) => {
  expect(weekOf(key)).toEqual(week);
  // Only period 2 replaces the key.
  expect([keyOf(1, key), keyOf(2, key), keyOf(3, key)]).toEqual([key, week[1], key]);
});
