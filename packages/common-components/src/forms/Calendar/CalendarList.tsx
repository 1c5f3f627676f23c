import { type Day, type DayInput, readDay, toDay } from '@zv/legacy-kit/days';
import { useMemo } from 'react';
import { useGivenState } from '../../common/useGivenState';
import { calendarUtils } from './calendarUtils';
import { MonthList, type MonthListProps, type PressedDay } from './MonthList';
import { defaultSingleDayStyles, getMarkedDates, type RangeStyles } from './markedDays';

/** No day, or the two ends of a range; these are the same for a single day. */
export type Days = readonly Day[];

export interface CalendarListProps
  extends Omit<MonthListProps, 'markedDates' | 'minDate' | 'maxDate' | 'onDayPress'>,
    RangeStyles {
  /** Another list replaces the user's choice. */
  days?: Days | null;
  chooseType?: 'day' | 'range';
  /**
   * "custom" gives the ends and the middle of a range different looks. Otherwise all chosen days look alike.
   */
  markingType?: 'custom' | (string & {});
  minDate?: DayInput;
  /** Today by default. */
  maxDate?: DayInput;
  onDayPress?: (press: { curDay: PressedDay; curRange: Day[] }) => void;
}

const none: Days = [];
const allAlike = {
  startDaysStyles: defaultSingleDayStyles,
  middleDaysStyles: defaultSingleDayStyles,
  endDaysStyles: defaultSingleDayStyles,
};

/** The choice after another press. */
function choose(days: Days, pressed: Day, chooseType: CalendarListProps['chooseType']): Day[] {
  if (chooseType === 'day') return [pressed];
  const isBegun = days.length === 2 && days[0] === days[1];
  return isBegun ? calendarUtils.getSortDays([days[0]!, pressed]) : [pressed, pressed];
}

/** Chooses one day or a range of days in a list of months. */
export function CalendarList(props: CalendarListProps) {
  const { days: given, chooseType = 'range', onDayPress, ...rest } = props;
  const { markingType = 'custom', ...others } = rest;
  const { startDaysStyles, endDaysStyles, middleDaysStyles, singleDayStyles, ...list } = others;
  const [days, setDays] = useGivenState(given, () => given ?? none);
  const today = toDay(new Date());
  const [minDate, maxDate] = [readDay(list.minDate), readDay(list.maxDate) ?? today];
  const markedDates = useMemo(
    () =>
      getMarkedDates({
        days,
        ...(markingType === 'custom'
          ? { startDaysStyles, endDaysStyles, middleDaysStyles, singleDayStyles }
          : allAlike),
      }),
    [days, markingType, startDaysStyles, endDaysStyles, middleDaysStyles, singleDayStyles],
  );
  return (
    <MonthList
      {...list}
      minDate={minDate}
      maxDate={maxDate}
      pastScrollRange={list.pastScrollRange ?? calendarUtils.getBetweenMonths(minDate, today)}
      futureScrollRange={list.futureScrollRange ?? calendarUtils.getBetweenMonths(maxDate, today)}
      markedDates={markedDates}
      onDayPress={curDay => {
        const curRange = choose(days, curDay.dateString, chooseType);
        setDays(curRange);
        onDayPress?.({ curDay, curRange });
      }}
    />
  );
}
