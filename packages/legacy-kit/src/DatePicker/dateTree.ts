import type { Dayjs } from 'dayjs';

/** The numbers from `start` on, `count` of them. */
export const arrayAutoInc = (start: number, count: number): number[] =>
  Array.from({ length: Math.max(0, count) }, (_, index) => start + index);

const units = ['年', '月', '日', '时', '分'];

const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();

/** Year, month, day, hour and minute, as they are in the levels of the tree. */
const fieldsOf = (moment: Dayjs) => [
  moment.year(),
  moment.month() + 1,
  moment.date(),
  moment.hour(),
  moment.minute(),
];

export class DateItem {
  readonly value: number;
  readonly label: string;
  readonly #build: () => DateItem[];
  #children?: DateItem[];

  constructor(value: number, unit: string, build: () => DateItem[]) {
    this.value = value;
    this.label = `${value}${unit}`;
    this.#build = build;
  }

  /** Built when a wheel first needs it, since a few years have millions of minutes. */
  get children(): DateItem[] {
    this.#children ??= this.#build();
    return this.#children;
  }
}

/**
 * The choices from `min` to `max`: years, their months, and so on. With `afterFirstHour` the first day
 * starts with the hour after `min`.
 */
export function dateTree(min: Dayjs, max: Dayjs, afterFirstHour = false): DateItem[] {
  const lowest = fieldsOf(min);
  const highest = fieldsOf(max);

  const itemsUnder = (path: number[]): DateItem[] => {
    const level = path.length;
    if (level === units.length) return [];
    const [year, month] = path;
    const bounds = [
      [lowest[0], highest[0]],
      [1, 12],
      [1, daysIn(year, month)],
      [0, 23],
      [0, 59],
    ];
    let [first, last] = bounds[level];
    if (path.every((value, i) => value === lowest[i])) {
      first = lowest[level] + (afterFirstHour && level === 3 ? 1 : 0);
    }
    if (path.every((value, i) => value === highest[i])) last = highest[level];
    return arrayAutoInc(first, last - first + 1).map(
      value => new DateItem(value, units[level], () => itemsUnder([...path, value])),
    );
  };
  return itemsUnder([]);
}

/** The hours of a day and its minutes, `step` apart. */
export const timeColumns = (step: number) => [
  arrayAutoInc(0, 24).map(value => ({ value, label: `${value}时` })),
  arrayAutoInc(0, Math.ceil(60 / step)).map(index => ({ value: index * step, label: `${index * step}分` })),
];
