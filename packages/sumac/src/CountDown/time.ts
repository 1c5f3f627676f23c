import { padZero } from '../foundation/kitUtils';

export interface TimeData {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** Splits milliseconds into days, hours, minutes and seconds. A negative time counts as zero. */
export function parseTimeData(time: number): TimeData {
  const left = Math.max(time || 0, 0);
  return {
    days: Math.floor(left / day),
    hours: Math.floor((left % day) / hour),
    minutes: Math.floor((left % hour) / minute),
    seconds: Math.floor((left % minute) / second),
  };
}

/** Writes a time in a pattern of "DD", "HH", "mm" and "ss", each number between two "$" marks. */
export function parseFormat(format: string, { days, hours, minutes, seconds }: TimeData): string {
  const units = [
    { unit: 'DD', amount: days, next: 24 },
    { unit: 'HH', amount: hours, next: 60 },
    { unit: 'mm', amount: minutes, next: 60 },
    { unit: 'ss', amount: seconds, next: 0 },
  ];
  let text = format;
  // The time of a unit that the pattern lacks is added to the next smaller unit.
  let carried = 0;
  for (const { unit, amount, next } of units) {
    const whole = amount + carried;
    const found = text.includes(unit);
    if (found) text = text.replace(unit, () => `$${padZero(whole)}$`);
    carried = found ? 0 : whole * next;
  }
  return text;
}
