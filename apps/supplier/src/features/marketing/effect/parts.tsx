/*
 * Gives the effect tabs their common look: a scrolling page that holds white cards, which hold
 * tables or a chart. Each tab decides for itself what counts as empty. The page draws its children
 * in either case and merely adds the note after them, so a tab must leave out its own cards when
 * it has no data.
 */
import { Table } from '@zv/legacy-kit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { EmptyView } from '../../../ui/EmptyView';
import { color } from '../../../ui/theme/color';
import type { Column, Row } from '../api';

/** One tab's cards, or a note that there are none. */
export const EffectPage = ({ isEmpty, children }: { isEmpty: boolean; children: ReactNode }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {children}
    {isEmpty && <EmptyView style={styles.empty} />}
  </ScrollView>
);

interface CardProps {
  title: string;
  /** At the right of the title. */
  switcher?: ReactNode;
  children: ReactNode;
}

export const EffectCard = ({ title, switcher, children }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {switcher}
    </View>
    {children}
  </View>
);

const look = { wrapper: { backgroundColor: '#FFFFFF' }, header: { backgroundColor: '#f5f6f7' } };

/**
 * `rowKey` names the field that identifies a row, so its values should differ within one table.
 */
interface TableProps {
  rows?: Row[] | null;
  columns?: Column[] | null;
  rowKey?: string;
}

/**
 * Missing rows or columns become empty lists, so a tab can pass optional fields of the answer as
 * they came.
 */
export const EffectTable = ({ rows, columns, rowKey = 'name' }: TableProps) => (
  <Table dataSource={rows ?? []} columns={columns ?? []} rowKey={rowKey} styles={look} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F5F5' },
  content: { paddingBottom: 24 },
  empty: { marginTop: 60 },
  card: {
    marginTop: 10,
    paddingBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  head: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  title: { fontSize: 18, color: color.fontColor },
});
