import { type Decimal, plus } from '../../core/format/decimals';
import { words } from '../../core/format/words';

/** A purchase order of the platform to this supplier, with what the lists add to it. */
export interface ProcurementOrder {
  fProcurementOrder: number | string;
  bType: number;
  bTypeName: string;
  /** The supplier serves this order as a sub-supplier: the platform's own names and ids are shown. */
  subSupplier?: unknown;
  supplierSignin: number;
  commentStatus?: unknown;
  items: ProcurementOrderItem[];
  /** Set on the phone: the sum of the lines, with two decimals. */
  amount?: string;
  instockAmount?: string;
  /** Set for the order's header: whether its section is open. */
  openFlag?: boolean;
  warehouseId?: number | string;
}

/** One line: one product at one warehouse for one delivery. */
export interface ProcurementOrderItem {
  id: number | string;
  fProcurementOrder: number | string;
  fLuStandardItem: number | string;
  skuName: string;
  skuUnit: string;
  skuPriceUnit: string;
  /** Ordered, in `skuUnit`. */
  expectNum: Decimal;
  /** Ordered, in `skuPriceUnit`. */
  expectWeight: Decimal;
  doubleUnitAmountView?: string;
  lastPrice: Decimal;
  amount?: Decimal | null;
  itemStatus: number;
  supplierDeliverFlag?: number;
  supplierSignin?: number;
  arrivalTimeStr?: string;
  warehouseId?: number | string;
  warehouseName?: string;
  zvWareName?: string;
  zvGlobalWareId?: number | string;
  zvPoId?: number | string;
  zvPoiId?: number | string;
  subSupplier?: unknown;
  bType?: number;
  bTypeName?: string;
  cTStr?: string;
  instockWeight?: Decimal;
  instockAmount?: Decimal | null;
  instockTimeStr?: string;
}

/** The orders with the sum of their lines, for headers and footers. */
export const prepareOrders = (
  orders: ProcurementOrder[],
  field: 'amount' | 'instockAmount' = 'amount',
): ProcurementOrder[] =>
  orders.map(order => {
    const items = order.items ?? [];
    const total = plus(...items.map(line => line[field]));
    return { ...order, items, [field]: total, amount: total };
  });

/** `2箱|20斤`, or `20斤` for goods that are sold and priced alike. */
export function quantityText({
  skuUnit,
  skuPriceUnit,
  expectNum,
  expectWeight,
}: ProcurementOrderItem): string {
  const priced = words`${expectWeight}${skuPriceUnit}`;
  return skuUnit === skuPriceUnit ? priced : words`${expectNum}${skuUnit}|${priced}`;
}
