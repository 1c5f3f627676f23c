/*
 * Defines the columns of the order tables and the table that fits them to the screen. The plain
 * lists are shared constants; the `WithRender` variants copy them and put a custom cell, such as
 * `nameCell`, into the first column. That cell carries the row and the place to the next page, so
 * they must be given when the columns are built.
 */
import type { History } from '@zv/host';
import { Table } from '@zv/legacy-kit';
import { type ComponentProps, useMemo } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import type { Place, RealtimeOrderRow } from './api';

/**
 * Taken from the props of `Table`, so both types follow that component.
 */
type Column = NonNullable<ComponentProps<typeof Table<RealtimeOrderRow>>['columns']>[number];
type Cell = NonNullable<Column['render']>;

interface OrdersTableProps {
  columns: Column[];
  dataSource: RealtimeOrderRow[];
}

/** Columns without a width share the page's width, so that the amounts show without scrolling. */
export function OrdersTable({ columns, dataSource }: OrdersTableProps) {
  // With a window of 380 and three columns, each gets (380 - 20) / 3 = 120. The hook also
  // recalculates this when the window's size changes.
  const width = (useWindowDimensions().width - 20) / columns.length;
  // `width` stands before the spread, so a column's own width wins.
  const shared = useMemo(() => columns.map(column => ({ width, ...column })), [columns, width]);
  return <Table columns={shared} dataSource={dataSource} />;
}

export const cityColumns: Column[] = [
  { title: '城市名称', dataIndex: 'name' },
  { title: '下单商户数', dataIndex: 'shopNum' },
  { title: '下单数量', dataIndex: 'orderNum' },
  { title: '下单金额', dataIndex: 'amountNum' },
];

export const itemColumns: Column[] = [
  { title: '商品名称', dataIndex: 'name' },
  { title: '下单数量', dataIndex: 'orderNum' },
  { title: '下单金额', dataIndex: 'amountNum' },
];

/**
 * Each column sets its own width, so the four take 400 together whatever the screen.
 */
export const businessColumns: Column[] = [
  { title: '商户名称', dataIndex: 'name', width: 100 },
  { title: '下单数量', dataIndex: 'orderNum', width: 100 },
  { title: '下单金额', dataIndex: 'amountNum', width: 100 },
  { title: '商户地址', dataIndex: 'shopAddress', width: 100 },
];

/**
 * Only the first column, the name, gets the cell. Copies keep the shared lists free of one page's
 * handlers.
 */
const withRender = (columns: Column[], render: Cell) =>
  columns.map((column, at) => (at === 0 ? { ...column, render } : { ...column }));

export const itemColumnsWithRender = (render: Cell) => withRender(itemColumns, render);
export const businessColumnsWithRender = (render: Cell) => withRender(businessColumns, render);

/** A name that can be tapped: a product's name opens its shops, a shop's name its products. */
export const nameCell =
  (history: History, type: 'sku' | 'company', { cityId, supplierId }: Place): Cell =>
  (value: string, _index, row) => (
    <Pressable
      accessibilityRole="link"
      style={styles.cell}
      onPress={() => history.push('NewCountMessage', { value, row, type, cityId, supplierId })}
    >
      <Text numberOfLines={2} style={styles.name}>
        {value}
      </Text>
    </Pressable>
  );

const styles = StyleSheet.create({
  cell: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 2 },
  name: { textAlign: 'center', fontSize: 14, color: '#50AC5C' },
});
