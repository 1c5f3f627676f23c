/*
 * Renders one statement of the list as a card: city, four sums in yuan, payment day and settlement
 * method. A statement settled by acceptance also gets a coloured status. The card holds no state
 * and reports a tap through onPress.
 */
import { StyleSheet, Text } from 'react-native';
import { centsToYuan } from '../../core/format/decimals';
import { Arrow } from '../../ui/Arrow';
import { Field } from '../../ui/Field';
import { FigureRow } from '../../ui/FigureRow';
import { SectionCard } from '../../ui/SectionCard';
import { acceptStatusColor, isAcceptance } from './acceptance';
import type { AccountStatement } from './api';

interface Props {
  item: AccountStatement;
  onPress: () => void;
}

/**
 * The status block depends on isAcceptance, so other settlement methods don't show a status even
 * if one is filled in. An empty or null remark gets no line. The sums arrive in cents: 1999 is
 * shown as 19.99.
 */
export const StatementItem = ({ item, onPress }: Props) => (
  <SectionCard
    isRounded
    title={item.cityName}
    state={<Arrow size={8} color="#BBBBBB" direction="right" />}
    onPress={onPress}
  >
    <FigureRow
      style={styles.figures}
      figures={[
        { label: '应付', value: centsToYuan(item.requestMoney) },
        { label: '已付', value: centsToYuan(item.money) },
        { label: '核销', value: centsToYuan(item.balanceMoney) },
        { label: '未付', value: centsToYuan(item.unPaidMoney) },
      ]}
    />
    <Field label="付款时间:">{item.payDate}</Field>
    <Field label="结算方式:">{item.settlementMethodName}</Field>
    {isAcceptance(item) && (
      <>
        <Field label="承兑状态:">
          <Text style={{ color: acceptStatusColor(item.acceptStatusName) }}>{item.acceptStatusName}</Text>
        </Field>
        {item.acceptRemark ? <Field label="备注:">{item.acceptRemark}</Field> : null}
      </>
    )}
  </SectionCard>
);

const styles = StyleSheet.create({
  figures: { padding: 10, borderRadius: 4, backgroundColor: '#F5F6F7' },
});
