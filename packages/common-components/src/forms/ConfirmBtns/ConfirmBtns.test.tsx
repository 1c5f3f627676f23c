/*
 * Checks which presses on the two buttons reach `onItemPress`, and with which argument.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfirmBtns } from './ConfirmBtns';

const onItemPress = jest.fn();
const press = (label: string) => fireEvent.press(screen.getByText(label));
beforeEach(() => onItemPress.mockClear());

test('a button that only looks disabled still reports a press, a disabled one does not', () => {
  render(<ConfirmBtns rightLabel="确认" rightType="disabled" onItemPress={onItemPress} />);
  press('确认');
  press('重置筛选');
  expect(onItemPress.mock.calls).toEqual([['confirm'], ['reset']]);
  screen.rerender(<ConfirmBtns rightDisable onItemPress={onItemPress} />);
  press('确认筛选');
  // These are still the two calls from before the second render, because the mock is cleared only
  // between tests.
  expect(onItemPress).toHaveBeenCalledTimes(2);
});
