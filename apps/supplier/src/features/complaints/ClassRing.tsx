/*
 * Draws the classes as a pie with a hole, with two lines of text in the middle that depend on
 * whether a slice is highlighted. Callers speak in indexes into `classes`, the chart in places on
 * the ring, so `order` translates in both directions.
 */
import { appTheme } from '@zv/app-theme';
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Chart, type ChartOption } from '../../ui/chart';
import { sliceOrder } from '../../ui/chart/pieLayout';
import type { ComplaintCount } from './api';
import { totalOf } from './CountRow';
import { shortened } from './periods';

const palette = ['#FF6383', '#FF9F40', '#FFCB48', '#15D385', '#1BD8CE', '#5C89FF', '#7C6AF2', '#C95FF2'];
/**
 * Index 8 gets the first colour again, as 8 % 8 is 0. The chips use this function too, so a dot
 * matches its slice.
 */
export const colourAt = (at: number) => palette[at % palette.length]!;

interface Props {
  classes: ComplaintCount[];
  /** The index of the class with the highlighted slice. */
  highlighted?: number;
  onPress: (at: number) => void;
}

/** The complaints by class. The middle shows their total, or the share of the highlighted class. */
export function ClassRing({ classes, highlighted, onPress }: Props) {
  const { width, height } = useWindowDimensions();
  const { option, order } = useMemo(() => {
    const slices = classes.map((row, at) => ({
      at,
      name: row.typeName ?? '',
      value: totalOf(row),
      color: colourAt(at),
    }));
    // Compared with undefined because 0, the first class, can be highlighted too.
    const hasOne = highlighted !== undefined;
    // A highlighted value of 6 in a total of 10 reads 60.00%. A total of 0 is divided as 1, which
    // gives 0.00% instead of NaN.
    const chart: ChartOption = {
      series: [
        {
          name: '访问来源',
          type: 'pie',
          radius: ['60%', '100%'],
          data: slices,
          showLabel: 'center',
          label: [
            ({ value }, total) => (hasOne ? `${((100 * value) / (total || 1)).toFixed(2)}%` : '客诉总数'),
            ({ name = '' }, total) => (hasOne ? shortened(name, 5) : total),
          ],
          color: appTheme.$global_base,
          gap: 5,
          startAngle: 180,
        },
      ],
    };
    // Totals of 2, 6 and 2 give [1, 2, 0]: the largest first, and of equals the later class.
    return { option: chart, order: sliceOrder(slices).map(({ at }) => at) };
  }, [classes, highlighted]);

  return (
    <View style={styles.ring}>
      <Chart
        option={option}
        width={Math.min(width, height) - 12}
        height={300}
        padding={[20, 20, 20, 20]}
        activeIndex={highlighted === undefined ? undefined : order.indexOf(highlighted)}
        onPress={({ index }) => onPress(order[index]!)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center' } });
