/*
 * Turns one bill line into a card that unfolds into labelled facts. Its open state is held twice:
 * in local state, which redraws the card, and in the Set shared through the list, which outlives
 * the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { words } from '../../core/format/words';
import { Field } from '../../ui/Field';
import { SectionCard } from '../../ui/SectionCard';
import { deduction, money } from './amounts';
import type { SupplierBillItem } from './api';

interface Props {
  item: SupplierBillItem;
  /** The ids of the open lines, kept by the list. */
  openLines: Set<unknown>;
}

type Fact = [label: string, value?: string | number | null];

/**
 * The order here is the order on screen. Ten rows are fixed, and each discount adds one, so two
 * discounts give twelve.
 */
const factsOf = (line: SupplierBillItem): Fact[] => [
  ['账单行ID', line.id],
  ['订单行ID', line.fProcurementItem],
  ['发票状态', line.itemStatusStr],
  ['订单金额', words`￥${line.amountStr}`],
  ['数量', words`${line.weightStr}${line.skuDTO?.priceUnit}`],
  ['单价', words`￥${line.priceStr}`],
  ['返利金额', money(line.rebateAmountStr)],
  [`自动返利(ID${line.rebateId ?? 0})`, deduction(line.rebateAmountStr, line.rebateRateStr)],
  ['营销费金额', money(line.marketingAmountStr)],
  [words`自动营销费(ID${line.marketingId})`, deduction(line.marketingAmountStr, line.marketingRateStr)],
  ...(line.supDiscountDTOList ?? []).map(
    ({ sourceTypeStr, sourceId, amountStr }): Fact => [
      words`${sourceTypeStr}(ID:${sourceId})`,
      words`${amountStr}元`,
    ],
  ),
];

/** One line of a bill. A tap shows how its amount was made up. */
export function BillDetailItem({ item, openLines }: Props) {
  // Read from the Set only when the card mounts; later changes to the Set alone would not show.
  const [isOpen, setOpen] = useState(() => openLines.has(item.id));
  function toggle() {
    if (isOpen) openLines.delete(item.id);
    else openLines.add(item.id);
    // Changing the Set causes no render, so the state must change with it.
    setOpen(!isOpen);
  }
  return (
    <SectionCard
      title={item.skuDTO ? words`${item.skuDTO.id}-${item.skuDTO.name}` : ''}
      isOpen={isOpen}
      onPress={toggle}
    >
      <View style={styles.panel}>
        {factsOf(item).map(([label, value], at) => (
          <Field key={at} isApart label={label} style={styles.fact}>
            {value}
          </Field>
        ))}
      </View>
    </SectionCard>
  );
}

/**
 * Ten rows share 352, about 35 each. At the minimum of 26, thirteen rows take 338 and fit, while
 * fourteen need 364.
 */
const styles = StyleSheet.create({
  // The rows share this height. A line with many deductions makes the panel higher.
  panel: { minHeight: 352 },
  fact: { flexGrow: 1, minHeight: 26, alignItems: 'center' },
});
