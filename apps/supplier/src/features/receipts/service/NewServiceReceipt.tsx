/*
 * Shows one month of service charges as a summary line above a list of days. useServiceMonth holds
 * the month, its totals and the unfolded day; this component passes them on to DayList, and
 * figuresOf turns a day into the texts of its card. The surrounding screen steers the tab through
 * a ref that offers refreshing and changing the dates. Loss figures are in hundredths, so a
 * lossWeight of 1250 stands for 12.5斤, whereas a sortingWeight of 1250 is shown as 1250斤.
 */
import { observer } from 'mobx-react-lite';
import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { centsToYuan } from '../../../core/format/decimals';
import { figure } from '../../../core/format/words';
import { useStore } from '../../../core/session/useStore';
import { tracking } from '../../../core/usage/tracking';
import { Arrow } from '../../../ui/Arrow';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import type { ReceiptTabProps } from '../receiptTab';
import { fetchServiceMonth, type ServiceChargeDay } from './api';
import type { DayFigures } from './DayCard';
import { DayList } from './DayList';
import { useServiceMonth } from './useServiceMonth';

/** The figures for sorting are shown as they come, all others come in hundredths. */
const figuresOf = (day: ServiceChargeDay): DayFigures => ({
  totalAmount: centsToYuan(day.totalAmount),
  figures: [
    ['报损总数量:', `${centsToYuan(day.lossWeight)}斤`],
    ['报损总金额:', `￥${centsToYuan(day.lossAmount)}`],
    ['加工总数量:', `${day.sortingWeight ?? ''}斤`],
    ['加工总金额:', `￥${day.sortingAmount ?? ''}`],
  ],
});

/** 服务单: what the warehouses charged for their services in a month, day by day. */
export const NewServiceReceipt = observer(function NewServiceReceipt(props: ReceiptTabProps) {
  const { ref, history } = props;
  // Read during render, so that observer can follow it and draw the list again when the city
  // changes.
  const { cityName } = useStore('userInfo').userInfo;
  const service = useServiceMonth(fetchServiceMonth);
  const { asked, totals, month, currentUnfoldDate, onRefresh, changeDateInterval } = service;
  // Without a dependency list the handle is renewed after every render, so the caller gets the
  // functions of the latest render and not those of an earlier month.
  useImperativeHandle(ref, () => ({ onRefresh, changeDateInterval }));
  const onPressSettlementData = () => history.push('SettlementServiceReceipt');
  // Wraps the toggle of the hook so that opening and closing a day are both counted as clicks.
  function toggle(feeDay: string) {
    tracking.click('n.3965.8466.0');
    service.toggle(feeDay);
  }

  // While there are no totals, figure receives the missing value itself and not 0, so a month
  // still loading stays distinct from one without charges. Once totals exist, a missing count or
  // amount becomes 0.
  return (
    <View style={blocks.page}>
      <View style={styles.summary}>
        <Text style={styles.month}>
          {month}（{figure(totals && (totals.total ?? 0))}单|¥{figure(totals && (totals.amount ?? 0))}）
        </Text>
        <Pressable accessibilityRole="button" style={styles.link} onPress={onPressSettlementData}>
          <Text style={styles.linkText}>结算服务单</Text>
          <Arrow size={7} color={color.theme} />
        </Pressable>
      </View>
      <DayList
        asked={asked}
        cityName={cityName}
        figuresOf={figuresOf}
        currentUnfoldDate={currentUnfoldDate}
        onToggle={toggle}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  summary: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  month: { flex: 1, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: color.fontColor },
  link: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: 14, color: color.theme },
});
