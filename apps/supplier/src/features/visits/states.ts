import { appTheme } from '@zv/app-theme';
import dayjs from 'dayjs';

/** The code of 全部 in both filters. */
export const all = 100;

export interface Choice {
  code: number;
  text: string;
}

interface VisitState extends Choice {
  colour: string;
  /** The title of the button for the next step. */
  step: string;
}

/** Each stands at the index of its code. */
export const visitStates: VisitState[] = [
  { code: 0, text: '未拜访', colour: '#FF8C40', step: '到店签到' },
  { code: 1, text: '拜访中', colour: appTheme.$global_important_2, step: '拜访完成' },
  { code: 2, text: '拜访完成', colour: appTheme.$global_base, step: '成交' },
];

export const unDealText = '未成交';

/** The event that shows a visit's recorded outcome in the list. */
export const visitRecorded = 'visitRecorded';

export const visitFilter: Choice[] = [{ code: all, text: '全部' }, ...visitStates];
export const dealFilter: Choice[] = [
  { code: all, text: '全部' },
  { code: 1, text: '成交' },
  { code: 2, text: unDealText },
];

export interface DayState {
  text: string;
  colour: string;
  /** The message for a tap on a visit's button, if the day allows no step. */
  refusal?: string;
}

const past: DayState = { text: '已结束', colour: '#AEAFB1', refusal: '任务已结束' };
const current: DayState = { text: '进行中', colour: appTheme.$global_important_2 };
const future: DayState = { text: '未开始', colour: '#FF8C40', refusal: '任务未开始' };

/** Both days are texts such as "2026-12-23". */
export function dayStateOf(date: string, today = dayjs().format('YYYY-MM-DD')): DayState {
  if (date === today) return current;
  return date < today ? past : future;
}
