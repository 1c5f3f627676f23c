/*
 * Draws one weekly receipt as a card: its kinds of goods, city, amount and creation time, and the
 * payment facts while it is open. The card keeps no state of its own. The parent says whether it
 * is open, and the fold button only calls back to the parent, which then renders the card again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { yuan } from '../../../core/format/decimals';
import { words } from '../../../core/format/words';
import { type Fact, Facts } from '../../../ui/Facts';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import type { WeeklyChargeReceipt } from './api';
import { FoldButton } from './FoldButton';

interface Props {
  item: WeeklyChargeReceipt;
  isOpen: boolean;
  onToggle: () => void;
}

/**
 * Only a status of exactly 0 gives the dashes. A missing status is treated like a paid one, so its
 * amount and time go through the formatters.
 */
const factsOf = ({ gatherTypeStr, receivedAmount, status, statusStr, uT }: WeeklyChargeReceipt): Fact[] => [
  ['支付方式：', gatherTypeStr],
  ['已收金额：', status === 0 ? '￥--' : `￥${yuan(receivedAmount)}`],
  ['单据状态：', statusStr],
  ['付款时间：', status === 0 ? '--' : timeOfSeconds(uT)],
];

/** A weekly receipt. The open card shows how much of it is paid. */
export const WeeklyReceiptCard = ({ item, isOpen, onToggle }: Props) => (
  <SectionCard
    title={words`服务单ID：${item.id}`}
    state={`${item.class1Name ?? ''}/${item.class2Name ?? ''}`}
  >
    <View style={styles.row}>
      <Text style={[blocks.text, styles.city]}>{item.cityName}</Text>
      <Text style={styles.amount}>￥{item.amount}</Text>
    </View>
    <Facts facts={[['生成时间：', timeOfSeconds(item.cT)]]} />
    {isOpen && <Facts facts={factsOf(item)} />}
    <FoldButton isOpen={isOpen} openText="展开" onPress={onToggle} />
  </SectionCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  city: { flex: 1 },
  amount: { ...blocks.title, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
