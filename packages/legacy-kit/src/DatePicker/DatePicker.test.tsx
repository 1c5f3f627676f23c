/*
 * Tests the date wheels in two layers. The tree and the time columns are checked directly as data,
 * while the picker is rendered and confirmed untouched, so that its result shows how each mode
 * reads its starting value. A fixed clock makes missing values and bounds predictable.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { Picker } from '../index';
import { arrayAutoInc, type DateItem, dateTree, timeColumns } from './dateTree';

// The month index 2 is March, so "now" is 2024-03-05 14:30:20 in local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 30, 20) }));
afterEach(() => jest.useRealTimers());

const values = (items: DateItem[]) => items.map(item => item.value);
/**
 * Walks down by values, not by positions: 2019, 11 gives the days of November 2019.
 */
const at = (items: DateItem[], ...path: number[]): DateItem[] =>
  path.reduce((level, value) => level.find(item => item.value === value)!.children, items);

test('a tree holds the dates from its first bound to its last one', () => {
  const tree = dateTree(dayjs('2019-11-15 14:30'), dayjs('2024-03-05 09:10'));
  expect(values(tree)).toEqual([2019, 2020, 2021, 2022, 2023, 2024]);
  expect(values(at(tree, 2019))).toEqual([11, 12]);
  expect(values(at(tree, 2024))).toEqual([1, 2, 3]);
  // Sixteen numbers from 15 on, which are the days 15 to 30.
  expect(values(at(tree, 2019, 11))).toEqual(arrayAutoInc(15, 16));
  expect(at(tree, 2020, 2)).toHaveLength(29);
  expect(at(tree, 2021, 2)).toHaveLength(28);
  expect(values(at(tree, 2019, 11, 15))[0]).toBe(14);
  expect(values(at(tree, 2019, 11, 15, 14))[0]).toBe(30);
  // The lower bound of 30 minutes holds just under 14:00 of the first day; the next hour has all
  // 60 minutes.
  expect(values(at(tree, 2019, 11, 15, 15))).toEqual(arrayAutoInc(0, 60));
  expect(values(at(tree, 2024, 3, 5)).at(-1)).toBe(9);
  expect(values(at(tree, 2024, 3, 5, 9)).at(-1)).toBe(10);
  expect(at(tree, 2019, 11, 15)[0].label).toBe('14时');
  // Bounds in the wrong order give an empty tree, not an error.
  expect(dateTree(dayjs('2025-01-01'), dayjs('2024-01-01'))).toEqual([]);
});

test('in a tree of hours the first day starts with the hour after the earliest time', () => {
  const tree = dateTree(dayjs('2024-03-05 14:30'), dayjs('2024-03-07 10:00'), true);
  // The earliest time is 14:30, so hour 14 has partly passed and the list starts at 15. The second
  // day is not cut.
  expect(values(at(tree, 2024, 3, 5))[0]).toBe(15);
  expect(values(at(tree, 2024, 3, 6))[0]).toBe(0);
});

test('the list of minutes follows the given step', () => {
  expect(timeColumns(15)[1].map(({ value }) => value)).toEqual([0, 15, 30, 45]);
  // 60 / 25 is rounded up to three entries, the last of which is 50.
  expect(timeColumns(25)[1].map(({ value }) => value)).toEqual([0, 25, 50]);
});

type Props = ComponentProps<typeof Picker.PureDatePicker>;
// Without `maxDate` the tree ends at the fixed "now". The value in 2030 lies outside it, and the
// wheels fall back to the first entries, 2020-01-01. The "time" row keeps today's date and the
// clock's 20 seconds, since that mode sets just the hour and the minute.
test.each<[string, Props, unknown]>([
  ['year', { value: '2022-07-01' }, new Date(2022, 0, 1)],
  ['month', { value: new Date(2024, 0, 20) }, new Date(2024, 0, 1)],
  ['date', { value: '2024-03-04' }, new Date(2024, 2, 4)],
  ['date', {}, new Date(2024, 2, 5)],
  ['date', { value: ['2023', '12', '31'] }, [2023, 12, 31]],
  ['date', { value: '2030-01-01' }, new Date(2020, 0, 1)],
  ['date-hour', { value: '2024-03-04 16:15' }, new Date(2024, 2, 4, 16)],
  ['date-minute', { value: '2024-03-04 08:15:40' }, new Date(2024, 2, 4, 8, 15)],
  ['date-minute', { value: '2024-03-04 16:15' }, new Date(2024, 2, 4, 16, 15)],
  ['time', { value: '2024-03-04 16:15' }, new Date(2024, 2, 5, 16, 15, 20)],
])('mode "%s" with %j, confirmed without turning a wheel', (mode, props, expected) => {
  const onOk = jest.fn();
  render(<Picker.PureDatePicker mode={mode} minDate="2020-01-01" onOk={onOk} {...props} />);
  fireEvent.press(screen.getByText('确定'));
  const [result] = onOk.mock.calls[0];
  // A result can be a `Date` or a dayjs value; `valueOf` brings both to one form for the
  // comparison. Lists are compared as they are.
  expect(Array.isArray(result) ? result : new Date(result.valueOf())).toEqual(expected);
});

test('an unknown mode draws nothing', () => {
  render(<Picker.PureDatePicker mode="century" />);
  expect(screen.toJSON()).toBeNull();
  act(() => jest.runOnlyPendingTimers());
});
