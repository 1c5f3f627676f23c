/*
 * Turns purchase orders into the flat records that the order lists send. `orderRecord` passes each
 * line through `lineRecord`, which repeats the order's id, warehouse and times in every line and
 * takes weights and amounts from the helpers in `purchaseOrders`. Flags go out as 0 or 1 and dates
 * as text in local time. Nothing here changes an order.
 */
import {
  amountOf,
  type OrderLine,
  orderedWeight,
  orderTypes,
  type PurchaseOrder,
  stockedAmountOf,
} from './purchaseOrders';

const two = (value: number) => String(value).padStart(2, '0');

/**
 * `getMonth` counts from 0, hence the added 1. The padding keeps the month at characters 5 and 6,
 * where `weeklyReceipts` looks for it.
 */
export const dayText = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
export const timeText = (date: Date) => `${dayText(date)} ${two(date.getHours())}:${two(date.getMinutes())}`;

/**
 * Used only for a line without an exception, since the exception's own code goes first.
 */
const statusCodes = { toConfirm: 1, available: 2, unavailable: 4, stockedIn: 5 };

/**
 * 12 件 that weigh 240 斤 give `12件(240斤)`. Goods counted in the unit of their price give just
 * `240斤`.
 */
function quantityInBothUnits(line: OrderLine): string {
  const { unit, priceUnit } = line.goods;
  const weight = `${orderedWeight(line)}${priceUnit}`;
  return unit === priceUnit ? weight : `${line.count}${unit}(${weight})`;
}

/** The platform's own fields of an order that the supplier delivers for another one. */
const platformFields = ({ isSubSupplied, id, warehouse }: PurchaseOrder, lineId: number) =>
  isSubSupplied
    ? {
        subSupplier: 1,
        zvWareName: `泽沃${warehouse.name}`,
        zvGlobalWareId: 9000 + warehouse.id,
        zvPoId: id + 30_000_000,
        zvPoiId: lineId + 3_000_000_000,
      }
    : { subSupplier: 0 };

/**
 * A line may not be signed in or stocked yet: the flag is then 0 and the stock time an empty text.
 */
function lineRecord(line: OrderLine) {
  const { goods, order } = line;
  const { warehouse } = order;
  return {
    id: line.id,
    fProcurementOrder: order.id,
    fLuStandardItem: goods.id,
    skuName: goods.name,
    skuUnit: goods.unit,
    skuPriceUnit: goods.priceUnit,
    expectNum: line.count,
    expectWeight: orderedWeight(line),
    doubleUnitAmountView: quantityInBothUnits(line),
    lastPrice: goods.price,
    amount: amountOf(line),
    itemStatus: line.exception ?? statusCodes[line.status],
    supplierDeliverFlag: Number(line.delivering),
    supplierSignin: Number(line.signedInAt !== undefined),
    arrivalTimeStr: timeText(order.arrivesAt),
    warehouseId: warehouse.id,
    warehouseName: warehouse.name,
    ...platformFields(order, line.id),
    bTypeName: orderTypes[order.bType],
    cTStr: timeText(order.placedAt),
    instockWeight: line.stockedWeight,
    instockAmount: stockedAmountOf(line),
    instockTimeStr: line.stockedAt ? timeText(line.stockedAt) : '',
  };
}

/** An order in the format of the order lists. */
export const orderRecord = (order: PurchaseOrder) => ({
  fProcurementOrder: order.id,
  bType: order.bType,
  bTypeName: orderTypes[order.bType],
  subSupplier: Number(order.isSubSupplied),
  supplierSignin: Number(order.lines.every(({ signedInAt }) => signedInAt)),
  commentStatus: Number(order.isRated),
  items: order.lines.map(lineRecord),
});
