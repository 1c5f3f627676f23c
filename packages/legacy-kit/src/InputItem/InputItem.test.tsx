/*
 * Checks the pure formatting helpers with tables of typed text, then the rendered row: who owns
 * its text, which keyboard it asks for and how it takes presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { textInputDefaults } from '@zv/host';
import { cursorAfter, fieldLength, formatInput } from './formatInput';
import { InputItem } from './InputItem';

// The limit counts digits: at 16, the seventeenth digit is cut although the shown text is 19
// characters long. Types without groups have an empty `raw`.
test.each([
  ['bankCard', '6222 0000a1111-2222333', undefined, '6222 0000 1111 2222 333', '6222000011112222333'],
  ['bankCard', '62220000111122223', 16, '6222 0000 1111 2222', '6222000011112222'],
  ['phone', '138', undefined, '138', '138'],
  ['phone', '1380', undefined, '138 0', '1380'],
  ['phone', '1380013', undefined, '138 0013', '1380013'],
  ['phone', '138001380001', undefined, '138 0013 8000', '13800138000'],
  ['integer', '1.5斤', undefined, '15', ''],
  ['number', '1.5', undefined, '1.5', ''],
  ['text', '   ', undefined, '', ''],
])('%s: %j, at most %p characters, becomes %j', (type, typed, maxLength, text, raw) => {
  expect(formatInput(type, typed, maxLength)).toEqual({ text, raw });
});

// In the first case four digits, 0013, follow the edit. Counting four digits back from the end of
// '138 9001 3' gives 5, just behind the new 9.
test.each([
  ['a digit put into the middle', '138 0013', '138 90013', '138 9001 3', 5],
  ['a digit taken from the middle', '138 0513 8000', '138 013 8000', '138 0138 000', 5],
  ['a digit at the end', '138 0', '138 00', '138 00', undefined],
  ['a first digit', '', '1', '1', undefined],
])('%s leaves the cursor behind it', (_, before, typed, shown, cursor) => {
  expect(cursorAfter(before, typed, shown)).toBe(cursor);
});

// Nineteen card digits need four blanks, hence 23. A phone number stops at 11 digits and has two
// blanks, hence 13.
test('the longest number fits the field with its blanks', () => {
  expect(['bankCard', 'phone', 'text'].map(type => fieldLength(type, 19))).toEqual([23, 13, 19]);
});

test('shows the given `value`, or the typed text when there is no such prop', () => {
  const onChange = jest.fn();
  render(<InputItem type="phone" value={undefined} onChange={onChange} placeholder="手机号" />);
  const field = screen.getByPlaceholderText('手机号');
  fireEvent.changeText(field, '13800');
  expect(onChange).toHaveBeenCalledWith('138 00', '13800');
  // The prop is present, though undefined, so the typed text isn't shown.
  expect(field).toHaveProp('value', '');

  // `defaultValue` is read at mount only, so the second half needs a new instance.
  screen.unmount();
  render(<InputItem type="phone" defaultValue="1" placeholder="手机号" />);
  fireEvent.changeText(screen.getByPlaceholderText('手机号'), '13800');
  expect(screen.getByPlaceholderText('手机号')).toHaveProp('value', '138 00');
});

test('its placeholder has the bundle’s default colour', () => {
  // `InputItem` spreads this shared object while rendering, so the colour must be set first.
  textInputDefaults.placeholderTextColor = '#9B9B9B';
  render(<InputItem placeholder="手机号" />);
  expect(screen.getByPlaceholderText('手机号')).toHaveProp('placeholderTextColor', '#9B9B9B');
});

test('its type chooses the keyboard, unless another one is named', () => {
  const { rerender } = render(<InputItem type="number" placeholder="数量" />);
  const field = screen.getByPlaceholderText('数量');
  expect(field).toHaveProp('keyboardType', 'numeric');
  // Without a `type` the keyboard would be the default one; the named `keyboardType` overrides
  // that.
  rerender(<InputItem keyboardType="number-pad" placeholder="数量" />);
  expect(field).toHaveProp('keyboardType', 'number-pad');
});

test('a row that cannot be edited shows its value or placeholder and takes presses as a whole', () => {
  const onClick = jest.fn();
  const onPress = jest.fn();
  render(
    <InputItem editable={false} placeholder="请选择" extra={0} onClick={onClick} onPress={onPress}>
      开户行
    </InputItem>,
  );
  expect(screen.getByText('请选择')).toHaveStyle({ color: '#CCCCCC' });
  expect(screen.getByText('0')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('开户行'));
  expect([onClick.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
});
