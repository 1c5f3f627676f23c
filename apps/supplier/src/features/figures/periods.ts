import dayjs from 'dayjs';

/** 1 day, 2 week, 3 month. The figures of each add up to its key day. */
export type Period = 1 | 2 | 3;

export const periodTitles = ['日累计', '周累计', '月累计'];

const dayText = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');
const yesterdayOf = () => dayjs().subtract(1, 'day');

export const yesterday = () => dayText(yesterdayOf());

/** What the calendars offer: the last ninety days, without today. */
export const offeredDays = (): [first: string, last: string] => [
  dayText(dayjs().subtract(90, 'day')),
  yesterday(),
];

/** The week of a day, from Sunday to Saturday. The current week ends yesterday. */
export function weekOf(key: string): [first: string, last: string] {
  const day = dayjs(key);
  const sunday = day.subtract(day.day(), 'day');
  const saturday = sunday.add(6, 'day');
  return [dayText(sunday), saturday.isBefore(yesterdayOf(), 'day') ? dayText(saturday) : yesterday()];
}

/** The key by which the server finds a period's figures. */
export const keyOf = (period: Period, key: string) => (period === 2 ? weekOf(key)[1] : key);
