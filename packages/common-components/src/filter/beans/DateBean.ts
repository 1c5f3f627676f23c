import dayjs from 'dayjs';
import { entriesOf, isEmpty, transArrayToStringArray } from '../../common/commonUtils';
import { calendarUtils } from '../../forms/Calendar/calendarUtils';
import { CategoryBean } from './CategoryBean';
import type { BeanProps, DateCategory, ServerParams } from './types';

/** A day, or the two ends of a range. */
export class DateBean extends CategoryBean<DateCategory, string[]> {
  constructor({ data, active }: BeanProps<DateCategory, string[]>) {
    const none = { data: { type: 'date', dates: [], label: '', key: '' } as DateCategory, active: [] };
    super({ data, active: entriesOf(active) as string[] }, none);
  }

  get activeCount() {
    return this.active.length > 0 ? 1 : 0;
  }

  get activeHeaderDesc() {
    const [first, second] = calendarUtils.getSortDays(this.active as never[]);
    const ends = second && second !== first ? [first, second] : [first];
    return first ? ends.map(day => dayjs(day).format('YYYY年MM月DD日')).join(' - ') : '';
  }

  get defaultActive() {
    return entriesOf(this.data.dates) as string[];
  }

  get handledActiveItems() {
    return { type: 'date', key: this.key, active: this.active };
  }

  /** An empty list tells the server that no day is chosen. */
  get deepestActive(): ServerParams {
    return { [this.key]: this.active };
  }

  getActiveFromDeepestActive(params: ServerParams) {
    const days = params?.[this.key];
    return isEmpty(days) ? null : transArrayToStringArray(days);
  }
}
