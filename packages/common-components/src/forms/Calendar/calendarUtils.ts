import { type Day, type DayInput, monthOf, monthsBetween, readDay } from '@zv/legacy-kit/days';
import dayjs from 'dayjs';
import { changeable } from '../../common/commonUtils';

/** The number of months between two days; undefined while one of them is missing. */
function getBetweenMonths(one: DayInput, other: DayInput): number | undefined {
  const [from, to] = [readDay(one), readDay(other)];
  return from && to ? Math.abs(monthsBetween(monthOf(from), monthOf(to))) : undefined;
}

/** Sorts the given list itself, unless it is frozen: the earliest day first, or the latest. */
function getSortDays(days: Day[] = [], order = 'positive'): Day[] {
  const direction = order === 'positive' ? 1 : -1;
  return changeable(days).sort((one, other) => direction * dayjs(one).diff(other));
}

const getSubDaysCount = (one: DayInput, other: DayInput): number =>
  Math.abs(Math.round(dayjs(one).diff(other, 'day', true)));

export const calendarUtils = { getBetweenMonths, getSortDays, getSubDaysCount };
