/*
 * Draws one order line as a pressable card and reports taps upward; it sends no request and keeps
 * no state. The row's `orderStatus`, `status` and `source` decide which buttons appear. The
 * buttons pass the row and a number from `actions` to `btnClick`, while the rest of the card
 * passes the row to `goToDetail`. Cancelling a code asks the user first, here in the cell, so
 * `btnClick` hears of it only after the confirmation.
 */
import { Modal } from '@zv/legacy-kit';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { Field } from '../../ui/Field';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { type DistributionOrderItem, DistributionOrderStatus, inDelivery, toShip } from './api';
import { orderedQuantity } from './quantities';

/** The steps that the buttons of a row begin. */
export const actions = { ship: 1, confirmArrival: 2, cancelCode: 3, checkCode: 4 } as const;
/**
 * The union 1 | 2 | 3 | 4, derived from the values of `actions`, so a step added there is accepted
 * here without a second edit.
 */
export type ActionKind = (typeof actions)[keyof typeof actions];

interface Props {
  row: DistributionOrderItem;
  /**
   * `line` is the row as it was received, nulls included. The defaults filled in below serve only
   * the drawing.
   */
  btnClick: (line: DistributionOrderItem, kind: ActionKind) => void;
  goToDetail: (line: DistributionOrderItem) => void;
}

/** Lines from this source are delivered without confirming the arrival. */
const sourceWithoutArrival = 22;

/** One line of a direct sale with the next steps that its state allows. */
export function DistributionCell({ row, btnClick, goToDetail }: Props) {
  const { orderStatus, source } = row;
  // Servers also send null for a code or a quantity that isn't there yet.
  const status = row.status ?? '';
  // Only null and undefined become empty text. An arrived quantity of 0 is known and must be
  // shown, and `||` would hide it.
  const distributeWeight = row.distributeWeight ?? '';
  // A state without an entry gives undefined. The label then stays empty and the colour falls back
  // to the theme's.
  const shown = DistributionOrderStatus[orderStatus];
  const onTheRoad = orderStatus === inDelivery;
  // The code's status counts only in delivery: a line in state 21 with status '1' still offers
  // just 出库. An empty status leads to 到货 instead, so that button never stands beside the two for
  // the code.
  const waitsForCode = onTheRoad && (status === '1' || status === '2');
  // The first button has no `onPress`, so choosing it passes nothing on.
  const askToCancel = () =>
    Modal.alert('确定取消验证码？', undefined, [
      { text: '取消' },
      { text: '确定', onPress: () => btnClick(row, actions.cancelCode) },
    ]);

  return (
    <Pressable
      // An iPhone's screen reader can't reach buttons inside a button. It opens the details from the head.
      accessible={false}
      style={({ pressed }) => [blocks.block, pressed && blocks.pressed]}
      onPress={() => goToDetail(row)}
    >
      <View
        accessible
        accessibilityRole="link"
        importantForAccessibility="no"
        style={[styles.head, blocks.ruleBelow]}
      >
        <Text style={[blocks.title, styles.goods]}>{words`${row.orderId} ${row.skuName}`}</Text>
        <Text style={[blocks.text, { color: shown?.color ?? color.theme }]}>{shown?.label}</Text>
      </View>
      <View style={styles.merchant}>
        <Text style={[blocks.title, styles.merchantName]}>{row.companyName}</Text>
        {Number(row.mallContractId) > 0 && <Text style={blocks.tag}>锁货</Text>}
      </View>
      <View style={styles.body}>
        <View style={styles.fields}>
          <Field label="下单量:">{orderedQuantity(row, ' ')}</Field>
          {distributeWeight !== '' && (
            <Field label="到货量:">{words`${distributeWeight} ${row.skuPriceUnit}`}</Field>
          )}
          <Field label="配送时间:">{row.deliveryDateStr}</Field>
        </View>
        <View style={styles.buttons}>
          {orderStatus === toShip && (
            <ActionButton title="出库" style={styles.short} onPress={() => btnClick(row, actions.ship)} />
          )}
          {onTheRoad && status === '' && source !== sourceWithoutArrival && (
            <ActionButton
              title="到货"
              style={styles.short}
              onPress={() => btnClick(row, actions.confirmArrival)}
            />
          )}
          {waitsForCode && (
            <>
              <ActionButton title="取消验证码" onPress={askToCancel} />
              <ActionButton title="校验验证码" onPress={() => btnClick(row, actions.checkCode)} />
            </>
          )}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `flex: 1` lets long goods names and fields wrap while the state and the buttons keep their
 * width. `merchantName` only shrinks, so the tag follows directly behind a short name.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  goods: { flex: 1 },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 12 },
  merchantName: { flexShrink: 1 },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingTop: 6, paddingBottom: 14 },
  fields: { flex: 1, gap: 4 },
  buttons: { gap: 8 },
  // The delivery time beside it stays on one line.
  short: { minWidth: 80 },
});
