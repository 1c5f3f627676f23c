/*
 * Checks how seconds are split into units, and that the countdown follows the clock instead of
 * counting its ticks.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CountdownText, remainingParts } from './CountdownText';

// Units convert only above 60, so 3600 stays 60分, while 3660 is 61 minutes and becomes 1小时1分.
test.each([
  [-3, '0秒'],
  [45.9, '45秒'],
  [60, '60秒'],
  [61, '1分1秒'],
  [3600, '60分0秒'],
  [3660, '1小时1分0秒'],
  [7200, '2小时0秒'],
])('%d seconds read %s', (seconds, text) => expect(remainingParts(seconds).flat().join('')).toBe(text));

test('a countdown follows the clock, and its timer stops at 0', () => {
  jest.useFakeTimers();
  render(<CountdownText time={61} isUrgent />);
  expect(screen.getByText('1 分 1 秒')).toBeTruthy();
  // Moves the clock without firing timers, like a sleeping phone. The next tick finds 31 seconds
  // gone: 61 - 31 = 30.
  jest.setSystemTime(Date.now() + 30_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('30 秒')).toBeTruthy();
  act(() => jest.advanceTimersByTime(32_000));
  expect(screen.getByText('0 秒')).toBeTruthy();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
