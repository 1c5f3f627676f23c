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
  // The field itself would count the blanks of a pasted code.
  function type(text: string) {
    const typed = withoutBlanks(text).slice(0, length);
    // A key after the last one is no new code.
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
  // Not transparent as a whole: such a field would take no touches on iOS.
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    fontSize: 1,
    padding: 0,
  },
});
