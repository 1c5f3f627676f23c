/*
 * Shows one order line as a card and offers the steps that are possible now. `orderStatus` gives
 * the stage, and during delivery `status` and `source` narrow the choice further. The cell sends
 * no request: a button passes the row and the number of its action to `btnClick`, and a press on
 * the card passes the row to `goToDetail`.
 */
import { Modal } from '@zv/legacy-kit';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '../ui/Button';
import { color } from '../ui/theme/color';
import { type DistributionOrderItem, DistributionOrderStatus, inDelivery, toShip } from './api';
import { orderedQuantity } from './quantities';

/** What the buttons of a row ask for. */
export const actions = { ship: 1, confirmArrival: 2, cancelCode: 3, checkCode: 4 } as const;
/**
 * Comes out as 1 | 2 | 3 | 4 and follows `actions` when one is added. Without `as const` above it
 * would be just `number`.
 */
export type ActionKind = (typeof actions)[keyof typeof actions];

interface Props {
  row: DistributionOrderItem;
  /**
   * For `cancelCode` this comes only after the user confirms a dialog; the other actions call it
   * straight away.
   */
  btnClick: (line: DistributionOrderItem, kind: ActionKind) => void;
  goToDetail: (line: DistributionOrderItem) => void;
}

/** Lines from here are delivered without confirming the arrival. */
const sourceWithoutArrival = 22;

const Field = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** One line of a direct sale with the next steps that its state allows. */
export function DistributionCell({ row, btnClick, goToDetail }: Props) {
  const { orderStatus, status } = row;
  // Undefined for a state that the table doesn't have; the card then shows no label and falls back
  // to the theme colour.
  const shown = DistributionOrderStatus[orderStatus];
  const onTheRoad = orderStatus === inDelivery;
  // In this stage an empty `status` means that the arrival can still be confirmed, while '1' and
  // '2' offer the two steps for a code. With another value the line has no button.
  const waitsForCode = onTheRoad && (status === '1' || status === '2');
  const button = (title: string, onPress: () => void) => (
    <Button title={title} style={styles.buttonText} containerStyle={styles.button} onPress={onPress} />
  );
  // Only the confirming choice has a handler, so backing out leaves the code as it is.
  const askToCancel = () =>
    Modal.alert('确定取消验证码？', undefined, [
      { text: '取消' },
      { text: '确定', onPress: () => btnClick(row, actions.cancelCode) },
    ]);

  // In delivery with an empty `status`, a line from source 22 shows no button, and one from source
  // 21 shows 到货. With `status` '2' both show the two code buttons, whatever the source. The
  // contract id is compared as a number, so null, an empty text and 0 all leave out the 锁货 tag.
  // The arrived quantity is left out only for an empty text; a weight of 0 is shown.
  return (
    <Pressable style={styles.card} onPress={() => goToDetail(row)}>
      <View style={styles.head}>
        <Text style={styles.goods}>
          {row.orderId} {row.skuName}
        </Text>
        <Text style={[styles.status, { color: shown?.color ?? color.theme }]}>{shown?.label}</Text>
      </View>
      <View style={styles.merchant}>
        <Text style={styles.merchantName}>{row.companyName}</Text>
        {Number(row.mallContractId) > 0 && <Text style={styles.tag}>锁货</Text>}
      </View>
      <View style={styles.body}>
        <View style={styles.fields}>
          <Field label="下单量:" value={orderedQuantity(row, ' ')} />
          {row.distributeWeight !== '' && (
            <Field label="到货量:" value={`${row.distributeWeight} ${row.skuPriceUnit}`} />
          )}
          <Field label="配送时间:" value={row.deliveryDateStr} />
        </View>
        <View style={styles.buttons}>
          {orderStatus === toShip && button('出库', () => btnClick(row, actions.ship))}
          {onTheRoad &&
            status === '' &&
            row.source !== sourceWithoutArrival &&
            button('到货', () => btnClick(row, actions.confirmArrival))}
          {waitsForCode && button('取消验证码', askToCancel)}
          {waitsForCode && button('校验验证码', () => btnClick(row, actions.checkCode))}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `merchantName` may shrink, so a long name wraps and leaves room for the tag. The tag needs
 * `overflow` because iOS doesn't round a text's background without it.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 15, backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  goods: { flex: 1, fontSize: 15, lineHeight: 21, color: '#333333' },
  status: { fontSize: 14 },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 12 },
  merchantName: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: '#333333' },
  tag: {
    overflow: 'hidden',
    borderRadius: 2,
    paddingHorizontal: 5,
    backgroundColor: color.statusTColorRed,
    color: '#FFFFFF',
    fontSize: 11,
    lineHeight: 17,
  },
  body: { flexDirection: 'row', alignItems: 'flex-end', paddingTop: 6, paddingBottom: 14 },
  fields: { flex: 1, gap: 4 },
  field: { flexDirection: 'row' },
  label: { width: 70, fontSize: 14, lineHeight: 20, color: '#999999' },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: '#333333' },
  buttons: { gap: 8, marginLeft: 12 },
  button: {
    minWidth: 88,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: color.theme,
  },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
