/*
 * Checks the search bar through its rendered field, once per release: clearing, centring,
 * searching and the content on the right. The field is found by the default placeholder, so the
 * tests leave `placeholder` unset.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { SearchBar } from './SearchBar';

describe.each(releases)('%s release', (name, release) => {
  const field = () => screen.getByPlaceholderText('请输入搜索关键词');

  test('the clear button reacts to the touch itself and calls `onClear` and `onChange`', () => {
    const calls: unknown[] = [];
    const bar = (value: string, disabled = false) => (
      <SearchBar
        clearable
        value={value}
        disabled={disabled}
        onClear={() => calls.push('cleared')}
        onChange={text => calls.push(text)}
      />
    );
    renderIn(release, bar('abc'));
    // Fires the start of the touch and not a full press, since the button must react to that
    // alone.
    fireEvent(screen.getByLabelText('清除'), 'touchStart');
    // `onClear` comes first, then `onChange` with the empty text.
    expect(calls).toEqual(['cleared', '']);
    // The button is absent when there is no text to clear, and also when a field with text is
    // disabled.
    for (const other of [bar(''), bar('abc', true)]) {
      screen.rerender(other);
      expect(screen.queryByLabelText('清除')).toBeNull();
    }
  });

  test('centred content moves to the left while the field has the focus', () => {
    // The centring style sits two levels above the input in the rendered tree, so this helper
    // depends on that nesting.
    const isCentred = () => {
      const { justifyContent } = StyleSheet.flatten(field().parent!.parent!.props.style);
      return justifyContent === 'center';
    };
    renderIn(release, <SearchBar inputAlign="center" value="" />);
    const seen = [isCentred()];
    for (const event of ['focus', 'blur']) {
      fireEvent(field(), event);
      seen.push(isCentred());
    }
    // With text in the field, losing the focus doesn't centre the content again, hence the last
    // `false`.
    screen.rerender(<SearchBar inputAlign="center" value="abc" />);
    fireEvent(field(), 'focus');
    fireEvent(field(), 'blur');
    expect([...seen, isCentred()]).toEqual([true, false, true, false]);
  });

  test('the return key searches for the text in the field', () => {
    const onSearch = jest.fn();
    renderIn(release, <SearchBar onSearch={onSearch} />);
    // Only the newer release sets a return key by default.
    expect(field().props.returnKeyType).toBe(name === 'newer' ? 'search' : undefined);
    // The bar has no `value` here, so the searched text must come from the event.
    fireEvent(field(), 'submitEditing', { nativeEvent: { text: '土豆' } });
    expect(onSearch).toHaveBeenCalledWith('土豆');
  });

  test('a right slot replaces the right text', () => {
    const onPress = jest.fn();
    renderIn(release, <SearchBar showRightTextButton onPressRightTextButton={onPress} />);
    fireEvent.press(screen.getByText('取消'));
    expect(onPress).toHaveBeenCalled();
    // `showRightTextButton` stays set, which proves that the slot wins over it.
    screen.rerender(<SearchBar showRightTextButton rightSlot={[<Text key="scan">扫码</Text>]} />);
    expect(screen.queryByText('取消')).toBeNull();
    expect(screen.getByText('扫码')).toBeTruthy();
  });
});
