/*
 * Edits a range as two numeric fields over one text such as `5,8`. The text is split for display,
 * and each change merges one field into the newest range, which goes to `onChange`; the parent
 * must pass it back as `value`.
 */
import { useRef } from 'react';
import { CStyleSheet, Text, TextInput, View } from '../primitivesIndex';
import { boundsOf, changedRange } from './actText';
import type { SheetStyles } from './sheetStyles';

interface Props {
  /** The two bounds with a comma between them. */
  value: string;
  label: string;
  placeholder: string;
  maxLength: number;
  fieldStyle: SheetStyles['rangeTextInput'];
  onChange: (value: string) => void;
}

export function RangeFields({ value, label, placeholder, maxLength, fieldStyle, onChange }: Props) {
  const [lower, upper] = boundsOf(value);
  /** Updated before the next render, because a phone may report the last letters of both fields together. */
  const latest = useRef(value);
  latest.current = value;
  const field = (name: 'lower' | 'upper', text: string, accessibilityLabel: string) => (
    <TextInput
      keyboardType="numeric"
      value={text}
      {...{ placeholder, accessibilityLabel }}
      placeholderTextColor="$text_color_hint"
      style={fieldStyle}
      onChangeText={typed => {
        // Starting from the empty text, `5` in the first field and `8` in the second give `5,8`
        // even without a render between them. Merging into `value` would give `,8` and lose the 5.
        latest.current = changedRange(latest.current, name, typed, maxLength);
        onChange(latest.current);
      }}
    />
  );
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {field('lower', lower, '最小值')}
      <Text style={styles.label}>-</Text>
      {field('upper', upper, '最大值')}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { height: 32, flexDirection: 'row', alignItems: 'center' },
  label: { color: '$text_color', fontSize: 14 },
});
