/*
 * Draws one bill as a card: its type, id and date, four amounts, and two answer buttons when the
 * supplier may answer it. The card keeps no state and sends nothing itself; each press hands the
 * whole bill to a callback of its owner. What it offers follows from the tab's status and the
 * supplier's type, because a SupplierBill carries no status of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { FigureRow } from '../../ui/FigureRow';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { colors } from '../../ui/theme/colors';
import type { SupplierBill } from './api';
import { disputedStatus, isAnswerable } from './billStatus';

interface Props {
  item: SupplierBill;
  /** The status of the tab that lists the bill. */
  status: number;
  supplierType: number;
  goToDetail: (bill: SupplierBill) => void;
  confirmBill: (bill: SupplierBill) => void;
  confirmErrorBill: (bill: SupplierBill) => void;
}

export function BillItem(props: Props) {
  const { item, status, supplierType, goToDetail, confirmBill, confirmErrorBill } = props;
  // False unless the status is 1 and the supplier's type is not 1, so a card on another tab has no
  // buttons. The labels add the bill's id, since the titles are the same on each card.
  const steps = isAnswerable(status, supplierType) && (
    <>
      <ActionButton
        title="有异议"
        accessibilityLabel={words`有异议 账单ID ${item.id}`}
        look="outlined"
        onPress={() => confirmErrorBill(item)}
      />
      <ActionButton
        title="确认"
        accessibilityLabel={words`确认 账单ID ${item.id}`}
        onPress={() => confirmBill(item)}
      />
    </>
  );
  // The || also replaces an empty text, not only null: a missing rebate reads 0 and a missing
  // marketing amount 0.00. A rebate text of '0.00' is not empty and stays as it came.
  return (
    <SectionCard
      isRounded
      title={
        <View style={styles.title}>
          <Text style={[blocks.title, styles.type]}>{item.billTypeStr}</Text>
          <Text style={blocks.grey}>ID：{item.id}</Text>
        </View>
      }
      state={item.billDateStr}
      foot={steps}
      onPress={() => goToDetail(item)}
    >
      <FigureRow
        figures={[
          { label: '订单金额', value: item.amountStr },
          { label: '返利金额', value: item.rebateAmountStr || '0' },
          { label: '营销费金额', value: item.marketingAmountStr || '0.00' },
          { label: '账单金额', value: item.billAmountStr, isMain: true },
        ]}
      />
      {status === disputedStatus && item.supplierMemo ? (
        <Text style={[blocks.text, styles.memo]}>账单异议:{item.supplierMemo}</Text>
      ) : null}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  type: { fontWeight: '600' },
  memo: { color: colors.$Cor0A },
});
