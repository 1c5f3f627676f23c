import { supplierState } from '../World';
import { type Goods, goods } from './goods';
import { type Warehouse, warehouses } from './warehouses';

/**
 * The steps of a line: the supplier answers it, books a delivery at a port and signs in at the warehouse.
 * Then the warehouse takes it into stock.
 */
export type LineStatus = 'toConfirm' | 'available' | 'unavailable' | 'stockedIn';

/** Why a line is an exception. The app shows a stamp for each code. */
export type ExceptionCode = 7 | 8 | 9;

export interface OrderLine {
  id: number;
  order: PurchaseOrder;
  goods: Goods;
  /** Ordered, in units. */
  count: number;
  status: LineStatus;
  exception?: ExceptionCode;
  delivering: boolean;
  signedInAt?: Date;
  /** The part of the ordered weight for which deliveries are booked. */
  bookedWeight: number;
  /** Deliveries at the warehouse that haven't been weighed yet. */
  arrivals: { weight: number; at: Date }[];
  /** The part of the ordered weight that has been weighed. */
  weighedWeight: number;
  stockedWeight: number;
  stockedAt?: Date;
}

export interface PurchaseOrder {
  id: number;
  /** 1 预采, 2 晨采, 3 补采, 4 直采, 5 pop预采, 31 司机补采 */
  bType: number;
  warehouse: Warehouse;
  placedAt: Date;
  arrivesAt: Date;
  lines: OrderLine[];
  /** Whether the supplier has commented on the delivery and given stars. */
  isRated: boolean;
  /** The supplier delivers this order for another one, under the platform's own order. */
  isSubSupplied: boolean;
}

export const orderTypes: Record<number, string> = {
  1: '预采',
  2: '晨采',
  3: '补采',
  4: '直采',
  5: 'pop预采',
  31: '司机补采',
};

export const orderedWeight = ({ count, goods: { content } }: OrderLine) => count * content;
export const amountOf = (line: OrderLine) => Math.round(orderedWeight(line) * line.goods.price * 1000) / 1000;
export const stockedAmountOf = (line: OrderLine) =>
  Math.round(line.stockedWeight * line.goods.price * 100) / 100;

/** The orders that contain matching lines, reduced to these lines. */
export function withLines(orders: PurchaseOrder[], wanted: (line: OrderLine) => boolean): PurchaseOrder[] {
  return orders
    .map(order => ({ ...order, lines: order.lines.filter(wanted) }))
    .filter(({ lines }) => lines.length > 0);
}
export const allLines = (orders: PurchaseOrder[]): OrderLine[] => orders.flatMap(({ lines }) => lines);

/** Lines that wait for the supplier's answer. */
export const waiting = ({ status, exception }: OrderLine) => status === 'toConfirm' && !exception;
/** Lines that the supplier still has to deliver, or that are not in stock yet. */
export const awaitingStock = ({ status, exception }: OrderLine) => status === 'available' && !exception;
/** Corrects rounding errors: 33.4 − 20 must be 13.4. */
export const rounded = (weight: number) => Math.round(weight * 100) / 100;
/** The weight for which deliveries can still be booked. */
export const bookableWeight = (line: OrderLine) =>
  awaitingStock(line) && !line.signedInAt ? rounded(orderedWeight(line) - line.bookedWeight) : 0;

export function answer(lines: OrderLine[], status: 'available' | 'unavailable') {
  for (const line of lines) line.status = status;
}

export function startDelivery(lines: OrderLine[]) {
  for (const line of lines) line.delivering = true;
}

const arrivedWeight = ({ arrivals, weighedWeight }: OrderLine) =>
  arrivals.reduce((sum, { weight }) => sum + weight, weighedWeight);

/** Signs in a part of a line at the warehouse, or the rest of it. */
export function arrive(line: OrderLine, weight = orderedWeight(line) - arrivedWeight(line)) {
  if (weight <= 0) return;
  line.arrivals.push({ weight, at: new Date() });
  if (arrivedWeight(line) >= orderedWeight(line)) line.signedInAt ??= new Date();
}

export function signIn(lines: OrderLine[]) {
  for (const line of lines) arrive(line);
}

/** Adds a weighed delivery to the stock. For some lines, the weight is a little short. */
function takeIntoStock(line: OrderLine, weight: number, at: Date) {
  line.weighedWeight += weight;
  line.stockedWeight = Math.round(line.weighedWeight * (line.id % 3 === 0 ? 0.985 : 1) * 100) / 100;
  line.stockedAt = at;
  if (line.weighedWeight >= orderedWeight(line)) line.status = 'stockedIn';
}

