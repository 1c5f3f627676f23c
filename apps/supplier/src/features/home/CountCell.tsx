/*
 * Shows one total as a large figure, its change as a line of text, and the series of totals as a
 * line chart. The props come ready-made, and nothing is loaded or kept here. The largest total
 * sets both the top of the value axis and the room to the left of it, so the labels fit whatever
 * the amounts are.
 */
import { appTheme } from '@zv/app-theme';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { yuan } from '../../core/format/decimals';
import { Chart, type ChartOption } from '../../ui/chart';
import { numeric } from '../../ui/chart/layout';
import { digitsOf } from '../../ui/chart/scale';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';

interface Props {
  /** The latest week's total. */
  headerDef: number | string;
  /** Its change as a fraction, or "--" when there is nothing to compare. */
  headerCircleRatio: number | string;
  /** Oldest week first. */
  xListData?: string[];
  yListData?: (number | string)[];
}

/** The top of the value axis: the largest total. A total that is 0 or not a number counts as 1. */
const largestOf = (totals: (number | string)[]) =>
  totals.length > 0 ? Math.max(...totals.map(total => numeric(total) || 1)) : 1;

/**
 * The sign goes into the word (上升 or 下降), so the number is printed without it: -0.031 gives
 * 环比下降3.1%. `Number` drops the trailing zeros that `toFixed(2)` leaves, so 0.5 gives 50% and not
 * 50.00%. A ratio of 0, or one that `numeric` can't use, returns undefined, and the line is left
 * out.
 */
function ratioLine(ratio: number | string): string | undefined {
  if (ratio === '--') return '环比--';
  const value = numeric(ratio);
  if (!value) return undefined;
  return `环比${value > 0 ? '上升' : '下降'}${Number(Math.abs(value * 100).toFixed(2))}%`;
}

/** The latest week's total, and a chart of all weeks. */
export function CountCell({ headerDef, headerCircleRatio, xListData, yListData }: Props) {
  const { width } = useWindowDimensions();
  const largest = largestOf(yListData ?? []);
  const ratio = ratioLine(headerCircleRatio);
  // The '0' entries give the chart something to draw when there are no weeks. The axis then ends
  // at 1, because `largestOf` returns 1 for an empty list.
  const option: ChartOption = {
    xAxis: {
      type: 'category',
      boundaryGap: 0,
      data: xListData?.length ? xListData : ['0', '0'],
      axisLabel: { formatter: label => label },
    },
    yAxis: [
      {
        type: 'value',
        min: 0,
        max: largest,
        axisLabel: { formatter: value => value.toFixed(1) },
        border: true,
      },
    ],
    series: [
      {
        name: '总金额',
        data: yListData?.length ? yListData : ['0'],
        type: 'line',
        color: appTheme.$global_base,
        areaStyle: { opacity: 0.2 },
      },
    ],
    tooltip: { formatter: value => value ?? '暂无数据' },
  };
  // The 20 taken off the width is the cell's own padding, 10 on each side. The chart's left
  // padding grows by 9 points per digit of `largest`: 8 gives 9 * 3.5 = 31.5, and 12345.6 gives 9
  // * 7.5 = 67.5.
  return (
    <View style={styles.cell}>
      <Text style={styles.label}>总金额</Text>
      <Text style={styles.figure}>{headerDef === '' ? '' : yuan(headerDef)}</Text>
      {ratio ? <Text style={styles.ratio}>{ratio}</Text> : null}
      <Chart
        style={styles.chart}
        option={option}
        width={width - 20}
        height={200}
        padding={[5, 20, 30, 9 * (digitsOf(largest) + 2.5)]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { backgroundColor: '#FFFFFF', marginTop: 10, paddingHorizontal: 10, paddingVertical: 14 },
  label: { ...blocks.grey, marginLeft: 5 },
  figure: {
    fontSize: 24,
    fontWeight: '900',
    fontVariant: ['tabular-nums'],
    color: color.fontColor,
    marginLeft: 5,
    marginTop: 4,
  },
  ratio: { ...blocks.grey, fontSize: 13, marginLeft: 5, marginTop: 2 },
  chart: { marginTop: 12 },
});
