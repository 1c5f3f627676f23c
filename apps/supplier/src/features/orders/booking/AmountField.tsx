import { useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { halfWidth } from '../../../core/format/numbers';
import { color } from '../../../ui/theme/color';
import type { Id } from './api';

interface Props {
  label: string;
  /** The whole amount that has been read from what was typed. */
  value: Id;
  onChange: (text: string) => void;
}

/** Takes a whole amount. Digits after a point are no more of it, though the point itself is not shown. */
export function AmountField({ label, value, onChange }: Props) {
  const shown = String(value);
  /** Everything that was typed; what is shown may be older. */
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
    // At least as wide as its figure, which is never cut.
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
