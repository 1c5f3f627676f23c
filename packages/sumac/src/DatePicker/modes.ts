/*
 * Translates between dates and the numbers in a picker's columns, and builds the rows those
 * columns offer. `modes` lists the units of each mode from largest to smallest, and that order
 * ties a position in a `Values` array to its unit in both directions. `treeOf` makes the rows
 * between two dates, while `partsOf` and `toDate` convert what is chosen.
 */
import dayjs, { type UnitType } from 'dayjs';
import { getDays } from '../foundation/kitUtils';
import type { PickerItem, Values } from '../Picker/choice';

const signs = { year: '年', month: '月', date: '日', hour: '时', minute: '分', second: '秒' };
type Unit = keyof typeof signs;

/** The columns of each mode. */
export const modes = {
  year: ['year'],
  month: ['year', 'month'],
  date: ['year', 'month', 'date'],
  datehour: ['year', 'month', 'date', 'hour'],
  datetime: ['year', 'month', 'date', 'hour', 'minute'],
  time: ['hour', 'minute'],
  timesecond: ['hour', 'minute', 'second'],
} satisfies Record<string, Unit[]>;

export type DatePickerMode = keyof typeof modes;

/** Months are counted from 1 in the columns, from 0 in dates. */
const shift = (unit: Unit) => (unit === 'month' ? 1 : 0);

/**
 * In mode `date`, 5 March 2024 gives [2024, 3, 5]: dayjs answers 2 for March and `shift` adds 1.
 */
export const partsOf = (date: Date, mode: DatePickerMode): Values =>
  modes[mode].map(unit => dayjs(date).get(unit as UnitType) + shift(unit));

/** Sets the chosen parts on the current time. A day that the month lacks becomes its last day. */
export function toDate(values: Values, mode: DatePickerMode): Date {
  const units: Unit[] = modes[mode];
  // Numbers meet their units by position after non-numbers are dropped, so they must fill the
  // columns from the first without a gap. Units that the mode lacks keep the current time: on the
  // 31st, [2024, 4] in mode `month` gives 30 April 2024.
  return values
    .filter(value => typeof value === 'number')
    .slice(0, units.length)
    .reduce((date, value, at) => date.set(units[at] as UnitType, value - shift(units[at]!)), dayjs())
    .toDate();
}

const columnOf = (unit: Unit, from: number, to: number, childrenOf?: (value: number) => PickerItem[]) => {
  const items: PickerItem[] = [];
  for (let value = from; value <= to; value += 1) {
    const item: PickerItem = { label: `${value}${signs[unit]}`, value };
    // Seconds are leaves without `children`. Other units get a list, which is empty when the mode
    // has no smaller column.
    if (unit !== 'second') item.children = childrenOf?.(value) ?? [];
    items.push(item);
  }
  return items;
};

/** The rows of a mode as a tree. Every day shares one list of hours, and every hour one of minutes. */
export function treeOf(mode: DatePickerMode, min: Date, max: Date): PickerItem[] {
  const units: Unit[] = modes[mode];
  const has = (unit: Unit) => units.includes(unit);
  // The smallest unit comes first, because `columnOf` calls `childrenOf` at once and needs the
  // finished list.
  const seconds = has('second') ? columnOf('second', 0, 59) : [];
  const minutes = has('minute') ? columnOf('minute', 0, 59, () => seconds) : [];
  const hours = has('hour') ? columnOf('hour', 0, 23, () => minutes) : [];
  if (!has('year')) return hours;

  const daysOf = (year: number, month: number) => {
    // With a `min` of 15 March 2024, the days of March 2024 start at 15 and those of April at 1.
    const starts = year === min.getFullYear() && month === min.getMonth() + 1;
    const ends = year === max.getFullYear() && month === max.getMonth() + 1;
    return columnOf(
      'date',
      starts ? min.getDate() : 1,
      ends ? max.getDate() : getDays(year, month),
      () => hours,
    );
  };
  const monthsOf = (year: number) =>
    columnOf(
      'month',
      year === min.getFullYear() ? min.getMonth() + 1 : 1,
      year === max.getFullYear() ? max.getMonth() + 1 : 12,
      month => (has('date') ? daysOf(year, month) : []),
    );
  return columnOf('year', min.getFullYear(), max.getFullYear(), year => (has('month') ? monthsOf(year) : []));
}
