/*
 * Draws a centred row of colour bars and names over the strip above the plot. It lets touches
 * through to the chart and renders nothing if no series is listed.
 */
import { theme } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';
import type { Padding, SeriesOption } from './options';

/** Lists the series that have a `legend`, above the plot. */
export function ChartLegend({ series, padding }: { series: SeriesOption[]; padding: Padding }) {
  const listed = series.filter(({ legend }) => legend);
  if (listed.length === 0) return null;
  // The top padding becomes the row's height and the bottom one is skipped: [40, 20, 30, 50] gives
  // a row 40 high, 50 from the left and 20 from the right.
  const [height, right, , left] = padding;
  return (
    <View style={[styles.row, { height, left, right }]} pointerEvents="none">
      {listed.map(({ name, color }, at) => (
        <View key={at} style={styles.entry}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  entry: { flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  bar: { width: 16, height: 4, borderRadius: 2, marginRight: 5 },
  name: { fontSize: theme.$font_size_sm, color: theme.$color_text_base },
});
