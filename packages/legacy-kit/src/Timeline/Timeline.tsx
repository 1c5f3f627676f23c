import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { isText } from '../isText';
import { theme } from '../theme';

interface TimelineProps {
  /** Each event's texts or elements at the left and at the right of the line. */
  rows: { left: ReactNode[]; right: ReactNode[] }[];
  /** The event whose dot is highlighted. */
  activeIndex?: number;
}

const holdsDigit = (entry: ReactNode) => isText(entry) && /\d/.test(String(entry));

/** On iOS digits stand higher, so a text beside them is moved to their baseline. */
const besideDigits = Platform.OS === 'ios' && { paddingTop: 1, paddingBottom: 2 };

/** The first entry stands out, the later ones are notes under it. */
const entries = (column: ReactNode[], beside: ReactNode[] = []) =>
  column.map((entry, index) =>
    isText(entry) ? (
      <Text
        key={index}
        style={[styles.text, index > 0 && styles.note, holdsDigit(beside[index]) && besideDigits]}
      >
        {entry}
      </Text>
    ) : (
      <View key={index}>{entry}</View>
    ),
  );

/** Events from top to bottom, joined by a line. */
export function Timeline({ rows, activeIndex }: TimelineProps) {
  // All left columns are as wide as the widest, so that the line runs straight.
  const [leftWidth, setLeftWidth] = useState(0);
  return rows.map(({ left, right }, index) => (
    <View key={index} style={styles.row}>
      <View
        style={[styles.left, { minWidth: leftWidth }]}
        onLayout={({ nativeEvent: { layout } }) => setLeftWidth(width => Math.max(width, layout.width))}
      >
        {entries(left)}
      </View>
      <View style={styles.middle}>
        <View style={[styles.line, styles.lineAbove, index === 0 && styles.noLine]} />
        <View
          testID={index === activeIndex ? 'timeline-active' : undefined}
          style={[styles.dot, index === activeIndex && styles.activeDot]}
        />
        <View style={[styles.line, styles.lineBelow]} />
      </View>
      <View style={styles.right}>{entries(right, left)}</View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { alignItems: 'flex-end' },
  text: { fontSize: theme.$font_size_base, color: theme.$color_text_base },
  note: { fontSize: theme.$font_size_sm, color: theme.$color_text_third, marginTop: 2 },
  middle: { width: 32, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.$border_color_base },
  activeDot: { backgroundColor: theme.$global_base },
  line: { width: StyleSheet.hairlineWidth, backgroundColor: theme.$border_color_base },
  lineAbove: { height: 4 },
  lineBelow: { flex: 1 },
  noLine: { opacity: 0 },
  right: { flex: 1, paddingBottom: 20 },
});
