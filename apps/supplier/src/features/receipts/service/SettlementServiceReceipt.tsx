/*
 * Shows one month's weekly receipts as a paged list of folding cards, with a header button that
 * picks the month. The chosen month and today's date give a period, which goes to the server with
 * each page number, and the answer fills the list. A change of that answer also closes the cards,
 * and the ids still open decide which cards show their payment facts.
 */
import type { ScreenProps } from '@zv/host';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { pullForMore, usePages } from '../../../ui/lists/usePages';
import { MonthButton } from '../../../ui/MonthButton';
import { blocks } from '../../../ui/theme/blocks';
import { useToday } from '../../../ui/useToday';
import { whiteHeader } from '../whiteHeader';
import { fetchWeeklyReceipts, type WeeklyChargeReceipt } from './api';
import { useAggregationNotice } from './useAggregationNotice';
import { firstServiceMonth } from './useServiceMonth';
import { WeeklyReceiptCard } from './WeeklyReceiptCard';

type Id = WeeklyChargeReceipt['id'];

/** The first and the last day of a month. The current month ends today. */
export function periodOf(day: string | Date, today = new Date()): [startTime: string, endTime: string] {
  const last = dayjs(day).endOf('month');
  // With today at 2026-12-23, a day in December ends at 2026-12-23, but one in February ends at
  // 2026-02-28. The month must have begun: a later one would get an end before its start.
  const end = dayjs(today).isBefore(last) ? dayjs(today) : last;
  return [dayjs(day).format('YYYY-MM-01'), end.format('YYYY-MM-DD')];
}

/** The ids of the open cards. New rows are closed. */
function useOpenCards(rows: unknown) {
  const [open, setOpen] = useState<readonly Id[]>([]);
  // `rows` is compared by identity, so a new object closes the cards even if it holds equal rows.
  useEffect(() => setOpen([]), [rows]);
  const toggle = (id: Id) =>
    setOpen(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));
  return { open, toggle };
}

/** 结算服务单: a month's service receipts as they are settled, by city, week and kind of goods. */
export function SettlementServiceReceipt({ history }: ScreenProps) {
  /** A new object for each choice, so that choosing the same month again reloads it. */
  const [selected, setSelected] = useState<{ date?: string }>({});
  const today = useToday();
  // Before the first choice there is no date, and the period is that of the current month up to
  // today.
  const period = periodOf(selected.date ?? today.now, today.now);
  // The list depends on `selected` and `today`, not on `period`: `periodOf` returns a new array at
  // each render, which would never compare equal to the last one.
  const { list, answer } = usePages(page => fetchWeeklyReceipts(period, page), [selected, today], {
    endsShort: true,
    onFailure: 'clear',
  });
  const { open, toggle } = useOpenCards(answer);
  useAggregationNotice();

  return (
    <View style={blocks.page}>
      <ZVHeader
        title="结算服务单"
        style={whiteHeader}
        onPressLeft={() => history.goBack()}
        right={
          <MonthButton
            isIcon
            min={firstServiceMonth}
            value={selected.date}
            onChange={month => setSelected({ date: `${month}-01` })}
          />
        }
      />
      <Text style={styles.period}>{period.join(' - ')}</Text>
      <RefreshList
        {...list}
        {...pullForMore}
        keyExtractor={({ id }) => String(id)}
        extraData={open}
        item={item => (
          <WeeklyReceiptCard item={item} isOpen={open.includes(item.id)} onToggle={() => toggle(item.id)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  period: {
    paddingHorizontal: 15,
    paddingVertical: 12,
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: '#515254',
    backgroundColor: '#FFFFFF',
  },
});
