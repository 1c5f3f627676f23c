import { type StyleProp, StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native';
import { withoutBlanks } from '../../core/format/numbers';
import { color } from '../../ui/theme/color';
import { codeLength } from './api';

interface Props {
  code: string;
  length?: number;
  onChange: (code: string) => void;
  numeric?: boolean;
  boxStyle: StyleProp<ViewStyle>;
}

/** A box for each character of a code. An invisible field over them takes the typing. */
export function CodeBoxes({ code, length = codeLength, onChange, numeric = false, boxStyle }: Props) {
  // A `maxLength` of the field would also count the blanks of a pasted code.
  function type(text: string) {
    const typed = withoutBlanks(text).slice(0, length);
    // A key after the last character changes nothing: the same code isn't sent again.
    if (text.length <= length || typed !== code) onChange(typed);
  }
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <View key={index} style={[styles.box, boxStyle]} aria-hidden>
          <Text style={styles.character}>{code[index] ?? ''}</Text>
        </View>
      ))}
      <TextInput
        accessibilityLabel="验证码"
        style={styles.field}
        value={code}
        onChangeText={type}
        keyboardType={numeric ? 'number-pad' : 'default'}
        autoFocus
        autoCorrect={false}
        autoCapitalize="none"
        caretHidden
        selectionColor="transparent"
        underlineColorAndroid="transparent"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, height: 52 },
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  character: { fontSize: 26, color: color.fontColor },
  // An `opacity` of 0 would keep touches from the field on iOS.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    fontSize: 1,
    padding: 0,
  },
});
