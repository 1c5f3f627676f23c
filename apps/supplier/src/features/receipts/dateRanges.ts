import { GetDateStr, getDaysInOneMonth } from '../../core/format/dates';

/** How a range was chosen; the empty text for one picked day by day. */
export type RangeType = 'week' | 'month' | 'halfYear' | '';
export type Days = [startingDay: string, endingDay: string];

/** As most receipts are asked for. */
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
    // As many days as the month before this one has. Months count from 0 here and from 1 there.
    length: today => getDaysInOneMonth(today.getFullYear(), today.getMonth()),
  },
  { type: 'halfYear', label: '近半年', length: () => 183 },
];

export const daysOf = ({ length }: QuickRange): Days => [GetDateStr(-length(new Date())), GetDateStr()];

/** What a tap on a day does when `begun` is the day tapped before it, if any: it begins a range or ends one. */
export function tapDay(day: string, begun?: string): { begun?: string; range?: Days } {
  if (!begun || day === begun) return { begun: day };
  return { range: [begun, day].sort() as Days };
}
