import { api } from '../../core/server/api';
import { type ApiEnvelope, isFailure } from '../../core/server/envelope';
import type { ProcurementOrder } from './records';

type Filter = { itemStatus: 1 | 2 } | { exceptionStatus: 1 };

/** The whole list of orders with such lines; nothing when the server refused. */
export async function fetchOrders(filter: Filter): Promise<ProcurementOrder[] | undefined> {
  const answer = await api.listSupOrder<ProcurementOrder[] | ApiEnvelope | null>({ ...filter });
  if (isFailure(answer)) return undefined;
  return Array.isArray(answer) ? answer : [];
}

/** 2: the goods will be delivered; 4: they will not. */
export type ConfirmStatus = 2 | 4;

/** Answers lines; gives whether the answer was taken. */
export async function confirmLines(ids: (number | string)[], status: ConfirmStatus): Promise<boolean> {
  const answer = await api.confirmPurchaseOrder<{ code?: number } | null>({
    poiIdListStr: ids.join(','),
    status,
  });
  return answer?.code === 1;
}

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

type Ids = (number | string)[];

export const reportDelivery = (ids: Ids) => api.startDeliver({ procurementOrderItems: ids.join(',') });

/** Reports lines as arrived; gives whether the server took it. */
export async function signInLines(ids: Ids, warehouseId: number | string): Promise<boolean> {
  const answer = await api.batchSupplierSigninOrder<{ code?: number } | null>({
    poiList: ids.join(','),
    warehouseId,
  });
  return answer?.code === 1;
}

/** What was taken into stock on one day. */
export interface InstockDayCount {
  /** YYYY-MM-DD */
  instockDate: string;
  instockCount: number;
  instockAmount: number | string;
}

/** A refusal's envelope has none of these fields. */
export interface InstockDays {
  rows?: InstockDayCount[] | null;
  extDataMap?: { countInstockPoi: number; countALlAmountInstock: number | string };
}

export const fetchInstockDays = (gteInstockTimeStr: string, lteInstockTimeStr: string) =>
  api.listInstockCountWithPage<InstockDays | null>({ gteInstockTimeStr, lteInstockTimeStr });

/** The orders of which something was taken into stock on a day; nothing when the server refused. */
export async function fetchInstockOrders(day: string): Promise<ProcurementOrder[] | undefined> {
  const answer = await api.listSupInstockOrder<ProcurementOrder[] | ApiEnvelope | null>({
    gteInstockTimeStr: day,
    lteInstockTimeStr: day,
  });
  if (isFailure(answer)) return undefined;
  return Array.isArray(answer) ? answer : [];
}
