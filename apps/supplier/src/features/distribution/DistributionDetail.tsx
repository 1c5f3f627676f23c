/*
 * Shows one order line in full from the `infoDetail` passed with the navigation. It requests
 * nothing itself, so the figures are those of the row it was given. A completed line adds the
 * arrival figures, and the purchase section depends on the role of the signed-in user. The module
 * also registers the screen's parameters with the host, which is where
 * `ScreenProps<'DistributionDetail'>` gets the type of `params`.
 */
import type { ScreenProps } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { unitPrice, yuan } from '../../core/format/decimals';
import { words } from '../../core/format/words';
import { useStore } from '../../core/session/useStore';
import { Field } from '../../ui/Field';
import { NavBar } from '../../ui/headers/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { completed, type DistributionOrderItem } from './api';
import { orderedQuantity } from './quantities';

declare module '@zv/host' {
  interface ScreenParams {
    DistributionDetail: { infoDetail: DistributionOrderItem; roleId?: number | string };
  }
}

/** One line of a direct sale: the merchant, its order, and for buyers what the goods were bought for. */
export const DistributionDetail = observer(function DistributionDetail({
  history,
  params,
}: ScreenProps<'DistributionDetail'>) {
  // The role is read from the session store while drawing, so `observer` can draw the screen again
  // when it changes.
  const { userInfo } = useStore('userInfo');
  const line = params.infoDetail;
  // Until completion the fields for the arrived quantity, the purchase line and the arrived amount
  // are left out altogether, not shown blank.
  const isCompleted = line.orderStatus === completed;
  // React draws nothing for `false`, so before completion the purchase heading reads just 采购详情,
  // without a number behind it.
  return (
    <View style={blocks.page}>
      <NavBar navTitle="直销订单" onLeftPress={() => history.goBack()} />
      <ScrollView>
        <View style={[blocks.block, styles.section]}>
          <Field label="商户电话:">{line.receiverPhone}</Field>
          <Field label="商户地址:">{line.receiverAddress}</Field>
        </View>
        <View style={[blocks.block, styles.section]}>
          <Text style={[blocks.title, blocks.ruleBelow, styles.heading]}>
            商户下单详情/{line.orderId}(商城单号)
          </Text>
          <Text style={blocks.title}>
            {line.skuId} {line.skuName}
          </Text>
          <Text style={blocks.title}>
            {line.companyId} {line.companyName}
          </Text>
          <Field label="下单量:">{orderedQuantity(line)}</Field>
          {isCompleted && (
            <Field label="到货量:">
              {line.distributeWeight} {line.skuPriceUnit}
            </Field>
          )}
          <Field label="配送时间:">{line.deliveryDateStr}</Field>
        </View>
        {userInfo.roleId === 1 && (
          <View style={[blocks.block, styles.section]}>
            <Text style={[blocks.title, blocks.ruleBelow, styles.heading]}>
              采购详情 {isCompleted && words`${line.poId}(采购单号)`}
            </Text>
            {isCompleted && (
              <Field isLong label="采购单行ID:">
                {line.poiId}
              </Field>
            )}
            <Field isLong label="采购单价:">
              {unitPrice(line.purchaseWeightPrice)} 元/ {line.skuPriceUnit}
            </Field>
            <Field isLong label="下单总额:">
              {yuan(line.totalPrice)}元
            </Field>
            {isCompleted && (
              <Field isLong label="实际到货金额:">
                {yuan(line.arriveAmount)} 元
              </Field>
            )}
          </View>
        )}
      </ScrollView>
    </View>
  );
});

/**
 * `gap` spaces only the children that are drawn, so a field left out before completion leaves no
 * double space.
 */
const styles = StyleSheet.create({
  section: { gap: 8, paddingVertical: 14 },
  heading: { paddingBottom: 10, fontWeight: '600' },
});
