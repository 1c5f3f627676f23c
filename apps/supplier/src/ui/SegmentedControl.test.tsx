/*
 * Checks which pill is chosen after taps and after the parent renders again, with and without a
 * `value`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SegmentedControl } from './SegmentedControl';

const titles = ['日累计', '周累计', '月累计'];
const chosen = () => screen.getByRole('radio', { checked: true });

test('shows the value that its parent passes', () => {
  const onValueChanged = jest.fn();
  const control = (value?: number) => (
    <SegmentedControl titles={titles} value={value} onValueChanged={onValueChanged} />
  );
  render(control(2));
  expect(chosen()).toHaveTextContent('月累计');
  fireEvent.press(screen.getByText('周累计'));
  // The second tap hits the pill that is already chosen and must be reported too.
  fireEvent.press(screen.getByText('周累计'));
  expect(onValueChanged.mock.calls).toEqual([[1], [1]]);
  // The parent hasn't rendered since the taps, so the tapped pill wins over the passed value 2.
  expect(chosen()).toHaveTextContent('周累计');
  // The parent renders again with its old value.
  screen.rerender(control(2));
  expect(chosen()).toHaveTextContent('月累计');
});

test('keeps its own choice if the parent passes no value', () => {
  render(<SegmentedControl titles={titles} />);
  fireEvent.press(screen.getByText('月累计'));
  // This passes a new props object without a value, which must not reset the choice.
  screen.rerender(<SegmentedControl titles={titles} />);
  expect(chosen()).toHaveTextContent('月累计');
});
