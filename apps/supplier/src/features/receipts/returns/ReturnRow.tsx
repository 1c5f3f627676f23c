/*
 * Draws one return as a card that opens its details when tapped. The status decides two parts: a
 * shipped return also shows its actual weight and amount, and one that awaits the supplier gets a
 * foot with a countdown and a button to answer. The row keeps no state; both kinds of tap hand the
 * item back to the list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { numberOf, times } from '../../../core/format/decimals';
import { ActionButton } from '../../../ui/ActionButton';
import { Arrow } from '../../../ui/Arrow';
import { CountdownText } from '../../../ui/CountdownText';
import { SectionCard } from '../../../ui/SectionCard';
import { StatusTag } from '../../../ui/StatusTag';
import { ReceiptLine } from '../ReceiptLine';
import { Text2, Text3 } from '../receiptTexts';
import type { ReturnInfo } from './api';
import { awaitsSupplier, ReturnStatusTag, shipped } from './returnStatus';

interface Props {
  item: ReturnInfo;
  onOpen: (item: ReturnInfo) => void;
  onConfirm: (item: ReturnInfo) => void;
}

const secondsOfDay = 86_400;
/**
 * `uT` is in seconds and `Date.now()` in milliseconds, hence the division. With `uT` 1,700,000,000
 * and a clock at 1,700,080,000 there are 6,400 seconds left. The result is negative once the day
 * has passed, and it depends on the device's clock.
 */
const secondsLeft = ({ uT }: ReturnInfo) => uT + secondsOfDay - Math.floor(Date.now() / 1000);

/** A return in its list: what goes back, and until when the supplier can answer. */
export function ReturnRow({ item, onOpen, onConfirm }: Props) {
  const { returnNo, status, uT, expectWeight, realWeight, price } = item;
  const { label, bgColor } = ReturnStatusTag(status);
  // The texts are built before this decides whether to show them, so the formatting also runs for
  // returns that have no `realWeight` yet.
  const actual = (text: ReactNode) => (status === shipped ? text : undefined);
  // False in other states; the card then gets undefined as its foot.
  const answer = status === awaitsSupplier && (
    <>
      <View style={styles.countdown}>
        {/* The key restarts the countdown for another return and for a new deadline. */}
        <CountdownText key={`${returnNo} ${uT}`} time={secondsLeft(item)} isUrgent />
        <Text2>后自动确认</Text2>
      </View>
      <ActionButton title="去确认" look="outlined" onPress={() => onConfirm(item)} />
    </>
  );
  return (
    <SectionCard
      title={<Text3>退货单ID：{returnNo}</Text3>}
      state={
        <>
          <StatusTag colour={bgColor} isFilled>
            {label}
          </StatusTag>
          <Arrow size={8} color="#BBBBBB" />
        </>
      }
      onPress={() => onOpen(item)}
      foot={answer || undefined}
    >
      <ReceiptLine hasName right={item.curWareName}>
        退货时间：{timeOfSeconds(item.cT)}
      </ReceiptLine>
      <ReceiptLine right={actual(`实际退货数量：${numberOf(realWeight)}`)}>
        退货数量：{expectWeight}
      </ReceiptLine>
      <ReceiptLine right={actual(`实际退货金额：￥${times(realWeight, price)}`)}>
        退货金额：￥{times(expectWeight, price)}
      </ReceiptLine>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  countdown: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
