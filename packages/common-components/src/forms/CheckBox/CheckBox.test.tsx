/*
 * Tests the rules of choosing on their own, then the drawn grid. The table runs one press per case
 * through `press`; the second test covers what the component adds, namely kept state, the limit,
 * reports to the caller and a replaced value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Form } from '../..';
import { type Key, press, type SelectionRules } from './selection';

/**
 * Title, selection before the press, pressed key, rules, selection after it.
 */
type Case = [string, readonly Key[], Key, SelectionRules, readonly Key[]];

test.each<Case>([
  ['choices stand in the order of choosing', [1], 0, {}, [1, 0]],
  ['a second press deselects an entry, even the last one', [1], 1, {}, []],
  ['a single choice is replaced', [1], 2, { multiple: false }, [2]],
  ['an exclusive entry replaces all others', [1, 2], 9, { singleValues: [9] }, [9]],
  ['any other entry replaces an exclusive one', [9], 1, { singleValues: [9] }, [1]],
  ['if a choice is required, one of two can go', [1, 2], 1, { allowDeselected: false }, [2]],
  ['if a choice is required, the last entry stays', [2], 2, { allowDeselected: false }, [2]],
  ['if a single choice is required, it stays', [2], 2, { allowDeselected: false, multiple: false }, [2]],
  ['if `multiple` is null, the first choice stays', [1], 2, { multiple: null }, [1]],
])('%s', (_, selection, key, rules, expected) => {
  expect(press(selection, key, rules)).toEqual(expected);
});

const cell = (name: string) => screen.getByRole('checkbox', { name });
/**
 * Lists labels in the order of the grid, not in the order of choosing.
 */
const checked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel);

test('the grid follows presses and a new value, and reports changes up to the limit', () => {
  const onChange = jest.fn();
  const onReachMaxSelectedNumber = jest.fn();
  const data = ['北京', '上海', '成都', '杭州'];
  const grid = (value?: Key[]) => (
    <Form.CheckBox {...{ data, value, onChange, onReachMaxSelectedNumber }} maxSelectedNumber={2} />
  );
  render(grid([0]));
  fireEvent.press(cell('成都'));
  // The entries are plain texts, so their indexes serve as keys: the third city is 2.
  expect(onChange).toHaveBeenLastCalledWith({ item: '成都', value: [0, 2], label: '成都', index: 2 });
  fireEvent.press(cell('杭州'));
  // A third choice would pass the limit of 2. `onChange` stays at one call, and the limit is
  // reported once, without arguments, hence `[[]]`.
  expect([onChange.mock.calls.length, onReachMaxSelectedNumber.mock.calls]).toEqual([1, [[]]]);
  expect(checked()).toEqual(['北京', '成都']);
  screen.rerender(grid([3]));
  // A new `value` replaces both choices without a call of `onChange`, which reports presses only.
  expect([checked(), onChange.mock.calls.length]).toEqual([['杭州'], 1]);
  expect(StyleSheet.flatten(screen.getByText('杭州').props.style)).toMatchObject({
    fontSize: 14,
    color: '#FFFFFF',
  });
});
