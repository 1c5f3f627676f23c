import { appTheme } from '@zv/app-theme';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { CalendarPopup } from '../../ui/calendar/CalendarPopup';
import { MonthButton } from '../../ui/MonthButton';
import { offeredDays, type Period, weekOf } from './periods';

interface Props {
  period: Period;
  /** A day, or a month as YYYY-MM. */
  dateKey: string;
  color?: string;
  /** Called with a day (for a week its last day), or a month as YYYY-MM. */
  onChoose: (key: string) => void;
  /** The switch between the periods. */
  children: ReactNode;
}

/** The period's date, which opens the calendar, and the switch beside it. */
export function PeriodRow({ period, dateKey, color = appTheme.$global_base, onChoose, children }: Props) {
  const week = weekOf(dateKey);

  function openCalendar() {
    const isWeek = period === 2;
    CalendarPopup.popup({
      value: isWeek ? week : dayjs(dateKey).format('YYYY-MM-DD'),
      range: isWeek,
      ranges: offeredDays(),
      mode: isWeek ? 'wholeWeek' : 'month',
      // The current week ends yesterday.
      onPress: (chosen: string | string[]) =>
        onChoose(typeof chosen === 'string' ? chosen : weekOf(chosen[0]!)[1]),
    });
  }

  const [min, max] = offeredDays();
  return (
    <View style={styles.row}>
      {period === 3 ? (
        <MonthButton value={dateKey} min={min} max={max} tintColor={color} onChange={onChoose} />
      ) : (
        <Pressable accessibilityRole="button" style={styles.date} onPress={openCalendar}>
          <Text style={[styles.text, { color }]}>{period === 2 ? week.join('\n') : dateKey}</Text>
          <Arrow size={7} color={color} direction="bottom" />
        </Pressable>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#E5E5E5',
  },
  date: { flexShrink: 0, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 14, lineHeight: 18, fontVariant: ['tabular-nums'] },
});
