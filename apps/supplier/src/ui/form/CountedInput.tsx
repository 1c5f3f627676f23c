import type { Ref } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { color } from '../theme/color';

interface Props extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'maxLength' | 'value'> {
  ref?: Ref<TextInput>;
  value: string;
  /**
   * The limit for `value.length`. A longer text isn't cut, since Chinese is typed as Latin letters first. The
   * form checks the length when it is sent.
   */
  longest: number;
  onChange: (text: string) => void;
}

/** A text field of several lines with a character counter. */
export const CountedInput = ({
  value,
  longest,
  onChange,
  placeholder = '请输入',
  style,
  ...input
}: Props) => (
  <View>
    <TextInput
      placeholder={placeholder}
      // The placeholder disappears once the user types, so screen readers need a label.
      accessibilityLabel={placeholder}
      placeholderTextColor={color.grayT}
      {...input}
      multiline
      style={[styles.input, style]}
      value={value}
      onChangeText={onChange}
    />
    <Text style={[styles.count, value.length > longest && styles.tooLong]}>
      {value.length}/{longest}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  input: {
    height: 110,
    padding: 0,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: color.fontColor,
  },
  count: { alignSelf: 'flex-end', paddingTop: 4, fontSize: 12, lineHeight: 16, color: '#757575' },
  tooLong: { color: '#E02020' },
});
