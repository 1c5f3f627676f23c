import type { Decimal } from '../../core/format/decimals';
import { api } from '../../core/server/api';
import { accepted, taken } from '../../core/server/envelope';
import { countSent } from '../../core/server/records';

/** The supplier's delivery terms for one warehouse. */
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

/** The terms that are saved for a warehouse. */
export interface DeliveryTerms {
  deliveryDuration: number;
  minimumNum: number;
  minimumUnit: string;
  minimumMoney: number;
}

const pageSize = 20;

/** The answer is a list of rows, or a record that contains it. */
export const fetchDeliveryLimits = (pageNumber: number) =>
  accepted(
    api.listSupplierDistributionLimit<DeliveryLimit[] | { rows?: DeliveryLimit[] }>({
      pageNumber,
      pageSize,
    }),
  );

/**
 * The present state of an entry, `null` if it is gone, `undefined` after a refusal. After a save the server may
 * have given it another id, so an entry of the same warehouse counts too.
 */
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
    // A server without a further page may send the last one again.
    if (countSent(rows) < pageSize || first === before) return ofSameName ?? null;
    before = first;
  }
}

/** `undefined` after a refusal. */
export async function fetchWarehouses(): Promise<Warehouse[] | undefined> {
  const answer = await accepted(api.listWareHouseCoordsByCity<Warehouse[]>());
  if (answer === undefined) return undefined;
  return Array.isArray(answer) ? answer : [];
}

type WarehouseId = Warehouse['id'];

/** Replaces the warehouse's old terms, if there are any. */
export const saveDeliveryTerms = (warehouseId: WarehouseId, terms: DeliveryTerms, creatorMobile: string) =>
  taken(api.insertSupplierDistributionLimit({ warehouseId, ...terms, creatorMobile }));

export const deleteDeliveryTerms = (warehouseId: WarehouseId, creatorMobile: string) =>
  taken(api.deleteSupplierDistributionLimit({ warehouseId, creatorMobile }));
