import { useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { halfWidth } from '../../../core/format/numbers';
import { color } from '../../../ui/theme/color';
import type { Id } from './api';

interface Props {
  label: string;
  /** The whole number that was read from the typed text. */
  value: Id;
  onChange: (text: string) => void;
}

/** A field for whole amounts. Digits after a decimal point are ignored, although the point isn't shown. */
export function AmountField({ label, value, onChange }: Props) {
  const shown = String(value);
  /** The whole typed text, with the decimal point that the field doesn't show. */
  const typed = useRef('');

  function type(text: string) {
    const isShown = String(Number.parseInt(typed.current, 10)) === shown;
    const goesOn = isShown && text.length > shown.length && text.startsWith(shown);
    typed.current = halfWidth(goesOn ? typed.current + text.slice(shown.length) : text);
    onChange(typed.current);
  }
  return (
    <TextInput
      accessibilityLabel={label}
      style={styles.field}
      keyboardType="numeric"
      selectTextOnFocus
      value={shown}
      onChangeText={type}
      onBlur={() => {
        typed.current = '';
      }}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    // Grows with its number, so that no digit is cut off.
    flexGrow: 1,
    maxWidth: '70%',
    height: 44,
    borderWidth: 1,
    borderColor: color.border,
    borderRadius: 4,
    paddingVertical: 0,
    paddingHorizontal: 8,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: color.fontColor,
  },
});
