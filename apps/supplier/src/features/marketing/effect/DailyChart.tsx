/*
 * Draws one figure as a line over the days of an activity, below a legend of the three phases. The
 * caller passes the days and their values, but the length of the activity comes from
 * `handleActivity` in the store, which must belong to the same activity or the colours fall on the
 * wrong days.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useStore } from '../../../core/session/useStore';
import { Chart, type ChartProps } from '../../../ui/chart';
import type { Row } from '../api';
import { phaseChart, phases } from './phaseChart';

const Legend = () => (
  <View style={styles.legend}>
    {phases.map(({ name, color }) => (
      <View key={name} style={styles.entry}>
        <View style={[styles.square, { backgroundColor: color }]} />
        <Text style={{ fontSize: 12, color }}>{name}</Text>
      </View>
    ))}
  </View>
);

interface Props {
  days?: string[] | null;
  values?: Row[string][] | null;
  padding?: ChartProps['padding'];
}

/** A figure of each day before, during and after the activity. */
export const DailyChart = observer(function DailyChart({ days, values, padding }: Props) {
  const { handleActivity } = useStore('marketing');
  const { width } = useWindowDimensions();
  const dayNum = Number(handleActivity.dayNum) || 0;
  // `values ?? []` stands inside the memo because a new empty list on each render would defeat it.
  // Without days there is no option, and only the legend is drawn.
  const option = useMemo(() => days && phaseChart(days, values ?? [], dayNum), [days, values, dayNum]);
  return (
    <>
      <Legend />
      {option && <Chart option={option} width={width} height={282} padding={padding} />}
    </>
  );
});

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: 16, paddingHorizontal: 15 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  square: { width: 6, height: 6 },
});
