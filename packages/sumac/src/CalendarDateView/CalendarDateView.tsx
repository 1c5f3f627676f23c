import { memo, type ReactNode, useMemo } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type CalendarDay, columnOf, inOrder, isOutside, isSameDay, monthCells } from '../calendar/month';
import { useWeekDays } from '../foundation/hooks';
import { type StyleOverrides, useStyle, useTheme } from '../foundation/styles';
import { calendarDateViewStyles, weekHeaderStyles } from './styles';

export interface CalendarDateViewProps {
  /** The selection to show: a date, or a range's dates. */
  value?: Date | Date[];
  type?: 'one' | 'range';
  /** Any date in the month to draw. By default the current month. */
  month?: Date;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  minDate?: Date;
  maxDate?: Date;
  /** Gets the selection after a tap, which is shown once the caller passes it back as `value`. */
  onChange: (value: Date | Date[]) => void;
  renderDate?: (date: Date) => ReactNode;
  /** An element replaces the week header, false hides it. */
  header?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  headerStyles?: StyleOverrides;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

interface WeekHeaderProps {
  firstDayOfWeek: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

function WeekHeader({ firstDayOfWeek, style, styles: overrides }: WeekHeaderProps) {
  const styles = useStyle(weekHeaderStyles, overrides);
  return (
    <View style={[styles.headerStyle, style]}>
      {useWeekDays(firstDayOfWeek).map(({ label, value }) => (
        <View key={value} style={styles.headerItem}>
          <Text style={styles.headerItemLabel}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/** The selection after a tap on a day of a range. Null when the value is no range. */
function nextRange(range: Date[], day: Date): Date[] | null {
  if (range.length > 2) return null;
  return range.length === 1 ? inOrder([range[0], day]) : [day];
}

function MonthGrid(props: CalendarDateViewProps) {
  const { value, type = 'one', month, firstDayOfWeek = 0, minDate, maxDate, onChange, header = true } = props;
  const styles = useStyle(calendarDateViewStyles, props.styles);
  const { $primary_color_1 } = useTheme();
  const weekDays = useWeekDays(firstDayOfWeek);
  const cells = useMemo(() => monthCells(month ?? new Date(), weekDays), [month, weekDays]);
  const today = new Date();
  const range = type === 'range' && Array.isArray(value) ? value : [];
  const selection = type === 'range' ? range : [value ?? []].flat().slice(0, 1);

  const press = (day: Date) => {
    const next = type === 'range' ? nextRange(range, day) : day;
    if (next) onChange(next);
  };

  const drawDay = ({ value: day, label }: CalendarDay, at: number) => {
    const selected = selection.some(one => isSameDay(one, day));
    const inside = range.length === 2 && range[0] < day && day < range[1];
    const disabled = isOutside(day, minDate, maxDate);
    const column = columnOf(day, weekDays);
    const rowEnd = column === 0 || column === 6;
    // The half of the band behind the square, on the side of the row's other days.
    const halfBand = {
      position: 'absolute',
      top: 0,
      [column === 0 ? 'right' : 'left']: 0,
      width: '50%',
      height: 44,
      backgroundColor: $primary_color_1,
    } as const;
    return (
      <View key={at} style={[styles.dateItemWrapper, inside && !rowEnd && styles.dateItemRange]}>
        {inside && rowEnd ? <View style={halfBand} /> : null}
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ selected }}
          disabled={disabled}
          onPress={() => press(day)}
          style={[
            styles.dateItemInnerWrapper,
            inside && rowEnd && styles.dateItemRange,
            selected && styles.dateItemActive,
            disabled && styles.dateItemDisabled,
          ]}
        >
          {props.renderDate?.(day) || (
            <>
              <Text
                style={[
                  styles.dateItemLabel,
                  selected && styles.dateItemLabelActive,
                  disabled && styles.dateItemLabelDisabled,
                ]}
              >
                {label}
              </Text>
              {isSameDay(day, today) ? (
                <Text
                  style={[
                    styles.dateItemDes,
                    selected && styles.dateItemDesActive,
                    disabled && styles.dateItemDesDisabled,
                  ]}
                >
                  今天
                </Text>
              ) : null}
            </>
          )}
        </Pressable>
      </View>
    );
  };

  return (
    <View style={[props.style, styles.wrapper]}>
      {header === true ? (
        <WeekHeader firstDayOfWeek={firstDayOfWeek} style={props.headerStyle} styles={props.headerStyles} />
      ) : (
        header
      )}
      <View style={styles.dateWrapper}>
        {cells.map((day, at) => (day ? drawDay(day, at) : <View key={at} style={styles.dateItemWrapper} />))}
      </View>
    </View>
  );
}

// Properties that the last render didn't have are not compared.
const Grid = memo(MonthGrid, (last, next) =>
  (Object.keys(last) as (keyof CalendarDateViewProps)[]).every(name => Object.is(last[name], next[name])),
);

/** One month as a grid of days with today, the selection and the days that can't be chosen. */
export function CalendarDateView(props: CalendarDateViewProps) {
  return <Grid {...props} />;
}
