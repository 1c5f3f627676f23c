/*
 * Draws one changed price as a card: goods, prices before and after, the difference, and a stamp
 * for its state. While the supplier's answer is awaited, the foot shows the time left. The button
 * opens the detail page with the whole record, and that page reports a decision back through the
 * `priceDecided` event, whose name is kept here for both sides.
 */
import { appTheme } from '@zv/app-theme';
import type { History } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { tracking } from '../../../core/usage/tracking';
import { ActionButton } from '../../../ui/ActionButton';
import { DeadlineText } from '../../../ui/DeadlineText';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import type { PriceAdjustInfo } from './api';
import { PriceAdjustStamp } from './PriceAdjustStamp';

/**
 * The record's `status` while the supplier may still answer. The card shows the deadline by it,
 * and the detail page its buttons.
 */
export const waitsForSupplier = 1;
/** The event that shows a decided price in its list at once. If the reload fails, it can't be decided again. */
export const priceDecided = 'priceDecided';

/**
 * `isMain` is applied after the normal style and so overrides its colour.
 */
const Price = ({ value, label, isMain }: { value?: string; label: string; isMain?: boolean }) => (
  <View style={styles.price}>
    <Text style={[styles.value, isMain && styles.main]} numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/** A changed price in its list, with the time that is left to answer it. */
export function PriceAdjustItem({ item, history }: { item: PriceAdjustInfo; history: History }) {
  // The record itself is the parameter. The detail page draws from it without a request of its
  // own, so it shows what the list knew at the tap.
  function open() {
    tracking.click('n.4071.8463.0');
    history.push('ReceiptDetailPriceAdjust', item);
  }
  // The left part of the foot stays even without a deadline. Its `flex: 1` keeps 查看详情 at the right
  // edge in every state.
  return (
    <SectionCard
      foot={
        <>
          <View style={styles.left}>
            {item.status === waitsForSupplier && (
              <DeadlineText
                deadline={item.confirmDeadline}
                colour={appTheme.$global_important}
                style={blocks.grey}
              >
                后自动确认
              </DeadlineText>
            )}
          </View>
          <ActionButton title="查看详情" onPress={open} />
        </>
      }
    >
      <View style={styles.goods}>
        <Text style={[blocks.title, styles.name]}>{item.skuName}</Text>
        <Text style={styles.secondary}>{item.warehouseName}</Text>
        <Text style={styles.secondary}>调整原因：{item.reason}</Text>
      </View>
      <View style={styles.prices}>
        <Price value={item.lastPriceStr} label="调整前单价" />
        <Price value={item.priceStr} label="调整后单价" />
        <Price value={item.diffPriceStr} label="单价下调/元" isMain />
      </View>
      <PriceAdjustStamp status={item.status} />
    </SectionCard>
  );
}

/**
 * The stamp is 50 wide and stands at the right edge, so a padding of 58 leaves a gap of 8 between
 * it and the text.
 */
const styles = StyleSheet.create({
  left: { flex: 1 },
  // Leaves room for the stamp.
  goods: { gap: 2, minHeight: 50, paddingRight: 58 },
  name: { fontWeight: '600' },
  secondary: { fontSize: 14, lineHeight: 20, color: appTheme.$color_text_secondary },
  prices: { flexDirection: 'row', paddingVertical: 10, backgroundColor: appTheme.$group_table },
  price: { flex: 1, alignItems: 'center', gap: 2 },
  value: {
    fontSize: 20,
    lineHeight: 26,
    fontVariant: ['tabular-nums'],
    color: appTheme.$color_text_base,
  },
  main: { color: appTheme.$global_important_1 },
  label: { fontSize: 12, lineHeight: 17, color: '#757575' },
});
