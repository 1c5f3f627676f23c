/*
 * Draws a text input for a quantity with its unit behind it. The parent owns the value: typed text
 * goes through halfWidth to onChange and comes back as value, so a parent that ignores onChange
 * keeps the field as it was. The field takes the focus as soon as it is mounted.
 */
import { textInputDefaults } from '@zv/host';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { halfWidth } from '../../core/format/numbers';
import { color } from '../../ui/theme/color';

interface Props {
  label: string;
  value: string;
  unit?: string;
  placeholder?: string;
  onChange: (value: string) => void;
  /**
   * Called by the keyboard's submit key; without it that key confirms nothing.
   */
  onSubmit?: () => void;
  /**
   * Draws a box around the input instead of the line under the whole row, unit included.
   */
  isFramed?: boolean;
}

/** A field for a quantity, with the unit at its end. */
export const QuantityField = ({ label, value, unit, placeholder, onChange, onSubmit, isFramed }: Props) => (
  <View style={[styles.row, !isFramed && styles.underlined]}>
    <TextInput
      accessibilityLabel={label}
      style={[styles.field, isFramed && styles.framed]}
      value={value}
      onChangeText={text => onChange(halfWidth(text))}
      onSubmitEditing={onSubmit}
      placeholder={placeholder}
      placeholderTextColor={textInputDefaults.placeholderTextColor}
      keyboardType="decimal-pad"
      autoFocus
      underlineColorAndroid="transparent"
    />
    <Text style={styles.unit}>{unit}</Text>
  </View>
);

/**
 * minWidth 0 lets the input shrink so that the unit keeps its place, and the zero paddings replace
 * the platform's own, which differ.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  underlined: { borderBottomWidth: 1, borderBottomColor: '#CCCCCC' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingHorizontal: 0,
    paddingVertical: 0,
    fontSize: 22,
    color: color.fontColor,
  },
  framed: { paddingHorizontal: 12, borderWidth: 1, borderColor: '#CCCCCC', borderRadius: 4 },
  unit: { fontSize: 17, color: color.fontColor },
});
