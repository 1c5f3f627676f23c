import { screenWidth } from '@zv/app-theme';
import type { History } from '@zv/host';
import type { Table } from '@zv/legacy-kit';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { Place, RealtimeOrderRow } from './api';

type Column = NonNullable<ComponentProps<typeof Table<RealtimeOrderRow>>['columns']>[number];
type Cell = NonNullable<Column['render']>;

const tableWidth = screenWidth - 20;
const third = tableWidth / 3;
/** Amounts are in sight without scrolling. */
const quarter = tableWidth / 4;

export const cityColumns: Column[] = [
  { title: '城市名称', dataIndex: 'name', width: quarter },
  { title: '下单商户数', dataIndex: 'shopNum', width: quarter },
  { title: '下单数量', dataIndex: 'orderNum', width: quarter },
  { title: '下单金额', dataIndex: 'amountNum', width: quarter },
];

export const itemColumns: Column[] = [
  { title: '商品名称', dataIndex: 'name', width: third },
  { title: '下单数量', dataIndex: 'orderNum', width: third },
  { title: '下单金额', dataIndex: 'amountNum', width: third },
];

export const businessColumns: Column[] = [
  { title: '商户名称', dataIndex: 'name' },
  { title: '下单数量', dataIndex: 'orderNum' },
  { title: '下单金额', dataIndex: 'amountNum' },
  { title: '商户地址', dataIndex: 'shopAddress' },
];

const withRender = (columns: Column[], render: Cell) =>
  columns.map((column, at) => (at === 0 ? { ...column, render } : { ...column }));

export const itemColumnsWithRender = (render: Cell) => withRender(itemColumns, render);
export const businessColumnsWithRender = (render: Cell) => withRender(businessColumns, render);

/** A name that leads to its orders: of a product the shops, of a shop the products. */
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
