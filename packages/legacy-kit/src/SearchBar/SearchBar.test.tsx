/*
 * Takes one search bar through typing, submitting, clearing and a new value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBar } from './SearchBar';

test('keeps its text, clears it, and follows a new value', () => {
  const onChange = jest.fn();
  const onSubmit = jest.fn();
  render(<SearchBar value="" onChange={onChange} onSubmit={onSubmit} />);
  const field = screen.getByPlaceholderText('请输入');
  expect(screen.queryByLabelText('清除')).toBeNull();
  fireEvent.changeText(field, '土豆');
  fireEvent(field, 'submitEditing');
  expect(onSubmit).toHaveBeenCalledWith('土豆');
  fireEvent.press(screen.getByLabelText('清除'));
  // `value` stayed empty until here, so the typed text came from the bar's own state. Clearing is
  // reported like typing, with an empty text.
  expect(onChange.mock.calls).toEqual([['土豆'], ['']]);
  screen.rerender(<SearchBar value="鸡蛋" />);
  expect(field).toHaveProp('value', '鸡蛋');
});
