/*
 * Computes which order lines are selected for a delivery, without changing its input: the toggles
 * return a new selection, the same one if nothing is to be done, or `undefined` if the tap must be
 * refused. The caller passes in `before`, whether the tapped thing was selected.
 */
import type { ProcurementOrder, ProcurementOrderItem } from './records';

type Id = number | string;

/** The lines selected for a delivery. All go to one warehouse, and none has been signed in. */
export interface ArrivalSelection {
  lines: ProcurementOrderItem[];
  warehouseId: Id | '';
}

export const nothingSelected: ArrivalSelection = { lines: [], warehouseId: '' };

const isOpen = ({ supplierSignin }: ProcurementOrderItem) => !supplierSignin;
/**
 * Ids come as numbers or as text; 12 and '12' count as the same.
 */
const isSame = (a: Id | undefined, b: Id | undefined) => String(a) === String(b);

/**
 * An empty selection forgets its warehouse, so the next tap may choose any.
 */
function make(lines: ProcurementOrderItem[], warehouseId: Id = ''): ArrivalSelection {
  return { lines, warehouseId: lines.length > 0 ? warehouseId : '' };
}

/** Returns the selection after a tap, or `undefined` when it would hold lines of two warehouses. */
export function toggleOrder(selection: ArrivalSelection, before: boolean, order: ProcurementOrder) {
  const warehouses = new Set(order.items.map(({ warehouseId }) => String(warehouseId)));
  if (warehouses.size > 1) return undefined;
  const { warehouseId } = order.items.at(-1) ?? {};
  if (selection.warehouseId !== '' && !isSame(selection.warehouseId, warehouseId)) return undefined;
  const others = selection.lines.filter(line => line.fProcurementOrder !== order.fProcurementOrder);
  // The order's lines are taken out first, so one that was selected singly isn't there twice.
  return make(before ? others : [...others, ...order.items.filter(isOpen)], warehouseId);
}

export function toggleLine(selection: ArrivalSelection, before: boolean, line: ProcurementOrderItem) {
  if (selection.warehouseId !== '' && !isSame(selection.warehouseId, line.warehouseId)) return undefined;
  if (!isOpen(line)) return selection;
  const others = selection.lines.filter(({ id }) => id !== line.id);
  return make(before ? others : [...others, line], line.warehouseId);
}

export const hasLine = ({ lines }: ArrivalSelection, { id }: ProcurementOrderItem) =>
  lines.some(line => line.id === id);

/**
 * `every` is true for an empty list, hence the check of the length.
 */
export const hasOrder = (selection: ArrivalSelection, { items }: ProcurementOrder) =>
  items.length > 0 && items.every(line => hasLine(selection, line));
