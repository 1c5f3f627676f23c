/*
 * Puts the calendar together and owns the shown month, while `useChoice` holds the chosen days.
 * The header and the pager both ask for another month through `showMonth`, and the grids and the
 * week strip both send a pressed day through `onChoose`. Days and months are zero-padded texts
 * here, so bounds are checked by comparing them directly.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { type Day, type Month, monthOf, readDay, toDay } from './days';
import { MonthGrid } from './MonthGrid';
import { MonthHeader } from './MonthHeader';
import { MonthPager } from './MonthPager';
import { calendarStyles } from './styles';
import type { CalendarProps } from './types';
import { type Choice, useChoice } from './useChoice';
import { WeekStrip } from './WeekStrip';

const weekdays = ['日', '一', '二', '三', '四', '五', '六'];
/** The most weeks that a month touches. The calendar always has room for them, so it keeps its height. */
const mostWeeks = 6;

/**
 * A missing bound leaves that side open. With a latest month of "2024-02", "2024-05" becomes
 * "2024-02".
 */
const within = (month: Month, earliest?: Month, latest?: Month) =>
  latest && month > latest ? latest : earliest && month < earliest ? earliest : month;

/**
 * The three texts follow the progress of a choice: nothing yet, a first day without an end, and
 * both days.
 */
function hintOf({ start, end }: Choice, wholeWeek: boolean): string {
  if (!start) return wholeWeek ? '请选择一周' : '请选择开始日期';
  return end ? `${start} 至 ${end}` : '请选择结束日期';
}

/** A calendar for a day, a range of days or a whole week. */
export function CalendarView(props: CalendarProps) {
  const { range = false, ranges = [], mode = 'month', monthRender, dayRender, onMonthChange } = props;
  // `arrowColor` is a plain colour and not a style, so it is taken out before the rest goes to
  // `useThemedStyles`. The memo keeps `overrides` the same object as long as `props.styles` is the
  // same.
  const { arrowColor, overrides } = useMemo(() => {
    const { arrowColor, ...overrides } = props.styles ?? {};
    return { arrowColor, overrides: overrides as StyleOverrides };
  }, [props.styles]);
  const parts = useThemedStyles(calendarStyles, overrides);
  const { choice, choose } = useChoice(props);
  // A bound that is left out or is no date becomes undefined and then doesn't limit anything.
  const [earliest, latest] = ranges.map(readDay);
  const months = { earliest: earliest && monthOf(earliest), latest: latest && monthOf(latest) };

  // Runs at the first render only, so a later change of the value doesn't turn the page. The end
  // comes first: a range from 2024-05-30 to 2024-06-02 opens on June.
  const [month, setMonth] = useState(() =>
    within(monthOf(choice.end ?? choice.start ?? toDay(new Date())), months.earliest, months.latest),
  );
  const showMonth = (next: Month) => {
    setMonth(next);
    onMonthChange?.(next);
  };
  // `onChoose` stays the same function for the memoised grids, and the ref lets it reach the
  // `choose` of the latest render instead of the first one.
  const latestChoose = useRef(choose);
  latestChoose.current = choose;
  const onChoose = useCallback((day: Day) => latestChoose.current(day), []);

  const wholeWeek = mode === 'wholeWeek';
  // Read from the merged style because `styles` may override the row height. With the default of
  // 48 the pager is 6 * 48 = 288 high, also in a month of five weeks.
  const weekHeight = Number(StyleSheet.flatten(parts.week).height);
  return (
    <View style={parts.container}>
      <MonthHeader
        month={month}
        {...months}
        arrowColor={arrowColor}
        format={props.monthFormat}
        onMonthChange={showMonth}
        style={parts.sectionHeader}
        title={parts.sectionTitle}
      />
      {wholeWeek && (
        <WeekStrip
          month={month}
          chosen={choice.start}
          isChoosable={week => (!latest || week[0] <= latest) && (!earliest || week[6] >= earliest)}
          onChoose={onChoose}
          look={highlighted => ({
            container: highlighted ? parts.weekItemContainerHighlighted : parts.weekItemContainer,
            text: highlighted ? parts.weekTextHighlighted : parts.weekText,
          })}
        />
      )}
      <View style={parts.weekday}>
        {weekdays.map(name => (
          <Text key={name} style={parts.weekdayText}>
            {name}
          </Text>
        ))}
      </View>
      <MonthPager month={month} height={mostWeeks * weekHeight} {...months} onMonthChange={showMonth}>
        {shown => (
          <MonthGrid
            month={shown}
            start={choice.start}
            end={choice.end}
            earliest={earliest}
            latest={latest}
            wholeWeek={wholeWeek}
            monthRender={monthRender}
            dayRender={dayRender}
            onChoose={onChoose}
            week={parts.week}
            day={parts.day}
          />
        )}
      </MonthPager>
      {(range || wholeWeek) && <Text style={parts.hint}>{hintOf(choice, wholeWeek)}</Text>}
    </View>
  );
}
