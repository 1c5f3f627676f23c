/*
 * Draws a titled field under each entry of `releases` and checks what a user or a caller can
 * observe: which texts appear for a type, how an error recolours the field, and how style
 * overrides and `ref` reach the platform's field. The field is found by its label, which works
 * because the title is passed on as the accessibility label.
 */
import { screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type TextInput as PlatformField, StyleSheet, Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { TextInput, type TextInputProps } from './TextInput';

describe.each(releases)('%s release', (_, release) => {
  const draw = (props: TextInputProps) => renderIn(release, <TextInput title="理由" {...props} />);
  const field = () => screen.getByLabelText('理由');

  test('a text area counts its characters, and draws neither subtitle nor suffix', () => {
    const parts: TextInputProps = {
      subTitle: '第二行',
      errorText: '太短',
      maxLength: 200,
      value: '货车坏了',
      renderSuffix: () => <Text>后缀</Text>,
    };
    // The result follows the order of this list, not of the screen, so the checks below compare
    // presence alone. '4/200' is the four characters of the value against the maximum of 200.
    const seen = () => ['4/200', '第二行', '太短', '后缀'].filter(text => screen.queryByText(text));
    draw({ ...parts, type: 'textarea' });
    expect(seen()).toEqual(['4/200', '太短']);
    screen.unmount();
    draw({ ...parts, type: 'textarea', showLimit: false });
    expect(seen()).toEqual(['太短']);
    screen.unmount();
    draw(parts);
    expect(seen()).toEqual(['第二行', '太短', '后缀']);
  });

  test('an error colours text, hint and selection', () => {
    draw({ error: true });
    const red = '#F45E33';
    expect(StyleSheet.flatten(field().props.style).color).toBe(red);
    expect(field().props).toMatchObject({ placeholderTextColor: red, selectionColor: red });
    screen.rerender(<TextInput title="理由" />);
    expect(field().props.placeholderTextColor).toBeUndefined();
  });

  test("callers can replace the field's own styles, and `ref` gets the platform's field", () => {
    const handle = createRef<PlatformField>();
    draw({
      ref: handle,
      type: 'password',
      inputHeight: 80,
      inputInnerStyles: { inputInnerContent: { fontSize: 20 } },
    });
    // The height of 80 is gone because `inputInnerStyles` replaces the whole `inputInnerContent`
    // part that would have held it.
    const { fontSize, height } = StyleSheet.flatten(field().props.style);
    expect({ fontSize, height, hidden: field().props.secureTextEntry }).toEqual({
      fontSize: 20,
      height: undefined,
      hidden: true,
    });
    expect(typeof handle.current?.focus).toBe('function');
  });
});
