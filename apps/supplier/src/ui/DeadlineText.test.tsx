/*
 * Checks the split into days, hours and minutes, and that the component works from the clock at
 * its last tick.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeadlineText, daysLeft } from './DeadlineText';

// 93900 seconds are 1565 minutes: 1440 for the day, 120 for two hours, and 5.
test.each([
  [93_900, '1天2时5分'],
  [86_399, '0天23时59分'],
  [59, '0天0时0分'],
  [-5, '0天0时0分'],
  [Number.NaN, '0天0时0分'],
])('%d seconds read %s', (seconds, text) => expect(daysLeft(seconds)).toBe(text));

test('after a pause it shows the time that is really left, and a new deadline counts from the next tick', () => {
  jest.useFakeTimers({ now: 0 });
  render(<DeadlineText deadline={7200} />);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('0天1时59分')).toBeTruthy();
  jest.setSystemTime(3_600_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('0天0时59分')).toBeTruthy();
  // The last tick was at 3601 seconds, which leaves 90000: 1 day and 1 hour.
  screen.rerender(<DeadlineText deadline={90_001 + 3600} />);
  expect(screen.getByText('1天1时0分')).toBeTruthy();
  jest.useRealTimers();
});
