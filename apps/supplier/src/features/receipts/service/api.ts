import { api } from '../../../core/server/api';
import { billsNodeService } from '../../../core/server/billsNodeService';
import { nodeRequest } from '../../../core/server/clients';
import { accepted } from '../../../core/server/envelope';
import type { ServiceReceipt } from './newReceipt';
import type { OlderReceipt } from './olderReceipt';

type Amount = number | string;

/** The totals of one day's service receipts. */
export interface ServiceChargeDay {
  feeDay: string;
  totalCount?: number;
  /** In cents, as `lossAmount` is; `lossWeight` in hundredths of a jin. */
  totalAmount?: Amount;
  lossWeight?: Amount;
  lossAmount?: Amount;
  sortingWeight?: Amount;
  sortingAmount?: Amount;
}

export interface ServiceMonth {
  rows?: ServiceChargeDay[] | null;
  total?: number;
  /** Shown as it comes. */
  amount?: Amount;
}

/** `feeMonth` as YYYYMM. */
export const fetchServiceMonth = (feeMonth: string) =>
  accepted(api.chargesByMonthV2<ServiceMonth>({ feeMonth }));

/** The same from the second server, in thousandths. */
export interface HistoryDay {
  feeDay: string;
  totalCount?: number;
  totalAmountStr?: string;
  lossWeightStr?: string;
  lossAmountStr?: string;
  sortingWeightStr?: string;
  sortingAmountStr?: string;
}

export interface HistoryMonth {
  rows?: HistoryDay[] | null;
  totalCount?: number;
  totalAmount?: Amount;
}

export const fetchHistoryMonth = (feeMonth: string) =>
  billsNodeService.fetchBillsChargesByMonth({ feeMonth }) as Promise<HistoryMonth | null>;

export const fetchServiceReceipt = (receiptsNewId: number | string) =>
  billsNodeService.fetchBillsChargesDetailBySku({ receiptsNewId }) as Promise<ServiceReceipt | null>;

/** The service receipts of one kind of goods. */
export interface SkuReceipts {
  skuId: number | string;
  skuName?: string;
  feeList?: OlderReceipt[] | null;
}

/** A purchase order on one day. */
export interface DayOfOrder {
  feeDay: string;
  poId: number | string;
}

/** The platform hasn't named this call, so its path is assumed. An answer without its list is a failure. */
export async function fetchBillsChargesByDay({ feeDay, poId }: DayOfOrder): Promise<SkuReceipts[]> {
  const answer = await nodeRequest<{ feeItem?: SkuReceipts[] } | null>({
    url: '/bills/chargesByDay',
    params: { feeDay, poId },
  });
  if (!answer?.feeItem) throw new Error('The answer has no receipts');
  return answer.feeItem;
}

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

export async function fetchWeeklyReceipts([startTime, endTime]: [string, string], pageNum: number) {
  const page = billsNodeService.getChargeReceiptsOfWeek({ startTime, endTime, pageNum, pageSize: 20 });
  const answer = (await page) as { list?: WeeklyChargeReceipt[] | null } | null;
  return answer?.list ?? [];
}

/** What an appeal is made against. */
export type Appealed = Pick<ServiceReceipt, 'bmsItemId'>;

interface Appeal extends Appealed {
  /** The disputed loss. */
  adjustQuality: string;
  adjustReason: string;
}

/** The platform hasn't named this call, so its path is assumed. */
export const sendAppeal = (data: Appeal) =>
  nodeRequest({ url: '/bills/chargeReceipts/appeal', method: 'POST', data: { ...data } });
