/*
 * Renders a PortalHost and opens the calendar into it through CalendarPopup, as the app would. The
 * faked clock stands at noon on 15 May 2024, which fixes what counts as today.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { CalendarPopup } from './CalendarPopup';

// Months count from zero here, so 4 is May.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 12) }));
afterEach(() => jest.useRealTimers());

test('opens at today, marks days and greys those outside the bounds', () => {
  render(<PortalHost />);
  const bounds = { ranges: ['2024-05-10', '2024-05-20'], dayRender: undefined };
  act(() => CalendarPopup.popup({ ...bounds, tagDays: ['2024-05-16'] }));
  expect(screen.getByLabelText('2024年5月15日')).toBeSelected();
  expect(screen.getAllByTestId('calendar-mark')).toHaveLength(1);
  expect(screen.getByText('9')).toHaveStyle({ color: '#AEAFB1' });
  expect(screen.getByText('11')).not.toHaveStyle({ color: '#AEAFB1' });

  act(() => CalendarPopup.changeTagDays(['2024-05-17', '2024-05-18']));
  expect(screen.getAllByTestId('calendar-mark')).toHaveLength(2);
});

test('reports the choice and when it closes', () => {
  const calls: unknown[] = [];
  render(<PortalHost />);
  const onPress = (days: [string, string]) => calls.push(days);
  const onClose = () => calls.push('closed');
  act(() => CalendarPopup.popup({ mode: 'wholeWeek', range: true, onPress, onClose }));
  // 8 May 2024 is a Wednesday, and its week runs from Sunday the 5th to Saturday the 11th.
  fireEvent.press(screen.getByLabelText('2024年5月8日'));
  // Closing waits on timers, so they must run before `onClose` can be expected.
  act(() => jest.runAllTimers());
  expect(calls).toEqual([['2024-05-05', '2024-05-11'], 'closed']);
});
