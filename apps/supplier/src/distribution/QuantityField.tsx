/*
 * Shows a decimal input with the unit at its right end. It keeps no text of its own: an edit goes
 * out through onChange and stays on screen once the parent passes it back as value. The text is
 * handed on as typed or pasted, without parsing.
 */
import { textInputDefaults } from '@zv/host';
import { StyleSheet, Text, TextInput, View } from 'react-native';

interface Props {
  value: string;
  unit?: string;
  onChange: (value: string) => void;
  /**
   * Runs for the keyboard's submit key; the caller works with the text that it already holds from
   * onChange.
   */
  onSubmit?: () => void;
}

/** Takes what arrived, in the unit at its end. */
export const QuantityField = ({ value, unit, onChange, onSubmit }: Props) => (
  <View style={styles.row}>
    <TextInput
      accessibilityLabel="到货量"
      style={styles.field}
      value={value}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      placeholder="请输入到货量"
      placeholderTextColor={textInputDefaults.placeholderTextColor}
      keyboardType="decimal-pad"
      autoFocus
      underlineColorAndroid="transparent"
    />
    <Text style={styles.unit}>{unit}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#CCCCCC',
  },
  field: { flex: 1, height: 52, paddingHorizontal: 0, paddingVertical: 0, fontSize: 22, color: '#333333' },
  unit: { fontSize: 17, color: '#333333' },
});
