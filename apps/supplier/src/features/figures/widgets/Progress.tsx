/*
 * Draws a horizontal bar with a round knob at the point reached, in a plain edition and in an
 * older one with the percentage above and the target below. Both hand the raw progress to the same
 * bar, which limits it before drawing. The older edition also measures its own width, because its
 * percentage is placed by coordinates and not by flex.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { blocks } from '../../../ui/theme/blocks';

/** Limits the progress to 0 to 100 percent. */
const weightOf = (progress: number) => Math.min(Math.max(progress || 0, 0), 100);

/**
 * The two flexible parts have weights that add up to 100 and share the room left by the fixed cap
 * and end: a progress of 30 splits it 30 to 70, with the knob on the border between them.
 */
function Bar({ progress, color }: { progress: number; color: string }) {
  // Limited first because a weight below zero would break the split: 130 gives 100 and 0, and NaN
  // counts as 0.
  const filled = weightOf(progress);
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(filled) }}
      style={styles.track}
    >
      <View style={[styles.cap, { backgroundColor: color }]} />
      <View style={{ flex: filled, height: 8, backgroundColor: color }} />
      <View style={styles.disc}>
        <View style={[styles.dot, { backgroundColor: color }]} />
      </View>
      <View style={{ flex: 100 - filled }} />
      <View style={styles.end} />
    </View>
  );
}

/** How far a target is reached. */
export const Progress = ({ progress = 0, style }: { progress?: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Bar progress={progress} color={appTheme.$global_base} />
  </View>
);

/**
 * Fixed, so that `shiftOf` can move the label by half or all of it without measuring the text. The
 * label starts at its anchor below 10, is centred on it from 10 to under 90, and ends there from
 * 90 on, which keeps it from running far past either end.
 */
const labelWidth = 100;

/** Where the label begins, measured from its anchor. */
const shiftOf = (progress: number) => (progress < 10 ? 0 : progress < 90 ? -labelWidth / 2 : -labelWidth);
/**
 * Uses the same limits as `shiftOf`. Changed alone, the text would no longer touch or centre on
 * the anchor.
 */
const alignOf = (progress: number) => (progress < 10 ? 'left' : progress < 90 ? 'center' : 'right');

interface ClassicProps {
  progress?: number;
  /**
   * Null and undefined leave the target's caption without a number; 0 is written out.
   */
  saleMoney?: number | string | null;
}

/** The older bar: the percentage moves along with it, and the target stands below. */
export function ClassicProgress({ progress = 0, saleMoney }: ClassicProps) {
  // Stays 0 until the first layout, then follows each new width, so the label moves when the
  // screen is turned.
  const [width, setWidth] = useState(0);
  // The anchor uses the limited progress, while the shift and the text take the raw one. In a
  // width of 300, a progress of 120 gives an anchor of 292, a label from 192 to 292 and the text
  // "120.00%".
  const anchor = (weightOf(progress) / 100) * width - 8;
  return (
    <View style={styles.classic} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.strip}>
        <Text
          numberOfLines={1}
          style={[styles.label, { left: anchor + shiftOf(progress), textAlign: alignOf(progress) }]}
        >
          {`${progress.toFixed(2)}%`}
        </Text>
      </View>
      <Bar progress={progress} color={appTheme.$old_global_base} />
      <View style={styles.scale}>
        <Text style={styles.bound}>0</Text>
        <Text style={styles.bound}>{`总目标${saleMoney ?? ''}`}</Text>
      </View>
    </View>
  );
}

/**
 * The disc is 16 wide with margins of -8 on both sides, so it takes no room in the row and its
 * centre sits where the filled part ends. Its `zIndex` keeps it above the part that is drawn after
 * it.
 */
const styles = StyleSheet.create({
  box: { height: 20, justifyContent: 'center' },
  track: {
    height: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: '#D8D8D8',
  },
  cap: { width: 8, height: 8, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  disc: {
    width: 16,
    height: 16,
    marginHorizontal: -8,
    zIndex: 1,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  end: { width: 4 },
  classic: { marginTop: 10, marginHorizontal: 16 },
  strip: { height: 22, marginBottom: 10 },
  label: {
    position: 'absolute',
    width: labelWidth,
    fontSize: 20,
    lineHeight: 22,
    color: '#333333',
    fontVariant: ['tabular-nums'],
  },
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8, marginBottom: 12 },
  bound: { ...blocks.grey, fontSize: 15 },
});
