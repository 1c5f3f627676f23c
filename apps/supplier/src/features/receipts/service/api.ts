import { api } from '../../../core/server/api';
import { billsNodeService } from '../../../core/server/billsNodeService';
import { accepted } from '../../../core/server/envelope';

type Amount = number | string;

/** What one day's service receipts come to. */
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

/** The same of the second server, in thousandths. */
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
