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
  /** What was typed after the shown amount. */
  const hidden = useRef('');

  function type(text: string) {
    const goesOn = text.length > shown.length && text.startsWith(shown);
    const typed = halfWidth(goesOn ? shown + hidden.current + text.slice(shown.length) : text);
    hidden.current = /^\s*-?\d+(\D.*)$/.exec(typed)?.[1] ?? '';
    onChange(typed);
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
        hidden.current = '';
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
