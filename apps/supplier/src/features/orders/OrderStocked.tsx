/*
 * Shows what was taken into stock on one day: a summary on top and the orders of that day below,
 * each with its lines and a total. The summary comes from the screen's parameters, while the
 * orders are fetched by date and prepared before `OrderSections` lays them out. Loading starts
 * when the screen appears and is repeated each time it appears again. A tap on the goods link of a
 * line calls `open`, which belongs to the `sheet` drawn at the end of the page.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { yuan } from '../../core/format/decimals';
import { words } from '../../core/format/words';
import { StandardLink } from '../../ui/goods/StandardLink';
import { useGoodsStandard } from '../../ui/goods/useGoodsStandard';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { LabelIcon } from '../../ui/pictures/lineIcons';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { fetchInstockOrders, type InstockDayCount } from './api';
import { OrderFooter, OrderHeader } from './OrderRows';
import { OrderSections } from './OrderSections';
import { type ProcurementOrderItem, prepareOrders } from './records';

/**
 * Merges this screen's parameters into the host's interface, which gives `params.infoDetail` its
 * type in `ScreenProps<'OrderStocked'>`.
 */
declare module '@zv/host' {
  interface ScreenParams {
    OrderStocked: { infoDetail: InstockDayCount };
  }
}

/** The orders with goods that the warehouses took into stock on one day. */
export function OrderStocked({ ref, params }: ScreenProps<'OrderStocked'>) {
  // The state keeps the first value and has no setter, so later parameters change neither the
  // summary nor the date of the request. The totals are those passed in; they are not added up
  // again from the loaded orders.
  const [{ instockDate, instockCount, instockAmount }] = useState(params.infoDetail);
  const asked = useAnswer(
    async () => {
      // `instockDate` never changes while the screen is mounted, so the empty dependency list
      // below cannot leave an old date in use.
      const orders = await fetchInstockOrders(instockDate);
      // A missing answer is handed on as it is, and `prepareOrders` runs only on a real list. An
      // empty array is truthy and is prepared too.
      return orders && prepareOrders(orders, 'instockAmount');
    },
    [],
    { waits: true },
  );
  // `sheet` has to stay in the tree below, or `open` would have nowhere to show its result.
  const { open, sheet } = useGoodsStandard('n.4283.9052.0');
  // This is also the first load.
  useLifeCycle(ref, { componentDidAppear: () => void asked.reload() });

  return (
    <View style={blocks.page}>
      <ZVHeader title="入库单" />
      <View style={styles.summary}>
        <View style={styles.between}>
          <View style={styles.row}>
            <LabelIcon />
            <Text style={styles.bold}>{words` 订单行${instockCount}`}</Text>
          </View>
          <Text style={styles.money}>{words`¥${instockAmount}`}</Text>
        </View>
        <Text style={styles.grey}>{instockDate}</Text>
      </View>
      <OrderSections
        asked={asked}
        renderHeader={order => <OrderHeader sectionData={order} />}
        renderItem={line => <StockedLine line={line} onPressSku={open} />}
        renderFooter={order => <OrderFooter amount={order.amount} />}
      />
      {sheet}
    </View>
  );
}

interface LineProps {
  line: ProcurementOrderItem;
  /**
   * Required here, unlike in `OrderItem`, so it is called without a check.
   */
  onPressSku: (skuId: number | string) => void;
}

/**
 * Sets the ordered quantity beside the quantity taken into stock. The money is `instockAmount`,
 * not the `amount` of the order line, so it belongs to the stocked goods.
 */
function StockedLine({ line, onPressSku }: LineProps) {
  const { skuName, instockAmount, fLuStandardItem, subSupplier, zvPoiId, skuPriceUnit } = line;
  return (
    <View style={styles.line}>
      <View style={styles.between}>
        <Text style={styles.name}>{skuName}</Text>
        <Text style={styles.money}>{`¥${yuan(instockAmount)}`}</Text>
      </View>
      <StandardLink onPress={() => onPressSku(fLuStandardItem)} />
      {subSupplier ? <Text style={styles.grey}>{words`订单行ID：${zvPoiId}`}</Text> : null}
      <View style={styles.between}>
        <Text style={styles.grey}>{words`下单量：${line.doubleUnitAmountView}`}</Text>
        <Text style={styles.grey}>{words`入库量:${line.instockWeight}${skuPriceUnit}`}</Text>
      </View>
      <Text style={styles.grey}>{words`计价单位：${skuPriceUnit}`}</Text>
      <Text style={styles.grey}>{words`下单时间：${line.cTStr}`}</Text>
      <Text style={styles.grey}>{words`入库时间：${line.instockTimeStr}`}</Text>
    </View>
  );
}

/**
 * `name` may shrink and `money` keeps a left margin of 12, so a long goods name wraps instead of
 * pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  summary: { backgroundColor: '#FFFFFF', padding: 15 },
  between: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  bold: { ...blocks.title, fontWeight: '600' },
  money: { ...blocks.money, marginLeft: 12 },
  grey: { ...blocks.grey, fontSize: 13 },
  line: {
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingVertical: 12,
    ...blocks.ruleBelow,
  },
  name: { ...blocks.title, flexShrink: 1 },
});
