import { api } from '../server/api';
import { type ApiEnvelope, isFailure } from '../server/envelope';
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
