/*
 * Draws one month as a wrapping grid of cells and reports the selection that a tap would lead to.
 * It keeps no selection of its own: `selectedDate` is made into a list, each day's flags are
 * worked out from that list, and a tap passes list and day to the rule for the current type. The
 * result goes to `onChange`, and nothing changes on screen until the owner passes it back. Blank
 * cells hold the places of days outside the month, so that the columns stay under their week
 * names.
 */
import { type ReactNode, useMemo } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CalendarWeekHeader } from '../CalendarWeekHeader/CalendarWeekHeader';
import { type CalendarDay, columnOf, inOrder, isOutside, isSameDay, monthCells } from '../calendar/month';
import { useWeekDays } from '../foundation/hooks';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { calendarPanelStyles } from './styles';

/** Callers use the misspelt 'mutiple'. */
export type CalendarSelectionType = 'single' | 'mutiple' | 'range';
/**
 * 'single' reports a lone date, the other types an array, even for one day.
 */
export type CalendarSelection = Date | Date[];

export interface DayFlags {
  /**
   * In a range only its two ends are selected; the days between them just have `inRange`.
   */
  selected: boolean;
  disabled: boolean;
  /**
   * Includes both ends, but stays false until the range has two.
   */
  inRange: boolean;
}

export interface CalendarPanelProps {
  /** Any date in the month to show. By default the current month. */
  currentMonth?: Date;
  /**
   * A lone date and an array both work for each type. 'single' looks only at the first of an
   * array.
   */
  selectedDate?: CalendarSelection;
  type?: CalendarSelectionType;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  showWeekHeader?: boolean;
  minDate?: Date;
  maxDate?: Date;
  inRangeColor?: string;
  /** Draws a day in place of its number and today's mark. */
  renderDate?: (date: Date, flags: DayFlags) => ReactNode;
  /** Gets the selection after a tap, which is shown once the caller passes it back as `selectedDate`. */
  onChange?: (selection: CalendarSelection) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** The selection after a tap on a day, for each type. */
const selections: Record<CalendarSelectionType, (selected: Date[], day: Date) => CalendarSelection> = {
  single: (_, day) => day,
  // Exactly one chosen day is completed to a range, in date order whichever was tapped first. With
  // none or two, the tap begins a new range.
  range: (selected, day) => (selected.length === 1 ? inOrder([selected[0], day]) : [day]),
  // A tap on a chosen day removes it, any other is added at the end, so the array follows the taps
  // and not the calendar. With the 3rd and 9th chosen, the 9th leaves [3rd] and then the 7th gives
  // [3rd, 7th].
  mutiple: (selected, day) => {
    const at = selected.findIndex(one => isSameDay(one, day));
    return at < 0 ? [...selected, day] : selected.filter((_, other) => other !== at);
  },
};

/** One month in which a day, several days or a range are chosen. The owner keeps the selection. */
export function CalendarPanel(props: CalendarPanelProps) {
  const { currentMonth, selectedDate, type = 'single', firstDayOfWeek = 0, showWeekHeader = true } = props;
  const { minDate, maxDate, inRangeColor = '#DCF5E7', renderDate, onChange } = props;
  const styles = useStyleNew(calendarPanelStyles, props.styles);
  const { calendar_panel_item_height: height } = useThemeNew();
  const weekDays = useWeekDays(firstDayOfWeek);
  // Dates are compared by identity here, so a caller that makes a new `currentMonth` on each
  // render has the cells built again each time.
  const cells = useMemo(() => monthCells(currentMonth ?? new Date(), weekDays), [currentMonth, weekDays]);
  const today = new Date();

  const dates = selectedDate ? [selectedDate].flat() : [];
  const selection = type === 'single' ? dates.slice(0, 1) : dates;
  // Null unless there are exactly two days, and sorted, so the owner may pass them in either
  // order.
  const range = type === 'range' && selection.length === 2 ? inOrder(selection) : null;

  // The tap looks up its rule before using it, so a `type` outside the three leaves taps without
  // effect instead of throwing.
  const drawDay = ({ value: day, label }: CalendarDay, at: number) => {
    const disabled = isOutside(day, minDate, maxDate);
    const selected = selection.some(one => isSameDay(one, day));
    const isStart = range !== null && isSameDay(range[0], day);
    const isEnd = range !== null && isSameDay(range[1], day);
    // The ends are matched by calendar day because `<` compares times: a start at 15:00 is later
    // than the midnight of its own day and would fall out of the range.
    const inRange = isStart || isEnd || (range !== null && range[0] < day && day < range[1]);
    // From 0 to 6, counted from the first day of the week. With weeks from Sunday, a Saturday
    // inside a range has column 6 and gets only the left half.
    const column = columnOf(day, weekDays);
    // The band runs from the middle of the first day to the middle of the last, and ends with each row.
    const bands = { left: column > 0 && !isStart, right: column < 6 && !isEnd };
    // The halves come before the day's square in the cell, so the square is painted over them.
    const band = (side: 'left' | 'right') =>
      inRange && bands[side] ? (
        <View
          style={{
            position: 'absolute',
            top: 0,
            [side]: 0,
            width: '50%',
            height,
            backgroundColor: inRangeColor,
          }}
        />
      ) : null;
    return (
      <View key={at} style={styles.itemWrapper}>
        {band('left')}
        {band('right')}
        <Pressable
          testID={`itemInnerWrapper${at}`}
          accessibilityRole="button"
          accessibilityState={{ selected }}
          disabled={disabled}
          onPress={() => selections[type] && onChange?.(selections[type](selection, day))}
          style={[
            styles.itemInnerWrapper,
            inRange && { backgroundColor: inRangeColor },
            selected && styles.itemInnerWrapperActive,
          ]}
        >
          {renderDate ? (
            renderDate(day, { selected, disabled, inRange })
          ) : (
            <>
              <Text
                style={[
                  styles.itemLabel,
                  selected && styles.itemLabelActive,
                  disabled && styles.itemLabelDisabled,
                ]}
              >
                {label}
              </Text>
              {isSameDay(day, today) ? (
                <Text style={[styles.dateItemDes, selected && styles.dateItemDesActive]}>今天</Text>
              ) : null}
            </>
          )}
        </Pressable>
      </View>
    );
  };

  // `at` counts blank cells too, so keys and test IDs give the place in the grid and not the date.
  return (
    <View style={[styles.wrapper, props.style]}>
      {showWeekHeader ? <CalendarWeekHeader firstDayOfWeek={firstDayOfWeek} /> : null}
      <View style={styles.panelWrapper}>
        {cells.map((day, at) =>
          day ? (
            drawDay(day, at)
          ) : (
            <View key={at} style={styles.itemWrapper}>
              <View testID={`itemInnerWrapper${at}`} style={styles.itemInnerWrapper} />
            </View>
          ),
        )}
      </View>
    </View>
  );
}
