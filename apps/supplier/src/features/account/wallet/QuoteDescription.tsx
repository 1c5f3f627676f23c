/*
 * Shows a read-only table of quote periods, one row for each record that the server returns.
 * cellsOf turns a record into four texts, and Row draws these as well as the headings. The two
 * meet only by position, so a new column needs a change in both cellsOf and the heading list.
 */
import type { ScreenProps } from '@zv/host';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { NavBar } from '../../../ui/headers/NavBar';
import { useListStates } from '../../../ui/lists/useListStates';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { type ClassQuotePeriod, fetchQuotePeriods } from '../api';

/**
 * Words for priceConfigDateTypeInt. A missing type is looked up as 0, which has no entry, so it
 * gives a blank cell just as an unknown number does.
 */
const periods: Record<number, string> = { 1: '周', 2: '月' };

/**
 * Always yields four cells, so the columns stay aligned when fields are missing. Dates [1, 3]
 * become '1 . 3', and a record without a class starts with '[]'.
 */
const cellsOf = (row: ClassQuotePeriod) => [
  `[${row.fClass ?? ''}]${row.fClass1Str ?? ''}`,
  periods[row.priceConfigDateTypeInt ?? 0] ?? '',
  (row.priceDateList ?? []).join(' . '),
  row.quoteEndTime ?? '',
];

/**
 * Neighbours share one border: a row has no top line of its own, and cells after the first draw
 * only their left one. The head adds the top line that closes the table. The first column takes
 * 1.4 of 4.4 parts, about 32% of the width.
 */
const Row = ({ cells, isHead }: { cells: string[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((text, at) => (
      <View key={at} style={[styles.cell, at === 0 && styles.wide, at > 0 && styles.next]}>
        <Text style={[styles.text, isHead && styles.headText]}>{text}</Text>
      </View>
    ))}
  </View>
);

/** When the prices of each class of goods may be quoted. */
export function QuoteDescription({ history }: ScreenProps) {
  const asked = useAnswer(fetchQuotePeriods, []);
  return (
    <View style={blocks.page}>
      <NavBar navTitle="报价周期" onLeftPress={() => history.goBack()} />
      <FlatList
        {...useListStates(asked, { contentContainerStyle: styles.table })}
        ListHeaderComponent={<Row isHead cells={['商品大类', '报价周期', '报价日期', '截止时间']} />}
        data={asked.answer}
        keyExtractor={({ fClass }, at) => `${fClass} ${at}`}
        renderItem={({ item }) => <Row cells={cellsOf(item)} />}
      />
    </View>
  );
}

const line = { borderColor: '#D8D8D8' };

const styles = StyleSheet.create({
  table: { marginHorizontal: 15, paddingTop: 12, paddingBottom: 24 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    borderWidth: 1,
    borderTopWidth: 0,
    backgroundColor: '#FFFFFF',
    ...line,
  },
  head: { borderTopWidth: 1, backgroundColor: '#F5F5F5' },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 13,
    paddingHorizontal: 4,
  },
  wide: { flex: 1.4 },
  next: { borderLeftWidth: 1, ...line },
  text: {
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: '#383838',
  },
  headText: { color: '#757575' },
});
