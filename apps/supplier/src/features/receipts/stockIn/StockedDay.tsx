/*
 * Lays out a day as one row: a coloured bar, the date, the number of orders and their amount, then
 * whatever the caller nests in it. The date takes up the free width and so pushes the rest to the
 * right edge. The figures are shown as they come, without rounding or grouping.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import type { InstockDayCount } from './api';

interface Props {
  day: InstockDayCount;
  /**
   * Stands after the amount, at the end of the row.
   */
  children?: ReactNode;
}

/** A day, with the number and the total of the orders taken in. */
export const StockedDay = ({ day, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={[blocks.title, styles.figures, styles.day]}>{day.instockDate}</Text>
    <Text style={[blocks.grey, styles.figures]}>{day.instockCount}单︱</Text>
    <Text style={[blocks.title, styles.figures, styles.amount]}>￥{day.instockAmount}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
  bar: { width: 3, height: 16, marginRight: 10, borderRadius: 1.5, backgroundColor: color.theme },
  figures: { fontVariant: ['tabular-nums'] },
  day: { flex: 1 },
  amount: { fontWeight: '600' },
});
