/*
 * Renders a three-level menu with custom field names and follows a choice down the levels and
 * back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Picker } from '../index';

const data = [
  { id: 1, name: '蔬菜', subs: [{ id: 10, name: '叶菜', subs: [{ id: 100, name: '菠菜' }] }] },
  { id: 2, name: '水产' },
];
const fieldNames = { label: 'name', value: 'id', children: 'subs' };
const texts = () => screen.getAllByText(/./).map(text => text.props.children);

test('the next column shows the chosen option’s children, and `onChange` gets the option with its parents', () => {
  const onChange = jest.fn();
  const menu = (value: unknown[]) => (
    <Picker.Menu data={data} level={3} fieldNames={fieldNames} value={value} onChange={onChange} />
  );
  // No option has the value 9, so the second and third columns stay empty.
  render(menu([9]));
  expect(texts()).toEqual(['蔬菜', '水产']);
  // The text '1' matches the id 1, and `onChange` later reports the option's own number. The third
  // level has no value, so two options are selected.
  screen.rerender(menu(['1', 10]));
  expect(texts()).toEqual(['蔬菜', '水产', '叶菜', '菠菜']);
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);
  fireEvent.press(screen.getByText('菠菜'));
  expect(onChange.mock.calls[0][0]).toEqual([1, 10, 100]);
  expect(onChange.mock.calls[0][1].map(({ label }: { label: string }) => label)).toEqual([
    '蔬菜',
    '叶菜',
    '菠菜',
  ]);
  // A press in the first column drops the deeper choices.
  fireEvent.press(screen.getByText('水产'));
  expect(onChange.mock.calls[1][0]).toEqual([2]);
});
