import { Text, View } from 'react-native';
import { type StyleFactory, useThemedStyles } from '../theme';
import { toDay } from './days';
import type { DayCellProps } from './types';

interface CalendarDayProps extends Omit<DayCellProps, 'isInRange'> {
  isInRange?: boolean;
  /** Joins the days of a range by a band. */
  range?: boolean;
  /** An orange corner. */
  marked?: boolean;
  /** A day that cannot be chosen. */
  outside?: boolean;
}

const half = { position: 'absolute', top: 0, bottom: 0, width: '50%' } as const;

const dayStyles = (tokens => ({
  date: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flex: 1, height: 30 },
  left: { ...half, left: 0 },
  right: { ...half, right: 0 },
  dateContent: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  dateText: { fontSize: 13, color: tokens.$color_text_base },
  today: { backgroundColor: '#E5F3FF' },
  todayText: { color: tokens.$global_base },
  checked: { backgroundColor: tokens.$global_base },
  checkedText: { color: tokens.$color_reverse },
  invalidText: { color: '#AEAFB1' },
  inRange: { backgroundColor: '#E5F3FF' },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderTopWidth: 13,
    borderTopColor: '#FF8C40',
    borderLeftWidth: 13,
    borderLeftColor: 'transparent',
  },
})) satisfies StyleFactory<string>;

/** One day: a number in a circle, or "今天", on the band of a chosen range. */
export function CalendarDay({
  dateDay,
  isChecked,
  isInRange = true,
  isValid,
  isStart,
  isEnd,
  range = false,
  marked = false,
  outside = false,
}: CalendarDayProps) {
  const parts = useThemedStyles(dayStyles);
  if (!isValid) return <View style={parts.date} />;
  const isToday = toDay(dateDay) === toDay(new Date());
  // The band ends in the middle of both end days; a range of one day has none.
  const joinsLeft = range && (isInRange || (isEnd && !isStart));
  const joinsRight = range && (isInRange || (isStart && !isEnd));
  return (
    <View style={[parts.date, isInRange && parts.inRange]}>
      <View style={[parts.left, joinsLeft && parts.inRange]} />
      <View style={[parts.right, joinsRight && parts.inRange]} />
      <View style={[parts.dateContent, isToday && parts.today, isChecked && parts.checked]}>
        <Text
          style={[
            parts.dateText,
            isToday && parts.todayText,
            isChecked && parts.checkedText,
            outside && parts.invalidText,
          ]}
        >
          {isToday ? '今天' : dateDay.getDate()}
        </Text>
      </View>
      {marked && <View testID="calendar-mark" style={parts.tag} />}
    </View>
  );
}
