/*
 * Drives `StepperOld` through its field and buttons in one sequence, where each action starts from
 * the number the last one left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StepperOld } from './StepperOld';

const onChange = jest.fn();
const field = () => screen.getByTestId('field');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('buttons and typed numbers stay between the limits, and each new number is reported once', () => {
  render(<StepperOld testID="field" value={0.1} min={0} max={1} step={0.2} onChange={onChange} />);
  press('增加');
  expect(field().props.value).toBe('0.3');
  fireEvent.changeText(field(), '7斤');
  expect(field().props.value).toBe('7');
  fireEvent(field(), 'blur');
  expect(screen.getByRole('button', { name: '增加' })).toBeDisabled();
  press('减少');
  // Emptying the field leaves the number at 1 - 0.2 = 0.8, so this blur adds no call to
  // `onChange`.
  fireEvent.changeText(field(), '');
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('0.8');
  expect(onChange.mock.calls).toEqual([[0.3], [1], [0.8]]);
});
