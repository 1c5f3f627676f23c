/*
 * Turns bill operations into requests to the second API server. Each method copies its named
 * fields into a new record, so other fields of the caller's object stay behind, and returns the
 * promise of `nodeRequest`, which rejects on a refusal.
 */
import { nodeRequest } from './clients';

interface Page {
  page: number;
  pageSize: number;
}

/** Price compensations and fee receipts of the second API server. */
export const billsNodeService = {
  fetchBillsDeductionDetail: ({ page, pageSize, deductionNo }: Page & { deductionNo: string }) =>
    nodeRequest({ url: '/bills/deduction/detailByPage', params: { page, pageSize, deductionNo } }),

  // Without a `method` this goes out as a GET, with the number in the query.
  billsDeductionConfirm: (deductionNo: string) =>
    nodeRequest({ url: '/bills/deduction/confirm', params: { deductionNo } }),

  billsDeductionReject: (deductionNo: string) =>
    nodeRequest({ url: '/bills/deduction/reject', params: { deductionNo } }),

  /** `feeMonth` as YYYYMM. */
  fetchBillsChargesByMonth: ({ feeMonth }: { feeMonth: string }) =>
    nodeRequest({ url: '/bills/chargesByMonth', params: { feeMonth } }),

  fetchBillsChargesDetailBySku: ({ receiptsNewId }: { receiptsNewId: number | string }) =>
    nodeRequest({ url: '/bills/getChargeReceiptsDetail', params: { receiptsNewId } }),

  // A POST, so `nodeRequest` signs the fields. The page number is called `pageNum` here, not
  // `page`.
  getChargeReceiptsOfWeek: (week: {
    startTime: string;
    endTime: string;
    pageSize: number;
    pageNum: number;
  }) => {
    const { startTime, endTime, pageSize, pageNum } = week;
    return nodeRequest({
      url: '/bills/getChargeReceiptsOfWeek',
      method: 'POST',
      data: { startTime, endTime, pageSize, pageNum },
    });
  },
};
