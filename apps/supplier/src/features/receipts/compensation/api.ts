import { billsNodeService } from '../../../core/server/billsNodeService';

type Amount = number | string;

/** What the supplier owes after purchase prices were changed. Amounts are yuan. */
export interface CompensationSlip {
  deductionNo: string;
  /** To be paid. */
  ext7?: Amount;
  /** Paid. */
  deductionMoney?: Amount;
  itemStatus?: number;
  /** 1: it may still be disputed. */
  deductionStatus?: number;
}

/** Goods of one order date. */
export interface CompensationSkuRow {
  skuId?: Amount;
  skuName?: string;
  datekey?: string;
  /** Sold that day after the change. */
  saleAmount?: Amount;
  priceDiff?: Amount;
  changeTypeStr?: string;
}

interface SkuPage {
  rows?: CompensationSkuRow[] | null;
  total?: number;
}

export const pageSize = 20;

/** The server answers `null` when there are no goods. */
export const fetchCompensatedGoods = async (deductionNo: string, page: number): Promise<SkuPage> =>
  (await (billsNodeService.fetchBillsDeductionDetail({
    page,
    pageSize,
    deductionNo,
  }) as Promise<SkuPage | null>)) ?? {};

export const { billsDeductionConfirm, billsDeductionReject } = billsNodeService;