/** A time on the day that is `offset` days from now. */
export function day(offset: number, hour = 0, minute = 0): Date {
  const date = new Date();
  date.setDate(date.getDate() + offset);
  date.setHours(hour, minute, 0, 0);
  return date;
}

interface Sample {
  bType: number;
  warehouse: number;
  lines: number;
  status: LineStatus;
  /** The day of arrival, in days from today. */
  arrives?: number;
  exception?: ExceptionCode;
  isSubSupplied?: boolean;
  /** The progress of the first line. */
  first?: Partial<Pick<OrderLine, 'delivering' | 'signedInAt'>>;
}

const morning: Sample[] = [
  { bType: 1, warehouse: 0, lines: 5, status: 'toConfirm' },
  { bType: 2, warehouse: 0, lines: 1, status: 'toConfirm' },
  { bType: 3, warehouse: 1, lines: 12, status: 'toConfirm', isSubSupplied: true },
  { bType: 31, warehouse: 2, lines: 30, status: 'toConfirm' },
  { bType: 1, warehouse: 0, lines: 4, status: 'available' },
  { bType: 1, warehouse: 0, lines: 2, status: 'available', first: { delivering: true } },
  { bType: 2, warehouse: 1, lines: 6, status: 'available', isSubSupplied: true },
  { bType: 4, warehouse: 2, lines: 3, status: 'available' },
  { bType: 1, warehouse: 1, lines: 2, status: 'available', exception: 8 },
  { bType: 3, warehouse: 0, lines: 1, status: 'toConfirm', exception: 7 },
  {
    bType: 5,
    warehouse: 2,
    lines: 3,
    status: 'available',
    exception: 9,
    first: { signedInAt: day(0, 5, 40) },
  },
];

const lastWeek: Sample[] = [0, -1, -2, -3, -5].flatMap((arrives, at) => [
  { bType: 1, warehouse: 0, lines: 3 + at, status: 'stockedIn', arrives } as const,
  { bType: 2, warehouse: at % 3, lines: 2, status: 'stockedIn', arrives } as const,
]);

/** Orders of past months, for the statistics. */
const earlier: Sample[] = [-9, -16, -27, -44, -75, -130, -170].map((arrives, at) => ({
  bType: 1,
  warehouse: at % 3,
  lines: 2 + at,
  status: 'stockedIn',
  arrives,
}));

/** A supplier with 500 lines in one morning, to test how fast the lists are. */
const largeMorning: Sample[] = Array.from({ length: 20 }, (_, at) => ({
  bType: (at % 3) + 1,
  warehouse: at % 3,
  lines: 25,
  status: 'toConfirm',
}));
const largeSupplier = 7203;

function makeOrder(sample: Sample, at: number, supplierId: number): PurchaseOrder {
  const { bType, warehouse, lines, status, arrives = 1, exception, isSubSupplied = false, first } = sample;
  const order: PurchaseOrder = {
    id: supplierId * 1000 + at + 1,
    bType,
    warehouse: warehouses[warehouse]!,
    placedAt: day(arrives - 1, 5, 12 + at),
    arrivesAt: day(arrives, 6 + (at % 3)),
    lines: [],
    isRated: false,
    isSubSupplied,
  };
  order.lines = Array.from({ length: lines }, (_, index) => {
    const line: OrderLine = {
      id: order.id * 100 + index + 1,
      order,
      goods: goods[(at * 7 + index) % goods.length]!,
      count: ((at + index * 3) % 9) + 1,
      status,
      exception,
      delivering: false,
      bookedWeight: 0,
      arrivals: [],
      weighedWeight: 0,
      stockedWeight: 0,
      ...(index === 0 && first),
    };
    if (status === 'stockedIn') {
      line.signedInAt = order.arrivesAt;
      takeIntoStock(line, orderedWeight(line), day(arrives, 7, 20 + index));
    }
    return line;
  });
  return order;
}

const ordersOf = supplierState(supplierId =>
  [...(supplierId === largeSupplier ? largeMorning : morning), ...lastWeek, ...earlier].map((sample, at) =>
    makeOrder(sample, at, supplierId),
  ),
);

/** How long the warehouse takes to weigh a line after its arrival, in milliseconds. */
const weighingTime = 10_000;

/** All purchase orders of a supplier as they stand now. */
export function purchaseOrders(call: Parameters<typeof ordersOf>[0]): PurchaseOrder[] {
  const orders = ordersOf(call);
  const isWeighed = ({ at }: { at: Date }) => at.getTime() < Date.now() - weighingTime;
  for (const line of allLines(orders)) {
    for (const { weight } of line.arrivals.filter(isWeighed)) takeIntoStock(line, weight, new Date());
    line.arrivals = line.arrivals.filter(arrival => !isWeighed(arrival));
  }
  return orders;
}
