/*
 * Draws label and value rows in a white block, with a rule above each row except the first. A long
 * value is cut after three lines.
 */
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from '../theme/blocks';

interface Line {
  /**
   * Also the row's React key, so labels within one block must differ.
   */
  label: string;
  /**
   * Without a value the row still shows its label and keeps its minimum height.
   */
  value?: string | null;
  /** Highlights a new value. */
  colour?: string;
}

/** A value before and after a change, under each other. */
export const ChangeBlock = ({ lines }: { lines: Line[] }) => (
  <View style={styles.block}>
    {lines.map(({ label, value, colour }, at) => (
      <View key={label} style={[styles.line, at > 0 && blocks.ruleAbove]}>
        <Text style={[blocks.grey, styles.label]}>{label}</Text>
        <Text style={[blocks.title, styles.value, colour ? { color: colour } : null]} numberOfLines={3}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, backgroundColor: '#FFFFFF' },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  label: { minWidth: '30%' },
  value: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
