/*
 * Shows one day's stock-in: a header block with the day's totals, then one block per order with
 * its goods. Data flows one way from the route params: FlatList turns each order into an Order,
 * which turns each of its items into a Line. There is no request and no state here. Amounts,
 * weights and times are printed as they arrive, without conversion or rounding.
 */
import type { ScreenProps } from '@zv/host';
import { FlatList, StyleSheet, View } from 'react-native';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';
import { ReceiptLine } from '../ReceiptLine';
import { Text2, Text3, TextBlue, TextRed } from '../receiptTexts';
import type { InstockDayCount, ProcurementOrder, StockedLine } from './api';
import { StockedDay } from './StockedDay';

interface Params {
  title?: string;
  /**
   * Without this list, FlatList gets undefined and shows just the header block.
   */
  StorageReceiptDetailsData?: ProcurementOrder[];
  totalData: InstockDayCount;
}

const Line = ({ line }: { line: StockedLine }) => (
  <View style={[styles.line, blocks.ruleAbove]}>
    <View style={styles.head}>
      <Text3 style={styles.name}>{line.skuName}</Text3>
      <TextRed>￥{line.instockAmount}</TextRed>
    </View>
    <ReceiptLine
      right={
        <>
          入库量{line.instockWeight}
          {line.skuPriceUnit}
        </>
      }
    >
      下单量: {line.doubleUnitAmountView}{' '}
    </ReceiptLine>
    <ReceiptLine>计价单位: {line.skuPriceUnit}</ReceiptLine>
    <ReceiptLine>下单时间: {line.cTStr}</ReceiptLine>
    <ReceiptLine>入库时间: {line.instockTimeStr}</ReceiptLine>
  </View>
);

const Order = ({ order }: { order: ProcurementOrder }) => {
  // The items may be missing or null. The order then still gets its block, with the order ID and
  // no lines.
  const lines = order.items ?? [];
  // The label comes from the first line alone, so an order whose lines named different warehouses
  // would show just the first name. With no lines this is undefined and the label is left out.
  const warehouse = lines[0]?.warehouseName;
  return (
    <View style={blocks.block}>
      <View style={styles.order}>
        {warehouse && <TextBlue style={styles.warehouse}>[ {warehouse} ]</TextBlue>}
        <Text2>订单ID：{order.fProcurementOrder}</Text2>
      </View>
      {lines.map((line, at) => (
        <Line key={at} line={line} />
      ))}
    </View>
  );
};

/**
 * Merges this screen's params into the host's ScreenParams. ScreenProps<'StorageReceiptDetails'>
 * takes its type from this entry, so the key must match the screen name used there.
 */
declare module '@zv/host' {
  interface ScreenParams {
    StorageReceiptDetails: Params;
  }
}

/** 入库单明细: the orders whose goods the warehouse received on one day. The caller passes all data. */
export const StorageReceiptDetails = ({ history, params }: ScreenProps<'StorageReceiptDetails'>) => (
  <View style={blocks.page}>
    <NavBar navTitle={params.title ?? '入库单明细'} onLeftPress={() => history.goBack()} />
    <FlatList
      data={params.StorageReceiptDetailsData}
      keyExtractor={(_order, index) => String(index)}
      ListHeaderComponent={
        <View style={blocks.block}>
          <StockedDay day={params.totalData ?? {}} />
        </View>
      }
      renderItem={({ item }) => <Order order={item} />}
      contentContainerStyle={styles.rows}
    />
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingBottom: 20 },
  order: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  warehouse: { flex: 1 },
  line: { gap: 2, paddingVertical: 12 },
  head: { flexDirection: 'row', gap: 12, marginBottom: 2 },
  name: { flex: 1, lineHeight: 21, fontWeight: '600' },
});
