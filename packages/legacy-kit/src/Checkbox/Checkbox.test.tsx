/*
 * Checks the checkbox group by its row layout and by what it reports for presses. The `value` prop
 * stays the same throughout a test, so each press is judged against the first choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Checkbox } from './Checkbox';

const names = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];
const items = names.map(name => (
  <Checkbox.Item key={name} label={name} value={name} disabled={name === 'g'} />
));

test('lays seven items out in rows of three, with fillers at the end', () => {
  render(<Checkbox>{items}</Checkbox>);
  // Seven items need three rows of three: the last one holds the seventh item and two fillers,
  // which count as children too.
  const { children: rows } = screen.toJSON() as unknown as { children: { children: unknown[] }[] };
  expect(rows.map(row => row.children.length)).toEqual([3, 3, 3]);
});

test('one choice: reports the value, and "" when it is unchecked', () => {
  const onChange = jest.fn();
  render(
    <Checkbox value="a" onChange={onChange}>
      {items}
    </Checkbox>,
  );
  // The press on "g" reports nothing because that item is disabled, hence two calls for three
  // presses.
  for (const name of ['b', 'a', 'g']) fireEvent.press(screen.getByText(name));
  expect(onChange.mock.calls).toEqual([
    ['b', { label: 'b', value: 'b', checked: true }],
    ['', { label: 'a', value: 'a', checked: false }],
  ]);
});

test('several choices: reports a new list and leaves the given one alone', () => {
  const onChange = jest.fn();
  const value = ['a'];
  render(
    <Checkbox multiple value={value} onChange={onChange}>
      {items}
    </Checkbox>,
  );
  // "a" is still the whole choice at the second press, so unchecking it gives an empty list, not
  // one with "b".
  for (const name of ['b', 'a']) fireEvent.press(screen.getByText(name));
  expect(onChange.mock.calls.map(([list]) => list)).toEqual([['a', 'b'], []]);
  expect(value).toEqual(['a']);
});
