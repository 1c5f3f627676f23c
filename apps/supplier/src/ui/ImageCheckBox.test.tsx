/*
 * Presses the box twice and compares what it reports with what it shows, once without and once
 * with a value from the parent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ImageCheckBox } from './ImageCheckBox';

const box = () => screen.getByRole('checkbox');

test.each([
  ['its own state', undefined, [false, true], [true, false]],
  ['the parent’s state', true, [true, true], [true, true]],
])('shows %s and reports the state before the tap', (_, checked, reported, shown) => {
  const onChange = jest.fn();
  render(<ImageCheckBox checked={checked} onChange={onChange} label="全选" />);
  // The state is read after each press, so `shown` lags one press behind `reported`.
  const states = [0, 1].map(() => {
    fireEvent.press(screen.getByText('全选'));
    return box().props.accessibilityState.checked;
  });
  expect(onChange.mock.calls.flat()).toEqual(reported);
  expect(states).toEqual(shown);
});
