/*
 * Drives the whole calendar as a user would, by pressing days, arrows and week buttons found by
 * their Chinese labels, and checks what the callbacks report. The clock is fixed, so "today" and
 * the month shown at first are known. Two tests also run the fake timers forward, because their
 * result comes after an animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, StyleSheet } from 'react-native';
import { PortalHost } from '../portal/Portal';
import { Calendar } from './Calendar';
import type { CalendarProps, DayCellProps } from './types';

// Month numbers in `Date` count from 0, so this is noon on 15 May 2024, local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 15, 12) }));
afterEach(() => jest.useRealTimers());

const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

function draw(props: CalendarProps) {
  const onPress = jest.fn();
  render(<Calendar {...props} onPress={onPress} />);
  return onPress;
}

test('a day: starts at today, refuses days outside the bounds', () => {
  const onPress = draw({ ranges: ['2024-05-10', new Date(2024, 4, 20)] });
  expect(screen.getByText('2024年5月')).toBeOnTheScreen();
  expect(screen.getAllByText('今天').length).toBeGreaterThan(0);
  // The bounds belong to the choosable days: 10 and 20 are reported, while 9 and 21, one day
  // beyond, are not.
  for (const day of [9, 10, 20, 21]) press(`2024年5月${day}日`);
  expect(onPress.mock.calls).toEqual([['2024-05-10'], ['2024-05-20']]);
});

test('a range: two presses in any order report first and last day', () => {
  // The value is already a full range, so the first press begins a new one and reports nothing.
  // The second press is on an earlier day, and the two still come out in order.
  const onPress = draw({ range: true, value: ['2024-05-01', '2024-05-03'] });
  press('2024年5月20日');
  expect(onPress).not.toHaveBeenCalled();
  press('2024年5月8日');
  expect(onPress).toHaveBeenCalledWith(['2024-05-08', '2024-05-20']);
});

test('a week: any of its days reports Sunday to Saturday, also across months', () => {
  const onPress = draw({ mode: 'wholeWeek', ranges: [undefined, '2024-05-28'] });
  // 31 May lies after the bound, but its week starts on 26 May and so has days within it. That is
  // enough to choose the week.
  press('2024年5月31日');
  expect(onPress).toHaveBeenCalledWith(['2024-05-26', '2024-06-01']);
  fireEvent.press(screen.getByText('第1周'));
  expect(onPress).toHaveBeenLastCalledWith(['2024-04-28', '2024-05-04']);
});

test('each day cell is told whether it starts, ends or lies in the range', () => {
  const cells = new Map<string, DayCellProps>();
  draw({
    range: true,
    value: ['2024-05-30', '2024-06-02'],
    // The neighbouring months are drawn too, and 2024-05-30 also fills up the first week of June.
    // Keeping the valid cells picks the one from the day's own month.
    dayRender: cell => {
      if (cell.isValid) cells.set(cell.date, cell);
      return null;
    },
  });
  const states = ['2024-05-29', '2024-05-30', '2024-05-31', '2024-06-02'].map(date => {
    const { isChecked, isInRange, isStart, isEnd } = cells.get(date)!;
    return [isChecked, isInRange, isStart, isEnd];
  });
  expect(states).toEqual([
    [false, false, false, false],
    [true, false, true, false],
    [false, true, false, false],
    [true, false, false, true],
  ]);
});

test('the arrows change the month up to the bounds and report the new one', () => {
  const onMonthChange = jest.fn();
  draw({ value: '2024-01-31', ranges: ['2023-06-01', '2024-02-01'], onMonthChange });
  // From January the first press reaches the bound, February, and the second does nothing. A year
  // back would be 2023-02, so it stops at 2023-06, where the last press does nothing either.
  for (const label of ['下个月', '下个月', '上一年', '上个月']) press(label);
  expect(onMonthChange.mock.calls).toEqual([['2024-02'], ['2023-06']]);
});

test('days can be tapped where they are drawn, also after a native animation has changed the month', () => {
  const helper = jest.requireMock('react-native/src/private/animated/NativeAnimatedHelper').default;
  // With the native driver on, the mock below stands in for the native side: it ends each
  // animation after 16 ms and hands back the final value.
  const driver = jest.spyOn(helper, 'shouldUseNativeDriver').mockReturnValue(true);
  NativeModules.NativeAnimatedModule.startAnimatingNode.mockImplementation(
    (_id: number, _node: number, { toValue }: { toValue: number }, onEnd: (result: object) => void) =>
      setTimeout(() => onEnd({ finished: true, value: toValue }), 16),
  );
  draw({ value: '2024-05-15' });
  for (const label of ['上个月', '上一年']) {
    press(label);
    act(() => jest.runAllTimers());
  }
  // The offset that React Native uses to find the tapped view.
  let place = 0;
  // April 2023 is 13 months before the first month, so its page lies 13 widths to the left and the
  // sliding row must be moved 13 widths to the right. The sum is 0 when both agree. Composite
  // components are skipped, so that a style isn't counted twice.
  let view: ReturnType<typeof screen.getByLabelText> | null = screen.getByLabelText('2023年4月15日');
  for (; view; view = view.parent) {
    if (typeof view.type !== 'string') continue;
    const { left = 0, transform = [] } = StyleSheet.flatten(view.props.style) ?? {};
    place += left + (transform[0]?.translateX ?? 0);
  }
  expect(place).toBe(0);
  driver.mockRestore();
});

test('the popup closes after the choice and then calls `onClose`', () => {
  const calls: unknown[] = [];
  render(<PortalHost />);
  act(() =>
    Calendar.popup({
      value: '2024-05-15',
      onPress: (day: string) => calls.push(day),
      onClose: () => calls.push('closed'),
    }),
  );
  // The choice is reported at once, while the sheet is still closing; `onClose` has to wait for
  // the end of the animation.
  press('2024年5月16日');
  expect(calls).toEqual(['2024-05-16']);
  act(() => jest.runAllTimers());
  expect(calls).toEqual(['2024-05-16', 'closed']);
  expect(screen.queryByText('2024年5月')).toBeNull();
});
