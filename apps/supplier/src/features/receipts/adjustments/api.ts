import { api } from '../../../core/server/api';
import { accepted, taken } from '../../../core/server/envelope';
import { createdBetween, type Days } from '../dateRanges';

type Id = number | string;
/** Signed; a number or its text. */
type Change = number | string | null;

/** A changed unit price. All texts are shown as they come. */
export interface PriceAdjustInfo {
  id: Id;
  skuName?: string;
  warehouseName?: string;
  reason?: string;
  lastPriceStr?: string;
  priceStr?: string;
  diffPriceStr?: string;
  /** 1 waits for the supplier, 2 failed, 5 effective. Not the codes that the list is filtered by. */
  status?: number;
  /** Until when the supplier can answer, in Unix seconds. */
  confirmDeadline?: number;
  expectWeightStr?: string;
  instockWeightStr?: string;
  priceUnit?: string;
  fProcurementOrder?: Id;
  fProcurementItem?: Id;
  /** The business date. `orderTimeStr` is the date of the bill. */
  uTStr?: string;
  orderTimeStr?: string;
}

/** A changed quantity of goods that were taken in or sent back. */
export interface QuantityAdjustOrder {
  id: Id;
  skuDTO?: { name?: string; valuationUnitName?: string } | null;
  originWeightStr?: string;
  afterWeightStr?: string;
  /** A quantity, in spite of its name. */
  diffMoneyStr?: Change;
  diffAmountStr?: Change;
  lastPrice?: number | string;
  fProcurementOrder?: Id;
  fProcurementItem?: Id;
  cTStr?: string;
  reason?: string;
}

/** A changed charge of the contract. */
export interface ChargeAdjustOrder {
  id: Id;
  chargeTypeStr?: string;
  originAmontStr?: string;
  afterAmontStr?: string;
  diffAmontStr?: Change;
  originId?: Id;
  class1Name?: string;
  class2Name?: string | null;
  uTStr?: string;
}

export interface QuantityAdjustments {
  rows?: QuantityAdjustOrder[] | null;
  count?: number;
  diffSumAmout?: number | string;
}

export interface ChargeAdjustments {
  rows?: ChargeAdjustOrder[] | null;
  count?: number;
  sumApplyAmount?: number | string;
}

/** Rules for prices that change across the end of a month. */
export interface AdjustPriceConfigRow {
  fClass1?: string;
  upStr?: string;
  downStr?: string;
}

export const pageSize = 20;

export const fetchPriceAdjustments = (status: number, [gtCtStr, ltCtStr]: Days, page: number) =>
  accepted(
    api.adjustInfoLst<{ rows?: PriceAdjustInfo[] | null; total?: number }>({
      status,
      gtCtStr,
      ltCtStr,
      page,
      pageSize,
    }),
  );

export const fetchStockAdjustments = (days: Days) =>
  accepted(api.mapListInstockOrder<QuantityAdjustments>(createdBetween(days)));

export const fetchReturnAdjustments = (days: Days) =>
  accepted(api.mapListReturnOrder<QuantityAdjustments>(createdBetween(days)));

export const fetchChargeAdjustments = (days: Days) =>
  accepted(api.mapListAdjustInfo<ChargeAdjustments>(createdBetween(days)));

/** 1 accepts the new price, 2 rejects it. Resolves to whether the server accepted the answer. */
export const decidePrice = (id: Id, confirmStatus: 1 | 2, confirmReason?: string) =>
  taken(api.adjustPriceConfirm({ id, confirmStatus, confirmReason }));

export const fetchPriceRules = () => accepted(api.fetchAdjustPriceConfig<AdjustPriceConfigRow[]>());
