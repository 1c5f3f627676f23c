/*
 * Draws the total and the answer buttons under a bill, in one of three forms. A pending bill gets
 * both buttons, a disputed one only the confirm button, and for others the footer is absent. It
 * sends nothing itself, and presses go straight to the callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BarButton, BottomBar } from '../../ui/BottomBar';
import { blocks } from '../../ui/theme/blocks';
import { colors } from '../../ui/theme/colors';
import type { SupplierBill } from './api';
import { disputedStatus, isAnswerable } from './billStatus';

interface Props {
  item: SupplierBill;
  status: number;
  supplierType: number;
  /**
   * One flag for both buttons, so an answer under way marks the other as busy too.
   */
  busy: boolean;
  onConfirm: () => void;
  onDispute: () => void;
}

/** The bill's total, and the buttons for the answers that it still accepts. */
export function BillDetailFooter({ item, status, supplierType, busy, onConfirm, onDispute }: Props) {
  const isPending = isAnswerable(status, supplierType);
  // Any supplier may settle a dispute.
  if (!isPending && status !== disputedStatus) return null;
  // From here on a bill that isn't pending is a disputed one, so isPending alone picks the label,
  // the amount's colour and the dispute button.
  return (
    <BottomBar>
      <View style={styles.total}>
        <Text style={blocks.text} numberOfLines={1} adjustsFontSizeToFit>
          {isPending ? '账单金额：' : '账单金额: '}
          <Text style={[styles.amount, !isPending && styles.disputed]}>{item.billAmountStr}</Text>
        </Text>
      </View>
      {isPending && <BarButton title="有异议" colour={colors.$Cor0A} busy={busy} onPress={onDispute} />}
      <BarButton title="确认" busy={busy} onPress={onConfirm} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  total: { flex: 1, justifyContent: 'center', paddingHorizontal: 15 },
  amount: { fontWeight: '600' },
  disputed: { color: colors.$Cor64 },
});
