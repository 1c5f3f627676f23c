/** Milliseconds since 1970; ten digits are seconds. */
export type Moment = number | string;

/** What is shown and reported, in whole units. */
export interface TimeRecord {
  d: number;
  h: number;
  m: number;
  s: number;
  ms: number;
}

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

const inMilliseconds = (moment: Moment) => Number(moment) * (/^\d{10}$/.test(String(moment)) ? second : 1);

/** Milliseconds until `time`, negative after it. Undefined without a `time`, and before `start`. */
export function timeLeft(now: number, time?: Moment | null, start?: Moment | null): number | undefined {
  if (!time || (start && now < inMilliseconds(start))) return undefined;
  const left = inMilliseconds(time) - now;
  return Number.isNaN(left) ? undefined : left;
}

/** Splits the time left into units. Without `showDays`, the days are counted in the hours. */
export function timeRecord(left = 0, showDays = false): TimeRecord {
  const rest = Math.max(left, 0);
  const days = Math.floor(rest / day);
  return {
    d: days,
    h: Math.floor((rest % day) / hour) + (showDays ? 0 : 24 * days),
    m: Math.floor((rest % hour) / minute),
    s: Math.floor((rest % minute) / second),
    ms: Math.floor(rest % second),
  };
}
