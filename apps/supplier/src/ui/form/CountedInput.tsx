import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { color } from '../theme/color';
import { tellMistake } from './tellMistake';
import { useTooLong } from './tooLong';

interface Props extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'maxLength' | 'value'> {
  ref?: Ref<TextInput>;
  value: string;
  /** In 16-bit units. A longer text stands, since an unfinished Chinese word is in letters, but can't be sent. */
  longest: number;
  /** What is said of a longer one. */
  tooLong?: string;
  onChange: (text: string) => void;
}

/** A text of several lines that counts itself. */
export function CountedInput(props: Props) {
  const {
    value,
    longest,
    tooLong = `最多输入${longest}字`,
    onChange,
    placeholder = '请输入',
    style,
    ref,
    ...input
  } = props;
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!, []);
  const isTooLong = value.length > longest;
  const [isTold, setTold] = useState(false);
  useTooLong(isTooLong, () => {
    setTold(true);
    tellMistake(tooLong, 2);
    field.current?.focus();
  });
  return (
    <View>
      <TextInput
        placeholder={placeholder}
        // Its name also when something is typed.
        accessibilityLabel={placeholder}
        placeholderTextColor={color.grayT}
        {...input}
        ref={field}
        multiline
        style={[styles.input, style]}
        value={value}
        onChangeText={onChange}
      />
      <View style={styles.foot}>
        {isTold && isTooLong && (
          <Text style={[styles.count, styles.wrong, styles.mistake]} accessibilityRole="alert">
            {tooLong}
          </Text>
        )}
        <Text style={[styles.count, isTooLong && styles.wrong]}>
          {value.length}/{longest}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 110,
    padding: 0,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: color.fontColor,
  },
  foot: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingTop: 4 },
  count: { fontSize: 12, lineHeight: 16, color: '#757575' },
  wrong: { color: '#E02020' },
  mistake: { flex: 1 },
});
