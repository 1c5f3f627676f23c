/*
 * Checks the calendar twice: as a plain list, where presses build up a range, and as a sheet that
 * is opened by a function call and drawn through `Portal`. Callbacks write to the shared list
 * `heard`, so the tests can compare both what was reported and in which order. Time is faked,
 * which fixes today's date and lets the tests step over the sheet's delays.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Portal } from '../../overlays/Portal/Portal';
import { CalendarList, type CalendarListProps } from './CalendarList';
import { popupCalendarList } from './popupCalendar';

interface Box {
  props: { style: ViewStyle };
}

/**
 * Shared by all tests and emptied before each one.
 */
const heard: unknown[] = [];
/**
 * Timers may set state, so they run inside `act`.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const day = (name: string) => screen.getByRole('button', { name });
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The labels of the selected days, in the order in which they are drawn.
 */
const marked = () =>
  screen.queryAllByRole('button', { selected: true }).map(({ props }) => props.accessibilityLabel);

beforeEach(() => {
  // Months count from 0, so today is 20 December 2026.
  jest.useFakeTimers({ now: new Date(2026, 11, 20) });
  heard.length = 0;
});
afterEach(() => jest.useRealTimers());

test('two presses choose a range in order, a third starts a new one, another list replaces it', () => {
  const calendar = (props: CalendarListProps = {}) => (
    <CalendarList onDayPress={({ curDay, curRange }) => heard.push(curDay.dateString, curRange)} {...props} />
  );
  render(calendar());
  // The later day is pressed first, to show that the range is sorted by date and not by press.
  fireEvent.press(day('2026年12月3日'));
  fireEvent.press(day('2026年12月1日'));
  expect(marked()).toEqual(['2026年12月1日', '2026年12月2日', '2026年12月3日']);
  fireEvent.press(day('2026年12月10日'));
  expect(marked()).toEqual(['2026年12月10日']);
  // Each press adds two entries, the day and the range. The first two belong to the press on 3
  // December and are left out.
  expect(heard.slice(2)).toEqual([
    '2026-12-01',
    ['2026-12-01', '2026-12-03'],
    '2026-12-10',
    ['2026-12-10', '2026-12-10'],
  ]);
  // Today is the 20th, so the next day can't be chosen.
  expect(day('2026年12月21日')).toBeDisabled();
  // The new `days` replace the range begun on the 10th. With `day`, a press then reports one date
  // instead of a pair.
  screen.rerender(calendar({ days: ['2026-12-05'], chooseType: 'day' }));
  fireEvent.press(day('2026年12月6日'));
  expect(heard.at(-1)).toEqual(['2026-12-06']);
});

test('the days of a range look alike, unless they are marked by their place in it', () => {
  // Counts the different looks among the selected days: equal strings of ground and corners fall
  // together in the set, so 1 means that all of them look the same.
  const looks = (markingType?: string) => {
    render(<CalendarList days={['2026-12-01', '2026-12-03']} markingType={markingType} />);
    const boxes = screen.getAllByRole('button', { selected: true }).map(({ children }) => children[0] as Box);
    return new Set(
      boxes.map(({ props }) => {
        const { backgroundColor, borderTopLeftRadius, borderTopRightRadius } = StyleSheet.flatten(
          props.style,
        );
        return [backgroundColor, borderTopLeftRadius, borderTopRightRadius].join();
      }),
    ).size;
  };
  // The three days from the 1st to the 3rd have three looks without a marking type, and one look
  // with `period`.
  expect([looks(), looks('period')]).toEqual([3, 1]);
});

describe('the sheet', () => {
  // Mounts the portal first, since the sheet is drawn there, and then runs the timers of the first
  // 400 ms.
  const open = (options = {}) => {
    render(<Portal />);
    act(() =>
      popupCalendarList({
        onConfirmPress: days => heard.push(days),
        onPressClose: () => heard.push('close'),
        onReset: () => heard.push('reset'),
        onClose: () => heard.push('closed'),
        ...options,
      }),
    );
    pass(400);
  };

  test('a range that is too long gets a message, a valid one is confirmed and closes the sheet', () => {
    // The limit compares the distance between the two dates, not the number of days marked: from
    // the 1st to the 9th is 8, more than 7, while from the 1st to the 8th is exactly 7 and passes.
    open({ maxRange: 7, days: ['2026-12-01', '2026-12-09'] });
    expect(screen.getByText('2026年12月01日-2026年12月09日')).toBeTruthy();
    press('确认');
    expect(screen.getByText('最多可选择7天')).toBeTruthy();
    // A refused range is neither confirmed nor does it close the sheet.
    expect(heard).toEqual([]);
    // The range given is already complete, so this press starts a new one.
    fireEvent.press(day('2026年12月1日'));
    fireEvent.press(day('2026年12月8日'));
    press('确认');
    expect(heard).toEqual([['2026-12-01', '2026-12-08'], 'closed']);
    // The sheet leaves the tree only after a delay, so hidden elements are searched as well.
    pass(2000);
    expect(screen.queryByText('确认', { includeHiddenElements: true })).toBeNull();
  });

  test('reset clears the choice and keeps the sheet open, the close mark closes it', () => {
    open({ chooseType: 'day', days: ['2026-12-01'] });
    press('重置');
    expect(screen.getByText('时间选择')).toBeTruthy();
    // Several buttons may bear this name; the last one drawn is pressed.
    fireEvent.press(screen.getAllByRole('button', { name: '关闭' }).at(-1)!);
    // No `closed` directly after `reset` shows that the reset left the sheet open.
    expect(heard).toEqual(['reset', 'close', 'closed']);
  });
});
