/*
 * Draws a month as rows of seven days and works out for each day what its cell has to show and
 * whether it can be pressed. Days of the neighbouring months fill up the first and last row. The
 * finished rows go through `monthRender` if there is one.
 */
import dayjs from 'dayjs';
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { CalendarDay } from './CalendarDay';
import { type Day, type Month, monthOf, weeksOf } from './days';
import type { CalendarProps, DayCellProps } from './types';

interface MonthGridProps {
  month: Month;
  /** The chosen days. A range has no end until the user has chosen a second day. */
  start?: Day;
  end?: Day;
  earliest?: Day;
  latest?: Day;
  wholeWeek: boolean;
  monthRender: CalendarProps['monthRender'];
  dayRender: CalendarProps['dayRender'];
  /** Must be the same function at each render, so that unchanged months aren't drawn again. */
  onChoose: (day: Day) => void;
  week: StyleProp<ViewStyle>;
  day: StyleProp<ViewStyle>;
}

/** The weeks of one month. */
export const MonthGrid = memo(function MonthGrid({
  month,
  start,
  end,
  earliest,
  latest,
  wholeWeek,
  monthRender,
  dayRender,
  onChoose,
  week,
  day: cell,
}: MonthGridProps) {
  // Both bounds are themselves allowed, and a missing one leaves its side open.
  const within = (day: Day) => (!earliest || day >= earliest) && (!latest || day <= latest);
  // False for a half-chosen range and for a range of one day, as neither has days in between.
  const isRange = Boolean(start && end && start !== end);

  const drawDay = (day: Day, choosable: boolean): ReactNode => {
    const dateDay = dayjs(day).toDate();
    const isValid = monthOf(day) === month;
    // A first day without a second is checked but is not yet a start, so the default cell draws no
    // band from it.
    const state: DayCellProps = {
      date: day,
      dateDay,
      isValid,
      isChecked: day === start || day === end,
      isInRange: isRange && day > start! && day < end!,
      isStart: Boolean(end) && day === start,
      isEnd: day === end,
    };
    // A `dayRender` that returns null or undefined gets the default cell, so it can change single
    // days.
    const content = dayRender?.(state) ?? <CalendarDay {...state} range outside={!within(day)} />;
    // A filler day takes no presses; it can be chosen in its own month's grid.
    if (!isValid) {
      return (
        <View key={day} style={cell}>
          {content}
        </View>
      );
    }
    return (
      <Pressable
        key={day}
        accessibilityRole="button"
        accessibilityLabel={dayjs(day).format('YYYY年M月D日')}
        accessibilityState={{ selected: state.isChecked || state.isInRange, disabled: !choosable }}
        disabled={!choosable}
        onPress={() => onChoose(day)}
        style={cell}
      >
        {content}
      </Pressable>
    );
  };

  // For a whole week one day within the bounds makes all seven choosable. If the bound is
  // 2024-05-28, then 31 May can be pressed, although the default cell still greys it.
  const grid = weeksOf(month).map(days => (
    <View key={days[0]} style={week}>
      {days.map(day => drawDay(day, wholeWeek ? days.some(within) : within(day)))}
    </View>
  ));
  return monthRender ? monthRender(month, grid) : grid;
});
