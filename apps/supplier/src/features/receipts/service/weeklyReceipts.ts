import dayjs from 'dayjs';
import { billsNodeService } from '../../../core/server/billsNodeService';

type Amount = number | string;

/** All receipts of one city, one week and one kind of goods. Amounts are yuan, times Unix seconds. */
export interface WeeklyChargeReceipt {
  id: Amount;
  class1Name?: string;
  class2Name?: string;
  cityName?: string;
  amount?: Amount;
  receivedAmount?: Amount;
  /** 0: not paid yet. */
  status?: number;
  statusStr?: string;
  gatherTypeStr?: string;
  cT?: number;
  /** When it was paid. */
  uT?: number;
}

export const pageSize = 20;

/** The first and the last day of a month. The current month ends today. */
export function periodOf(day: string | Date, today = new Date()): [startTime: string, endTime: string] {
  const last = dayjs(day).endOf('month');
  const end = dayjs(today).isBefore(last) ? dayjs(today) : last;
  return [dayjs(day).format('YYYY-MM-01'), end.format('YYYY-MM-DD')];
}

export async function fetchWeeklyReceipts([startTime, endTime]: [string, string], pageNum: number) {
  const page = billsNodeService.getChargeReceiptsOfWeek({ startTime, endTime, pageNum, pageSize });
  const answer = (await page) as { list?: WeeklyChargeReceipt[] | null } | null;
  return answer?.list ?? [];
}
