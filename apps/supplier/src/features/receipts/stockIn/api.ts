/*
 * Requests stock-in data for a supplier: the counts per day over a range, and the orders with
 * their goods for one day. Both requests build their filter with the same helper and pass through
 * accepted.
 */
import { api } from '../../../core/server/api';
import { accepted } from '../../../core/server/envelope';
import type { Days } from '../dateRanges';

/** What the warehouses took in on one day. */
export interface InstockDayCount {
  /** YYYY-MM-DD */
  instockDate: string;
  instockCount?: number;
  /** In yuan. */
  instockAmount?: number | string;
}

export interface InstockDays {
  rows?: InstockDayCount[] | null;
  /** The totals of the whole range. */
  extDataMap?: { countInstockPoi?: number; countALlAmountInstock?: number | string } | null;
}

export interface StockedLine {
  warehouseName?: string;
  skuName?: string;
  /** In yuan. */
  instockAmount?: number | string;
  doubleUnitAmountView?: string;
  instockWeight?: number | string;
  skuPriceUnit?: string;
  cTStr?: string;
  instockTimeStr?: string;
}

export interface ProcurementOrder {
  fProcurementOrder: number | string;
  items?: StockedLine[] | null;
}

/**
 * Names the two ends of a range as the server's lower and upper bound. The order matters: the
 * first day must be the earlier one.
 */
const between = ([gteInstockTimeStr, lteInstockTimeStr]: Days) => ({ gteInstockTimeStr, lteInstockTimeStr });

export const fetchStockedDays = (days: Days) =>
  accepted(api.listInstockCountWithPage<InstockDays>(between(days)));

/**
 * One day is asked for as a range that starts and ends on it: '2026-03-01' is sent as both bounds.
 */
export const fetchStockedOrders = (day: string) =>
  accepted(api.listSupAllInstockOrder<ProcurementOrder[]>(between([day, day])));
