/*
 * Draws an indicator's figures as a chart as wide as the window.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Chart } from '../../ui/chart';
import { digitsOf } from '../../ui/chart/scale';
import type { IndicatorDetail } from './api';
import type { Period } from './periods';
import { trendChart } from './trendChart';

interface Props {
  trendList: NonNullable<IndicatorDetail['trendList']>;
  title: string;
  period: Period;
}

/** The course of an indicator up to the chosen day. */
export function IndicatorTrend({ trendList, title, period }: Props) {
  const { width } = useWindowDimensions();
  // The option is built again only for another list, title or period; a new window width alone
  // reuses it.
  const option = useMemo(() => trendChart(trendList, title, period), [trendList, title, period]);
  // The last padding grows with the digits counted here: 5 digits give 8 * 5 + 20 = 60.
  const digits = digitsOf(...trendList.map(({ dataVal }) => dataVal));
  return (
    <View style={styles.box}>
      <Chart option={option} width={width} height={282} padding={[40, 50, 40, 8 * digits + 20]} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { marginTop: 10, backgroundColor: '#FFFFFF' } });
