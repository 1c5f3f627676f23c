/*
 * Works out the time left from the current second at each render instead of lowering a counter, so
 * a late tick causes no lasting drift. The clock fills in while `useTicks` has no value.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { blocks, fitted } from '../../ui/theme/blocks';
import { useTicks } from '../../ui/useTicks';

/**
 * Label, length in seconds, and the count at which the next larger unit takes over. With 93,784
 * seconds left: 1 day, 26 % 24 = 2 hours, 1563 % 60 = 3 minutes and 4 seconds. A remainder by
 * infinity leaves the days as they are.
 */
const units = [
  ['天', 86_400, Number.POSITIVE_INFINITY],
  ['小时', 3600, 24],
  ['分', 60, 60],
  ['秒', 1, 60],
] as const;

interface Props {
  /** In Unix seconds. Without it nothing is shown. */
  deadline?: number | string | null;
}

/** How long the supplier can still object to a fine. */
export function FineCountdown({ deadline }: Props) {
  const now = useTicks() ?? Math.floor(Date.now() / 1000);
  // Stays below the hook, since hooks must run in the same order at every render.
  if (!Number(deadline)) return null;
  // After the deadline the display stays at zero instead of turning negative.
  const left = Math.max(0, Number(deadline) - now);
  return (
    <View style={styles.line} accessibilityRole="timer">
      <Text style={styles.text}>
        {units.map(([unit, seconds, most]) => (
          <Fragment key={unit}>
            <Text style={styles.figure}>{Math.floor(left / seconds) % most}</Text>
            {unit}
          </Fragment>
        ))}
      </Text>
      <Text style={styles.text}>后自动确认</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...blocks.grey, ...fitted(14), flexShrink: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1 },
  figure: { fontWeight: 'bold', color: '#F04B4C' },
});
