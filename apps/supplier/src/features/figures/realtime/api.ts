import { api } from '../../../core/server/api';
import { accepted } from '../../../core/server/envelope';
import type { Id } from '../api';

/** Today's orders of a city, a product or a shop. */
export interface RealtimeOrderRow {
  id: Id;
  name: string;
  shopNum?: Id | null;
  orderNum?: Id | null;
  amountNum?: Id | null;
  shopAddress?: string | null;
}

type Rows = RealtimeOrderRow[] | null;

export interface RealtimeOrderDetail {
  city?: Rows;
  sku?: Rows;
  company?: Rows;
}

/** "4" ordering shops, "5" quantity, "6" amount. */
export type OrderBy = '4' | '5' | '6';

export interface Sorting {
  orderBy: OrderBy;
  ascDesc: 'asc' | 'desc';
}

/** The supplier's account in one city; empty for all cities. */
export interface Place {
  cityId?: Id | null;
  supplierId?: Id | null;
}

type Query = Place & Sorting;

/** `undefined` after a refusal, `{}` when there are no orders. */
async function listsOf(call: ReturnType<typeof api.supplierRealtimeDataDetail>) {
  const answer = await accepted(call as Promise<RealtimeOrderDetail>);
  return answer === null ? {} : answer;
}

export const fetchRealtimeOrders = (query: Query) => listsOf(api.supplierRealtimeDataDetail({ ...query }));
export const fetchShopsOfProduct = (companyId: Id, query: Query) =>
  listsOf(api.supplierRealtimeDataShopDetail({ companyId, ...query }));
export const fetchProductsOfShop = (skuId: Id, query: Query) =>
  listsOf(api.supplierRealtimeDataSkuDetail({ skuId, ...query }));
