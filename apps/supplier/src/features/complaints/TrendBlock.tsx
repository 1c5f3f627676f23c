/*
 * Turns the complaints per day into a line chart under a header that picks the period. A plain
 * function builds the chart's options together with the room its axis needs on the left, and a
 * small component memoises both until other points arrive.
 */
import { appTheme } from '@zv/app-theme';
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { words } from '../../core/format/words';
import { Chart, type ChartOption } from '../../ui/chart';
import { roomFor, wholeSteps } from '../../ui/chart/scale';
import type { Asked } from '../../ui/useAnswer';
import type { ComplaintTrendPoint, PeriodCode } from './api';
import { Body, FeedBackPeriodHeader } from './Block';

/** A single day is drawn as a level line: its value is repeated, without a second label. */
function trendChart(points: ComplaintTrendPoint[]) {
  // Undefined for an empty list, but it is used only when there is exactly one point.
  const [first] = points;
  // One point can't form a line. The point 03-01 with 2 becomes the labels ['03-01', ''] and the
  // values [2, 2].
  const drawn = points.length === 1 ? [first!, { ...first!, dayKey: '' }] : points;
  const values = drawn.map(({ total }) => total);
  // Spread into the axis below, and its `max` also decides the left margin.
  const steps = wholeSteps(...values);
  // Only the first and the last label are shown, so long periods don't crowd the axis.
  const option: ChartOption = {
    xAxis: {
      type: 'category',
      boundaryGap: 0,
      data: drawn.map(({ dayKey }) => words`${dayKey}`),
      axisLabel: { formatter: (label, at) => (at === 0 || at === drawn.length - 1 ? label : '') },
    },
    yAxis: [
      {
        type: 'value',
        name: '',
        ...steps,
        axisLabel: { formatter: value => Math.trunc(value) },
        border: true,
      },
    ],
    series: [
      {
        name: '客诉数量',
        type: 'line',
        data: values,
        color: appTheme.$global_base,
        areaStyle: { opacity: 0.2 },
      },
    ],
    tooltip: { formatter: value => value },
  };
  // The largest axis number decides the margin, which is never less than 50, so the plot starts at
  // the same place for small counts.
  return { option, left: Math.max(50, roomFor(String(steps.max))) };
}

function TrendChart({ points }: { points: ComplaintTrendPoint[] }) {
  const { width } = useWindowDimensions();
  // Kept apart from TrendBlock because the hooks need points, and these exist only once `Body`
  // hands them over.
  const { option, left } = useMemo(() => trendChart(points), [points]);
  return <Chart option={option} width={width} height={282} padding={[20, 50, 40, left]} />;
}

interface Props {
  asked: Asked<ComplaintTrendPoint[]>;
  choose: (period: PeriodCode) => void;
}

/** The number of complaints over time. */
export const TrendBlock = ({ asked, choose }: Props) => (
  <View style={styles.block}>
    <FeedBackPeriodHeader
      title="客诉趋势"
      tips="供应商时间段内收到用户反馈的全部信息量绘制趋势折线图；统计时间以昨天0点为截止日期。"
      onSelected={choose}
    />
    <Body asked={asked} height={282}>
      {points => <TrendChart points={points} />}
    </Body>
  </View>
);

const styles = StyleSheet.create({ block: { marginTop: 10, backgroundColor: '#FFFFFF' } });
