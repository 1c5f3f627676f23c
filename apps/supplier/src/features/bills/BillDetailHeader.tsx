/*
 * Shows a bill's amount, status and main facts above its lines. The status comes in as its own
 * prop and isn't read from the item, so the label follows the tab from which the bill was opened.
 * The main amount is printed as it arrives, while the three partial totals go through money first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { Facts } from '../../ui/Facts';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { money } from './amounts';
import type { SupplierBill } from './api';
import { billStatusLabels } from './billStatus';

export function BillDetailHeader({ item, status }: { item: SupplierBill; status: number }) {
  // A status without an entry gives undefined, and the label is then left out with its brackets.
  const state = billStatusLabels[status];
  return (
    <View style={[blocks.block, styles.block]}>
      <View style={[styles.sum, blocks.ruleBelow]}>
        <Text style={blocks.text}>{words`${item.billTypeStr}ID${item.id}`}</Text>
        <Text style={styles.amount}>{item.billAmountStr}</Text>
        {state && <Text style={[blocks.text, { color: state.colour }]}>{`[${state.label}]`}</Text>}
      </View>
      <Facts
        isApart
        facts={[
          ['订单总额', money(item.amountStr)],
          ['返利总额', money(item.rebateAmountStr)],
          ['营销费总额', money(item.marketingAmountStr)],
          ['账单日期', item.billDateStr],
          ['业务日期', item.bizOccurDateStr],
          ['账单备注', <Text style={styles.memo}>{item.supplierMemo}</Text>],
        ]}
      />
    </View>
  );
}

/**
 * `block` follows blocks.block in the style array, so its zero top margin wins over the shared
 * one.
 */
const styles = StyleSheet.create({
  block: { marginTop: 0, gap: 10, paddingBottom: 14 },
  sum: { alignItems: 'center', gap: 4, paddingVertical: 16, marginBottom: 4 },
  amount: { fontSize: 30, lineHeight: 38, fontWeight: '600', color: color.fontColor },
  memo: { color: color.statusTColorRed },
});
