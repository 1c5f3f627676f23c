/*
 * Turns orders into groups for display: the orders are flattened to lines, the lines collected
 * under a combined key, and each group's lines then merged by product. Both steps use a `Map`, so
 * groups and products keep the order in which they first appear. The orders passed in stay
 * unchanged.
 */
import { plus } from '../../core/format/decimals';
import type { WareDimensionGroup } from './OrderRows';
import type { ProcurementOrder, ProcurementOrderItem } from './records';

/** Groups all lines by order type, warehouse and arrival time, and merges lines of the same product. */
export function handleOriginData(orders: ProcurementOrder[]): WareDimensionGroup[] {
  const groups = new Map<string, WareDimensionGroup>();
  for (const line of orders.flatMap(({ bType, items }) => items.map(item => ({ ...item, bType })))) {
    const warehouse = line.subSupplier ? line.zvGlobalWareId : line.warehouseId;
    // JSON keeps the number 1 and the text "1" apart: they are two warehouses.
    const key = JSON.stringify([line.bType, warehouse, line.arrivalTimeStr]);
    // A new group takes its own fields from its first line. Later lines only add to `items`.
    const group = groups.get(key) ?? { ...line, key, items: [] };
    group.items.push(line);
    groups.set(key, group);
  }
  return [...groups.values()].map(group => ({ ...group, items: mergeProducts(group.items) }));
}

function mergeProducts(lines: ProcurementOrderItem[]): ProcurementOrderItem[] {
  const products = new Map<number | string, ProcurementOrderItem[]>();
  for (const line of lines) {
    products.set(line.fLuStandardItem, [...(products.get(line.fLuStandardItem) ?? []), line]);
  }
  return [...products.values()].map(same => {
    const first = same[0]!;
    if (same.length === 1) return first;
    const sum = (field: 'expectWeight' | 'expectNum') => plus(...same.map(line => line[field]));
    const merged = { ...first, expectWeight: sum('expectWeight') };
    // With equal units the merged line keeps the first line's `expectNum`. Two lines with weights
    // 2 and 3 and numbers 4 and 5 give weight 5, and number 9 only if the units differ.
    return first.skuUnit === first.skuPriceUnit ? merged : { ...merged, expectNum: sum('expectNum') };
  });
}
