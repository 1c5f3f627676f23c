/*
 * Checks how picked values become a date, how the tree of choices is limited, and how the wheels
 * behave in each release. The clock is fixed, because `toDate` takes whatever the wheels don't
 * give from the current moment.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { PickerItem } from '../Picker/Picker';
import { releases, renderIn } from '../testing';
import { DatePicker, type DatePickerProps } from './DatePicker';
import { toDate, treeOf } from './modes';

// Months count from 0 here, so this is 31 March. A day that many months lack makes the shortening
// in the table below visible.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 2, 31, 10, 20, 30, 400) }));
afterEach(() => void jest.useRealTimers());

// Picked months count from 1, unlike those of `Date`. Picking February 2024 turns day 31 into 29,
// the last day of that month, and an undefined value keeps the current one.
test.each([
  ['year', [2023], new Date(2023, 2, 31, 10, 20, 30, 400)],
  ['month', [2024, 2], new Date(2024, 1, 29, 10, 20, 30, 400)],
  ['date', [2024, 4, 30], new Date(2024, 3, 30, 10, 20, 30, 400)],
  ['datehour', [2024, 5, 5, 0], new Date(2024, 4, 5, 0, 20, 30, 400)],
  ['datetime', [2024, 5, 5, 0, 0], new Date(2024, 4, 5, 0, 0, 30, 400)],
  ['time', [8, 0], new Date(2024, 2, 31, 8, 0, 30, 400)],
  ['timesecond', [8, 30, 15], new Date(2024, 2, 31, 8, 30, 15, 400)],
  ['date', [2024, undefined, undefined], new Date(2024, 2, 31, 10, 20, 30, 400)],
] as const)('%s: %j is set on the current moment', (mode, values, date) => {
  expect(toDate([...values], mode)).toEqual(date);
});

test('the range limits years, months and days, and every day offers all hours', () => {
  const values = (items?: PickerItem[] | null) => items?.map(item => item.value);
  const tree = treeOf('datehour', new Date(2023, 10, 29, 23), new Date(2024, 1, 1, 0));
  expect(values(tree)).toEqual([2023, 2024]);
  expect(tree.map(year => values(year.children))).toEqual([
    [11, 12],
    [1, 2],
  ]);
  expect(values(tree[0]!.children![0]!.children)).toEqual([29, 30]);
  // The range ends on 1 February at 0 o'clock, yet that day still has 24 hours to choose from.
  const lastDay = tree[1]!.children![1]!.children!;
  expect([values(lastDay), lastDay[0]!.children!.length]).toEqual([[1], 24]);
});

describe.each(releases)('%s release', (_, release) => {
  const draw = (props: Partial<DatePickerProps>) => (
    <DatePicker initialValue={new Date(2024, 1, 29, 15, 40)} {...props} />
  );

  test('when the new month lacks the chosen day, its first day is chosen', () => {
    const onChange = jest.fn();
    renderIn(release, draw({ onChange }));
    const years = screen.getAllByTestId('pickCol')[0]!;
    fireEvent(years, 'scrollBeginDrag', {});
    // Rows are 44 high and the years start at 2000, so this offset lands on 2023. February has no
    // 29th there, and the day falls back to 1. The time comes from the clock, not from the initial
    // 15:40, as this mode has no wheels for it.
    fireEvent(years, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 0, y: 23 * 44 } } });
    expect(onChange).toHaveBeenCalledWith(new Date(2023, 1, 1, 10, 20, 30, 400));
  });

  test('each mode starts from the initial moment', () => {
    const onOk = jest.fn();
    renderIn(release, draw({ onOk }));
    // The new mode mounts new wheels, which read the initial 15:40. The day is then the clock's 31
    // March.
    screen.rerender(draw({ onOk, mode: 'time' }));
    fireEvent.press(screen.getByTestId('confirm'));
    expect(onOk).toHaveBeenCalledWith(new Date(2024, 2, 31, 15, 40, 30, 400));
  });
});
