import type { Decimal } from '../../core/format/decimals';
import { api } from '../../core/server/api';
import { accepted, taken } from '../../core/server/envelope';
import { countSent } from '../../core/server/records';

/** On what terms the supplier delivers to one warehouse. */
export interface DeliveryLimit {
  id?: number;
  warehouseName?: string;
  /** In days. */
  deliveryDuration?: Decimal;
  minimumNum?: Decimal;
  minimumUnit?: string;
  /** In yuan. */
  minimumMoney?: Decimal;
}

export interface Warehouse {
  id: number | string;
  name: string;
}

/** What is kept of an entry, named by its warehouse. */
export interface DeliveryTerms {
  deliveryDuration: number;
  minimumNum: number;
  minimumUnit: string;
  minimumMoney: number;
}

const pageSize = 20;

/** The rows alone, or in a record. */
export const fetchDeliveryLimits = (pageNumber: number) =>
  accepted(
    api.listSupplierDistributionLimit<DeliveryLimit[] | { rows?: DeliveryLimit[] }>({
      pageNumber,
      pageSize,
    }),
  );

/** What an entry says now; `null` when there is none any more, `undefined` after a refusal. A save may give it another id. */
export async function fetchDeliveryLimit(entry: DeliveryLimit): Promise<DeliveryLimit | null | undefined> {
  let before: DeliveryLimit['id'];
  let ofSameName: DeliveryLimit | undefined;
  for (let page = 1; ; page += 1) {
    const answer = await fetchDeliveryLimits(page);
    if (answer === undefined) return undefined;
    const rows = (Array.isArray(answer) ? answer : answer?.rows) ?? [];
    const same = rows.find(({ id }) => id === entry.id);
    if (same) return same;
    ofSameName ??= rows.find(({ warehouseName }) => warehouseName === entry.warehouseName);
    const first = rows[0]?.id;
    // The same page again: there is no other.
    if (countSent(rows) < pageSize || first === before) return ofSameName ?? null;
    before = first;
  }
}

/** `undefined` when they were refused. */
export async function fetchWarehouses(): Promise<Warehouse[] | undefined> {
  const answer = await accepted(api.listWareHouseCoordsByCity<Warehouse[]>());
  if (answer === undefined) return undefined;
  return Array.isArray(answer) ? answer : [];
}

type WarehouseId = Warehouse['id'];

/** Also takes the place of what the warehouse had before. */
export const saveDeliveryTerms = (warehouseId: WarehouseId, terms: DeliveryTerms, creatorMobile: string) =>
  taken(api.insertSupplierDistributionLimit({ warehouseId, ...terms, creatorMobile }));

export const deleteDeliveryTerms = (warehouseId: WarehouseId, creatorMobile: string) =>
  taken(api.deleteSupplierDistributionLimit({ warehouseId, creatorMobile }));
