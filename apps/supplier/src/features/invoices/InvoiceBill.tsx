/*
 * Renders a bill as a block with its id on top and a `Line` for each of its goods. The figures are
 * printed as they arrive, without rounding or calculation. A bill whose `itemList` is missing
 * shows just its id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Field } from '../../ui/Field';
import { blocks } from '../../ui/theme/blocks';
import type { InvoiceBillGroup, InvoiceBillLine } from './api';

/**
 * The amount is a `Text` nested in its label's `Text`, so both run on as one piece of text while
 * the amount keeps its own style.
 */
const Line = ({ line }: { line: InvoiceBillLine }) => (
  <View style={[styles.line, blocks.ruleAbove]}>
    <Text style={blocks.title}>{line.goodsName}</Text>
    <View style={styles.between}>
      <Text style={[blocks.grey, styles.id]}>账单行 ID：{line.fSupplierBillItem}</Text>
      <Text style={blocks.grey}>
        账单金额：<Text style={[blocks.money, styles.bold]}>￥{line.billAmount}</Text>
      </Text>
    </View>
    <View style={styles.columns}>
      <View style={styles.column}>
        <Field label="税率：">{line.tax}%</Field>
        <Field label="总金额：">{line.amount}</Field>
        <Field label="单价：">{line.price}</Field>
      </View>
      <View style={styles.column}>
        <Field label="税额：">{line.taxAmount}</Field>
        <Field label="折扣金额：">{line.discount}</Field>
        <Field label="数量：">{line.weight}</Field>
      </View>
    </View>
  </View>
);

/** One bill of an invoice with all its lines. */
export const InvoiceBill = ({ bill }: { bill: InvoiceBillGroup }) => (
  <View style={blocks.block}>
    <Text style={[blocks.title, styles.band]}>账单ID： {bill.fSupplierBill}</Text>
    {(bill.itemList ?? []).map(line => (
      <Line key={line.id} line={line} />
    ))}
  </View>
);

/**
 * `id` grows to fill its row and so pushes the amount to the right edge. If both don't fit,
 * `flexWrap` moves the amount to a second row. The equal `flex` of the two columns keeps them
 * aligned from line to line.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 12, fontWeight: '600' },
  line: { gap: 6, paddingVertical: 12 },
  between: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  id: { flexGrow: 1 },
  bold: { fontWeight: '600' },
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4 },
});
