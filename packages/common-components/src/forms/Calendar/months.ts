import { addMonths, type Day, type Month, monthOf, monthsBetween, toDay } from '@zv/legacy-kit/days';

export interface MonthRange {
  minDate?: Day;
  maxDate?: Day;
  /** Months before and after this one, as far as they have days to choose. */
  pastScrollRange?: number;
  futureScrollRange?: number;
}

/** Texts of months sort like the months themselves. */
const inOrder = (one: Month, other: Month) => [one, other].sort() as [Month, Month];

/** The months of a calendar, in order. */
export function monthsIn(range: MonthRange): Month[] {
  const { minDate = '', maxDate = '9999', pastScrollRange = 48, futureScrollRange = 48 } = range;
  const now = monthOf(toDay(new Date()));
  const [last] = inOrder(monthOf(maxDate), addMonths(now, futureScrollRange));
  const [latest] = inOrder(now, last);
  const [, first] = inOrder(monthOf(minDate), addMonths(latest, -pastScrollRange));
  const count = Math.max(0, monthsBetween(first, last) + 1);
  return Array.from({ length: count }, (_, at) => addMonths(first, at));
}
