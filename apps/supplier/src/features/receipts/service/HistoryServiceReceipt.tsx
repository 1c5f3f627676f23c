/*
 * Shows a month of older service receipts: a header with a month picker, a line with the month's
 * totals, and a card for each day. `useServiceMonth` holds the month, the answer and the open day,
 * and gets its data through `fetchHistoryMonth`. Picking a month passes its first day to the hook;
 * the days it returns go through `figuresOf` to `DayList`.
 */
import type { ScreenProps } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { thousandthsToYuan } from '../../../core/format/decimals';
import { figure } from '../../../core/format/words';
import { useStore } from '../../../core/session/useStore';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { MonthButton } from '../../../ui/MonthButton';
import { ExplanationIcon } from '../../../ui/pictures/lineIcons';
import { blocks } from '../../../ui/theme/blocks';
import { whiteHeader } from '../whiteHeader';
import { fetchHistoryMonth, type HistoryDay } from './api';
import type { DayFigures } from './DayCard';
import { DayList } from './DayList';
import { firstServiceMonth, useServiceMonth } from './useServiceMonth';

/**
 * Weights go through the same conversion as amounts. The order counts: the card fills its grid row
 * by row, so quantities stand on the left and amounts on the right.
 */
const figuresOf = (day: HistoryDay): DayFigures => ({
  totalAmount: thousandthsToYuan(day.totalAmountStr),
  figures: [
    ['报损总数量:', thousandthsToYuan(day.lossWeightStr)],
    ['报损总金额:', thousandthsToYuan(day.lossAmountStr)],
    ['加工总数量:', thousandthsToYuan(day.sortingWeightStr)],
    ['加工总金额:', thousandthsToYuan(day.sortingAmountStr)],
  ],
});

/** 服务单历史数据: the older service receipts of a month, day by day. */
export const HistoryServiceReceipt = observer(function HistoryServiceReceipt({ history }: ScreenProps) {
  // Read while rendering inside `observer`, so the cards follow if the store's city changes.
  const { cityName } = useStore('userInfo').userInfo;
  const service = useServiceMonth(fetchHistoryMonth);
  // `totals` may be missing; the summary then passes that on to `figure` instead of a number.
  // Totals that are there but lack a count are shown as 0.
  const { asked, totals, month, currentUnfoldDate, toggle, changeDateInterval } = service;
  // Just the picker's value, undefined until the user picks a month. The title shows the hook's
  // `month` instead, so it has a text from the start.
  const [selectedDate, setSelectedDate] = useState<string>();

  function chooseMonth(chosen: string) {
    // The picker gives a month but the hook takes a day: '2024-05' becomes '2024-05-01'. The same
    // day goes back to the picker as its value.
    const day = `${chosen}-01`;
    setSelectedDate(day);
    changeDateInterval(day);
  }

  return (
    <View style={blocks.page}>
      <ZVHeader
        title="服务单历史数据"
        style={whiteHeader}
        onPressLeft={() => history.goBack()}
        right={<MonthButton isIcon min={firstServiceMonth} value={selectedDate} onChange={chooseMonth} />}
      />
      <View style={styles.summary}>
        <View style={styles.month}>
          <Text style={blocks.title}>{month}</Text>
          <Text style={[blocks.text, styles.figures]}>
            {figure(totals && (totals.totalCount ?? 0))}单|¥
            {figure(totals && thousandthsToYuan(totals.totalAmount))}
          </Text>
        </View>
        <ExplanationIcon size={14} />
        <Text style={styles.note}>服务单推送时间为T(配送时间)+1</Text>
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
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: '#FFFFFF',
  },
  // On narrow phones the note shrinks, not the month.
  month: { flexGrow: 1, gap: 2 },
  figures: { fontVariant: ['tabular-nums'] },
  note: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: '#757575' },
});
