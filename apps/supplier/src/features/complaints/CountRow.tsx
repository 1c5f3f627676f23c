import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { blocks } from '../../ui/theme/blocks';
import type { ComplaintCount } from './api';

export const totalOf = ({ total }: ComplaintCount) => Number(total) || 0;
export const largestOf = (rows: ComplaintCount[]) => Math.max(0, ...rows.map(totalOf));

interface Props {
  row: ComplaintCount;
  /** The count whose bar has the full length. If it is 0, all bars are full. */
  largest: number;
  colour: string;
  /** Before the name. */
  badge?: ReactNode;
}

/** A name, its number of complaints, and a bar for that number. */
export const CountRow = ({ row, largest, colour, badge }: Props) => (
  <View style={styles.row}>
    {badge}
    <Text style={styles.name} numberOfLines={2}>
      {row.typeName}
    </Text>
    <View style={[styles.bar, { flexGrow: largest ? totalOf(row) : 1, backgroundColor: colour }]} />
    <Text style={styles.total}>{totalOf(row)}</Text>
    <View style={{ flexGrow: largest - totalOf(row) }} />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...blocks.text, width: 86, fontSize: 13, lineHeight: 17 },
  bar: { height: 8, flexBasis: 0, borderRadius: 4 },
  total: { ...blocks.text, fontSize: 13 },
});
