import { GetDateStr, getDaysInOneMonth } from '../../core/format/dates';

/** How a range was chosen; empty when the user has tapped its days. */
export type RangeType = 'week' | 'month' | 'halfYear' | '';
export type Days = [startingDay: string, endingDay: string];

/** Most calls take the range under these names. */
export const createdBetween = ([gteCtStr, lteCtStr]: Days) => ({ gteCtStr, lteCtStr });

export const lastWeek = (): Days => [GetDateStr(-6), GetDateStr()];

interface QuickRange {
  type: RangeType;
  label: string;
  /** How many days before today it begins. */
  length: (today: Date) => number;
}

export const quickRanges: QuickRange[] = [
  { type: 'week', label: '近一周', length: () => 6 },
  {
    type: 'month',
    label: '近一月',
    // As long as last month: `getMonth` counts from 0, `getDaysInOneMonth` from 1.
    length: today => getDaysInOneMonth(today.getFullYear(), today.getMonth()),
  },
  { type: 'halfYear', label: '近半年', length: () => 183 },
];

export const daysOf = ({ length }: QuickRange): Days => [GetDateStr(-length(new Date())), GetDateStr()];

/** A tap on a day begins a range, or ends the range that began on the day `begun`. */
export function tapDay(day: string, begun?: string): { begun?: string; range?: Days } {
  if (!begun || day === begun) return { begun: day };
  return { range: [begun, day].sort() as Days };
}
