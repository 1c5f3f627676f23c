import { api } from '../../core/server/api';
import { accepted, agreed, taken } from '../../core/server/envelope';
import { orderNodeService } from '../../core/server/orderNodeService';
import type { ProcurementOrder } from './records';

type Ids = (number | string)[];
type Filter = { itemStatus: 1 | 2 } | { exceptionStatus: 1 };

/** All orders that have lines with this status; `undefined` when the server refused. */
export async function fetchOrders(filter: Filter): Promise<ProcurementOrder[] | undefined> {
  const answer = await accepted(api.listSupOrder<ProcurementOrder[]>({ ...filter }));
  return answer === null ? [] : answer;
}

/** 2: the goods will be delivered; 4: they will not. */
export type ConfirmStatus = 2 | 4;

/** Answers lines. Returns whether the server accepted the answer. */
export const confirmLines = (ids: Ids, status: ConfirmStatus) =>
  agreed(api.confirmPurchaseOrder({ poiIdListStr: ids.join(','), status }));

export interface WareHouseCoords {
  warehouseId: number | string;
  lat: number;
  lng: number;
}

/** Where the warehouses of the supplier's city stand. */
export async function fetchWarehousePlaces(): Promise<WareHouseCoords[]> {
  const answer = await api.listWareHouseCoordsByCity<WareHouseCoords[] | null>();
  return Array.isArray(answer) ? answer : [];
}

/** Reports lines as on their way. Returns whether the server accepted it. */
export const reportDelivery = (ids: Ids) => taken(api.startDeliver({ procurementOrderItems: ids.join(',') }));

/** Reports lines as arrived. Returns whether the server accepted it. */
export const signInLines = (ids: Ids, warehouseId: number | string) =>
  agreed(api.batchSupplierSigninOrder({ poiList: ids.join(','), warehouseId }));

/** What was taken into stock on one day. */
export interface InstockDayCount {
  /** YYYY-MM-DD */
  instockDate: string;
  instockCount: number;
  instockAmount: number | string;
}

export interface InstockDays {
  rows?: InstockDayCount[] | null;
  extDataMap?: { countInstockPoi: number; countALlAmountInstock: number | string };
}

export const fetchInstockDays = (gteInstockTimeStr: string, lteInstockTimeStr: string) =>
  accepted(api.listInstockCountWithPage<InstockDays>({ gteInstockTimeStr, lteInstockTimeStr }));

/** The orders with goods that were taken into stock on that day; `undefined` when the server refused. */
export async function fetchInstockOrders(day: string): Promise<ProcurementOrder[] | undefined> {
  const days = { gteInstockTimeStr: day, lteInstockTimeStr: day };
  const answer = await accepted(api.listSupInstockOrder<ProcurementOrder[]>(days));
  return answer === null ? [] : answer;
}

export type { DeliveryRating } from '../../core/server/orderNodeService';
/** Reads and sends the rating of an order's delivery. */
export const { fetchComments, submitComments } = orderNodeService;
