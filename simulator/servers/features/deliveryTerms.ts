/*
 * Keeps a supplier's delivery terms per warehouse: how long a delivery takes and the least
 * quantity and money for an order. The first two warehouses start with an entry. Adding and
 * deleting change the supplier's array in place, which is the one the list reads.
 */
import { type Call, type Handlers, page, Refusal } from '../call';
import { warehouses } from '../state/warehouses';
import { supplierState } from '../World';

/**
 * Ids come from the supplier's: supplier 31 starts with 310 and 311.
 */
const limits = supplierState(supplierId =>
  warehouses.slice(0, 2).map((warehouse, at) => ({
    id: supplierId * 10 + at,
    warehouseId: warehouse.id,
    warehouseName: warehouse.name,
    deliveryDuration: at + 1,
    minimumNum: at === 0 ? 120.5 : 0,
    minimumUnit: at === 0 ? '斤' : '标准箱',
    minimumMoney: at === 0 ? 2000 : 99999.99,
    creatorMobile: '13800000001',
  })),
);

function warehouseOf({ body }: Call) {
  const warehouse = warehouses.find(({ id }) => id === Number(body.warehouseId));
  if (!warehouse) throw new Refusal('仓库不存在，请重新选择');
  return warehouse;
}

/**
 * Text is refused even if it reads as a number, so '3' fails where 3 passes. The negated
 * comparison also catches NaN.
 */
function atLeast(least: number, value: unknown, name: string): number {
  if (typeof value !== 'number' || !(value >= least)) throw new Refusal(`${name}格式不正确`);
  return value;
}

export const supplier: Handlers = {
  '/supplierRelative/listSupplierDistributionLimit': call => page(limits(call), call.body).rows,

  /** Each warehouse has one entry. A second one replaces the first. */
  '/supplierRelative/insertSupplierDistributionLimit': call => {
    const { deliveryDuration, minimumNum, minimumUnit, minimumMoney, creatorMobile } = call.body;
    const { id: warehouseId, name: warehouseName } = warehouseOf(call);
    const rows = limits(call);
    // Gives -1 for a warehouse without an entry. rows[-1] is then undefined, and the new entry
    // takes the current time as its id. A replaced entry keeps its id.
    const at = rows.findIndex(row => row.warehouseId === warehouseId);
    const entry = {
      id: rows[at]?.id ?? Date.now(),
      warehouseId,
      warehouseName,
      deliveryDuration: atLeast(1, deliveryDuration, '送货时长'),
      minimumNum: atLeast(0, minimumNum, '起送量'),
      minimumUnit: String(minimumUnit),
      minimumMoney: atLeast(0, minimumMoney, '起送金额'),
      creatorMobile: String(creatorMobile),
    };
    // Exactly 100000 is still accepted. The check stands before the splice, so a refused entry
    // leaves the old one as it was.
    if (entry.minimumMoney > 100_000) throw new Refusal('起送金额不能超过10万元');
    // With no earlier entry this inserts at the end and removes nothing. Otherwise it swaps the
    // entry at its place, and the order of the list stays.
    rows.splice(at < 0 ? rows.length : at, at < 0 ? 0 : 1, entry);
    return { code: 1 };
  },

  '/supplierRelative/deleteSupplierDistributionLimit': call => {
    const { id } = warehouseOf(call);
    const rows = limits(call);
    const at = rows.findIndex(({ warehouseId }) => warehouseId === id);
    if (at < 0) throw new Refusal('该仓库没有配送信息');
    rows.splice(at, 1);
    return { code: 1 };
  },
};
