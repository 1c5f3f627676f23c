import type { WeekDay } from '../foundation/hooks';
import { getDays, padZero } from '../foundation/kitUtils';

export interface CalendarDay {
  /** Local midnight. */
  value: Date;
  /** The day of the month, "1" to "31". */
  label: string;
}

/** The cells of a month's grid, seven to a row: an empty text for each place before the first day. */
export function monthCells(month: Date, weekDays: WeekDay[]): (CalendarDay | '')[] {
  const [year, number] = [month.getFullYear(), month.getMonth()];
  const before = columnOf(new Date(year, number, 1), weekDays);
  const days = Array.from({ length: getDays(year, number + 1) }, (_, at) => ({
    value: new Date(year, number, at + 1),
    label: String(at + 1),
  }));
  return [...Array<''>(before).fill(''), ...days];
}

/** The column of a date in a grid whose week begins with the first of these days. */
export const columnOf = (date: Date, weekDays: WeekDay[]): number =>
  weekDays.findIndex(day => day.value === date.getDay());

export const isSameDay = (one: Date, other: Date): boolean => one.toDateString() === other.toDateString();

/** Compares exact times, so a `minDate` later than midnight disables its own day. */
export const isOutside = (day: Date, minDate?: Date, maxDate?: Date): boolean =>
  (minDate !== undefined && minDate > day) || (maxDate !== undefined && maxDate < day);

export const inOrder = (dates: Date[]): Date[] => [...dates].sort((a, b) => a.getTime() - b.getTime());

/** The date some calendar months later; a day that the month lacks becomes its last one. */
export function addMonths(date: Date, months: number): Date {
  const moved = new Date(date);
  moved.setDate(1);
  moved.setMonth(moved.getMonth() + months);
  moved.setDate(Math.min(date.getDate(), getDays(moved.getFullYear(), moved.getMonth() + 1)));
  return moved;
}

/** One date in each month from one bound to the other. The bounds default to now and half a year later. */
export function monthsBetween(minDate?: Date, maxDate?: Date): Date[] {
  const now = new Date();
  const [first, last] = inOrder([minDate ?? now, maxDate ?? addMonths(now, 6)]);
  const count = (last.getFullYear() - first.getFullYear()) * 12 + last.getMonth() - first.getMonth() + 1;
  return Array.from({ length: count }, (_, at) => addMonths(first, at));
}

export const monthTitle = (month: Date): string =>
  `${month.getFullYear()}年${padZero(month.getMonth() + 1)}月`;
