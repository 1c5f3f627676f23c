/*
 * Draws an invoice as a card that is a single button, with its number, amount and date. The status
 * picks a tilted stamp from `invoiceStamps`, and the parent decides what a press does.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { number_format } from '../../core/format/numbers';
import { Field } from '../../ui/Field';
import { blocks } from '../../ui/theme/blocks';
import type { SupplierInvoice } from './api';
import { invoiceStamps } from './invoiceStatus';

interface Props {
  item: SupplierInvoice;
  onPress: () => void;
}

export function InvoiceItem({ item, onPress }: Props) {
  // Undefined for a status without a stamp. The card then leaves the stamp out and is otherwise
  // unchanged.
  const stamp = invoiceStamps[item.status];
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [blocks.block, styles.card, pressed && blocks.pressed]}
      onPress={onPress}
    >
      {stamp && (
        <Text testID={stamp.name} style={[styles.stamp, { color: stamp.colour, borderColor: stamp.colour }]}>
          {stamp.text}
        </Text>
      )}
      <Text style={[blocks.title, styles.number]}>发票编号: {item.taskCode}</Text>
      <Field isLong label="发票金额：">
        <Text style={blocks.money}>{number_format(item.invoiceMoney, 2)}</Text> 元
      </Field>
      <Field isLong label="生成发票时间: ">
        {item.invoiceDateStr}
      </Field>
    </Pressable>
  );
}

/**
 * The stamp is positioned absolutely, so the text doesn't flow around it. Without the padding on
 * `number`, a long invoice number would run underneath.
 */
const styles = StyleSheet.create({
  card: { gap: 6, paddingVertical: 14 },
  // Leaves room for the stamp.
  number: { paddingRight: 76, fontWeight: '600' },
  stamp: {
    position: 'absolute',
    top: 16,
    right: 15,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1.5,
    borderRadius: 4,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    opacity: 0.85,
    transform: [{ rotate: '-12deg' }],
  },
});
