import dayjs from 'dayjs';

/** A calendar day as "YYYY-MM-DD": such texts compare like the days themselves. */
export type Day = string;
/** A month as "YYYY-MM". */
export type Month = string;
export type DayInput = string | number | Date | null | undefined;

export const toDay = (date: Date | dayjs.Dayjs): Day => dayjs(date).format('YYYY-MM-DD');

/** Reads a caller's value as a local day. Gives undefined when it is no date. */
export function readDay(given: DayInput): Day | undefined {
  if (given === undefined || given === null || given === '') return undefined;
  const date = dayjs(given);
  return date.isValid() ? toDay(date) : undefined;
}

export const monthOf = (day: Day): Month => day.slice(0, 7);

/** Months from `from` to `to`; negative when `to` comes first. */
export function monthsBetween(from: Month, to: Month): number {
  const [fromYear, fromMonth] = from.split('-').map(Number);
  const [toYear, toMonth] = to.split('-').map(Number);
  return (toYear - fromYear) * 12 + toMonth - fromMonth;
}

export const addMonths = (month: Month, count: number): Month =>
  dayjs(`${month}-01`).add(count, 'month').format('YYYY-MM');

/** All weeks that a month touches, each from Sunday to Saturday. */
export function weeksOf(month: Month): Day[][] {
  const first = dayjs(`${month}-01`);
  const start = first.subtract(first.day(), 'day');
  const weeks = Math.ceil((first.day() + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => toDay(start.add(week * 7 + day, 'day'))),
  );
}

/** The Sunday and the Saturday of a day's week. */
export function weekAround(day: Day): [Day, Day] {
  const date = dayjs(day);
  const sunday = date.subtract(date.day(), 'day');
  return [toDay(sunday), toDay(sunday.add(6, 'day'))];
}
