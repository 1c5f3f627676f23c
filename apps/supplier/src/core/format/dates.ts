import dayjs from 'dayjs';

/** The day that lies `offset` days after the base date (now when absent or empty), as YYYY-MM-DD. */
export const GetDateStr = (offset = 0, base?: Date | number | string): string =>
  dayjs(base || undefined)
    .add(offset, 'day')
    .format('YYYY-MM-DD');

/** 2026-12-20 as 2026/12/20; empty if the server sent no date. */
export const slashed = (date?: string | null): string => date?.replaceAll('-', '/') ?? '';

type Seconds = number | string | null;
const secondsAs = (pattern: string) => (seconds?: Seconds) =>
  Number(seconds) ? dayjs.unix(Number(seconds)).format(pattern) : '';

/** Unix seconds as local "YYYY-MM-DD HH:mm:ss"; empty without a value. */
export const timeOfSeconds = secondsAs('YYYY-MM-DD HH:mm:ss');
/** The same as "YYYY-MM-DD". */
export const dayOfSeconds = secondsAs('YYYY-MM-DD');

/** Days of a month counted from 1; 0 is the December before. */
export const getDaysInOneMonth = (year: number | string, month: number | string): number =>
  new Date(Number.parseInt(String(year), 10), Number.parseInt(String(month), 10), 0).getDate();

/**
 * A date by a pattern of y, M, d, h (0 to 23), m, s, q (quarter) and S (milliseconds). Only the first run
 * of each letter counts; a run of two or more gives two digits.
 */
export function formatDate(date: Date | number | string, pattern = 'yyyy-MM-dd'): string {
  const moment = typeof date === 'string' ? dayjs(date).toDate() : new Date(date);
  const fields: [RegExp, number][] = [
    [/M+/, moment.getMonth() + 1],
    [/d+/, moment.getDate()],
    [/h+/, moment.getHours()],
    [/m+/, moment.getMinutes()],
    [/s+/, moment.getSeconds()],
    [/q+/, Math.floor(moment.getMonth() / 3) + 1],
    [/S+/, moment.getMilliseconds()],
  ];
  const year = String(moment.getFullYear());
  const withYear = pattern.replace(/y+/, run => year.slice(-run.length));
  return fields.reduce(
    (text, [run, value]) =>
      text.replace(run, letters =>
        letters.length === 1 ? String(value) : String(value).padStart(2, '0').slice(-2),
      ),
    withYear,
  );
}
