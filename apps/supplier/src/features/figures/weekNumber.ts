import type dayjs from 'dayjs';

/** The first week of a year ends before its first Monday, or on the 7th when the year begins on a Sunday. */
export function weekNumber(date: dayjs.Dayjs): number {
  const newYear = date.startOf('year');
  const weekday = newYear.day();
  const secondWeek = newYear.add(weekday === 0 ? 7 : 8 - weekday, 'day');
  // With summer time a day can have 23 hours. Rounding still counts it as one.
  const days = Math.round((date.hour(12).valueOf() - secondWeek.hour(12).valueOf()) / 86_400_000);
  return days < 0 ? 1 : Math.floor(days / 7) + 2;
}
