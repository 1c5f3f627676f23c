import { api } from '../../../core/server/api';
import { accepted } from '../../../core/server/envelope';
import { createdBetween, type Days } from '../dateRanges';

type Amount = string | number | null;

/** A penalty. Amounts in all three records are yuan. */
export interface FineInfo {
  id: number | string;
  fineMoneySappStr?: string | null;
  fineTimeStr?: string;
  fineReason?: string;
  fineReasonNote?: string;
}

export interface RebateInfo {
  id: number | string;
  rebateAmountStr?: string;
  rebateTimeStr?: string;
  billedAmountStr?: string;
  /** The rebate's period. Both texts begin with the day. */
  startTimeStr?: string | null;
  endTimeStr?: string | null;
  remarks?: string;
}

export interface ChargeReceipt {
  id: number | string;
  chargeTypeStr?: string;
  gatherTypeStr?: string;
  /** Spelled so by the server, as in the adjustments. */
  amontStr?: string;
  /** The part that is paid. */
  balanceStr?: string;
  class1Name?: string;
  class2Name?: string | null;
  uTStr?: string;
}

export interface Fines {
  rows?: FineInfo[] | null;
  count?: number;
  money?: Amount;
}

export interface Rebates {
  rows?: RebateInfo[] | null;
  count?: number;
  rebateMoney?: Amount;
  billedMoney?: Amount;
}

export interface Charges {
  rows?: ChargeReceipt[] | null;
  count?: number;
  sumApplyAmount?: Amount;
  sumReceivedAmount?: Amount;
}

export const fetchFines = (days: Days) => accepted(api.mapListFineInfo<Fines>(createdBetween(days)));
export const fetchRebates = (days: Days) => accepted(api.mapListRebateInfo<Rebates>(createdBetween(days)));
export const fetchCharges = (days: Days) => accepted(api.mapListInfo<Charges>(createdBetween(days)));
