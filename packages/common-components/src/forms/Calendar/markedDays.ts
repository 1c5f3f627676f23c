/*
 * Turns chosen days into marks for the calendar and tells from these marks what type a day has.
 * `getMarkedDates` sorts the days, merges the default looks with the caller's and sets flags for
 * the ends, which `getDayType` reads back. Days are compared as texts, which works because year,
 * month and day stand in this order with fixed widths.
 */
import { type Day, toDay } from '@zv/legacy-kit/days';
import dayjs from 'dayjs';
import type { TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';
import { calendarUtils } from './calendarUtils';

export interface DayStyles {
  text?: Themed<TextStyle>;
  container?: Themed<ViewStyle>;
}

/**
 * The flags give the place in the range: both for a single day, one for an end, none for a day in
 * the middle.
 */
export interface MarkedDay {
  selected: true;
  startingDay?: boolean;
  endingDay?: boolean;
  customStyles: DayStyles;
}

/** The looks of chosen days, by their place in the range. */
export interface RangeStyles {
  startDaysStyles?: DayStyles;
  endDaysStyles?: DayStyles;
  middleDaysStyles?: DayStyles;
  singleDayStyles?: DayStyles;
}

const corners = (left: number, right: number) => ({
  borderTopLeftRadius: left,
  borderBottomLeftRadius: left,
  borderTopRightRadius: right,
  borderBottomRightRadius: right,
});

/**
 * Only the outer side of an end is rounded, (4, 0) for the start and (0, 4) for the end, so that a
 * range looks like one bar.
 */
const end = (left: number, right: number) => ({
  text: { color: '$text_color_revert' as const },
  container: {
    width: '100%' as const,
    justifyContent: 'center' as const,
    backgroundColor: '$primary_color' as const,
    ...corners(left, right),
  },
});

export const defaultStartDaysStyles = CStyleSheet.create(end(4, 0));
export const defaultEndDaysStyles = CStyleSheet.create(end(0, 4));
export const defaultSingleDayStyles = CStyleSheet.create(end(4, 4));
export const defaultMiddleDaysStyles = CStyleSheet.create({
  text: { color: '$text_color' },
  container: {
    width: '100%',
    justifyContent: 'center',
    backgroundColor: '$primary_color | 0.15',
    borderRadius: 0,
  },
});

/** The days between two others, without these. */
export function getBetweenDays(start: Day, end: Day, customStyles: DayStyles): Record<Day, MarkedDay> {
  // Both ends are left out: 31 March to 2 April gives just 1 April, and neighbouring days give an
  // empty record. All days share one `customStyles` object, so it must not be changed for a single
  // day.
  const between: Record<Day, MarkedDay> = {};
  for (let day = dayjs(start).add(1, 'day'); day.isBefore(end, 'day'); day = day.add(1, 'day')) {
    between[toDay(day)] = { selected: true, customStyles };
  }
  return between;
}

/** What the calendar draws of a choice: a single day, or a range with its ends. */
export function getMarkedDates({
  days,
  ...own
}: RangeStyles & { days: readonly Day[] }): Record<Day, MarkedDay> {
  // `map` makes a new list, so the sorting doesn't reach the caller's. A list with one day uses it
  // for both ends.
  const [first, last = first] = calendarUtils.getSortDays(days.map(day => toDay(dayjs(day))));
  if (!first || !last) return {};
  if (first === last) {
    const customStyles = mergeStyles<DayStyles>(defaultSingleDayStyles, own.singleDayStyles);
    return { [first]: { selected: true, startingDay: true, endingDay: true, customStyles } };
  }
  // The order of these entries matters: start, middle, end. `MonthList` opens at the month of the
  // first key.
  return {
    [first]: {
      selected: true,
      startingDay: true,
      customStyles: mergeStyles<DayStyles>(defaultStartDaysStyles, own.startDaysStyles),
    },
    ...getBetweenDays(first, last, mergeStyles<DayStyles>(defaultMiddleDaysStyles, own.middleDaysStyles)),
    [last]: {
      selected: true,
      endingDay: true,
      customStyles: mergeStyles<DayStyles>(defaultEndDaysStyles, own.endDaysStyles),
    },
  };
}

export type DayType = 'outOfRange' | 'default' | 'mark-single' | 'mark-start' | 'mark-end' | 'mark-middle';

/** The type of a day in a calendar. A day out of range stays so, even if it is marked. */
export function getDayType(
  day: Day,
  marked: Readonly<Record<Day, Pick<MarkedDay, 'startingDay' | 'endingDay'>>>,
  lastDay?: Day,
  firstDay?: Day,
): DayType {
  // The limits themselves are in range, and a missing limit leaves its side open.
  if ((lastDay && day > lastDay) || (firstDay && day < firstDay)) return 'outOfRange';
  const mark = marked[day];
  if (!mark) return 'default';
  if (mark.startingDay) return mark.endingDay ? 'mark-single' : 'mark-start';
  return mark.endingDay ? 'mark-end' : 'mark-middle';
}
