import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Day, DayInput, Month } from './days';

/** What a day cell is told about its day. */
export interface DayCellProps {
  date: Day;
  dateDay: Date;
  /** The chosen day, or an end of the chosen range. */
  isChecked: boolean;
  /** Between the ends of the chosen range; false for the ends themselves. */
  isInRange: boolean;
  /** False for the places before the first and after the last day of the month. */
  isValid: boolean;
  isStart: boolean;
  isEnd: boolean;
}

interface CalendarStyles {
  [part: string]: StyleProp<ViewStyle | TextStyle> | string;
  /** The colour of the month arrows. */
  arrowColor?: string;
}

export interface CalendarProps {
  /** The chosen day, or in range mode the first and the last day. */
  value?: DayInput | readonly DayInput[];
  /** Lets the user choose a first and a last day. */
  range?: boolean;
  /** The earliest and the latest day that can be chosen. */
  ranges?: readonly DayInput[];
  /** "wholeWeek": the choice is always a week from Sunday to Saturday. */
  mode?: 'month' | 'wholeWeek';
  /** Draws a month. It gets the plain grid of days, which would be drawn otherwise. */
  monthRender?: (month: Month, grid: ReactNode) => ReactNode;
  dayRender?: (cell: DayCellProps) => ReactNode;
  styles?: CalendarStyles;
  /** How the shown month reads, such as "YYYY年MM月". */
  monthFormat?: string;
  /** The chosen day, or the first and the last day of a range or week. */
  onPress?(choice: Day | [Day, Day]): void;
  onMonthChange?: (month: Month) => void;
}
