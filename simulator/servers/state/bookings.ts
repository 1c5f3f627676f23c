/*
 * Keeps a supplier's delivery bookings, from the checked request to the arrival at the warehouse.
 * deliveryOf validates the goods and the day, preOccupy issues a token with the free slots, and
 * book accepts that token for the same delivery. cancel and signIn act on a booking that is not
 * signed in yet. A booking raises bookedWeight on the order lines it holds and cancel lowers it
 * again, so bookings and purchase orders must change together.
 */
import { randomUUID } from 'node:crypto';
import { type Call, Refusal } from '../call';
import { supplierState } from '../World';
import { allLines, arrive, bookableWeight, day, type OrderLine, purchaseOrders } from './purchaseOrders';
import { type Warehouse, warehouses } from './warehouses';

export interface Booking {
  id: number;
  warehouse: Warehouse;
  port: string;
  startsAt: Date;
  /** 1 正常预约, 2 固定预约, 3 紧急预约, 4 RDC预约 */
  bookType: number;
  unloadType: number;
  lines: BookedLine[];
  isSignedIn: boolean;
}

export interface BookedLine {
  line: OrderLine;
  weight: number;
}

/** The goods and the day of a delivery. */
interface Delivery {
  warehouse: Warehouse;
  date: Date;
  lines: BookedLine[];
}

const stateOf = supplierState(() => ({
  bookings: undefined as Booking[] | undefined,
  /** Only the latest pre-occupation can be booked. */
  occupied: undefined as { token: string; delivery: string } | undefined,
}));

/**
 * Warehouses are compared by identity, so an order must refer to the very object in the warehouses
 * list.
 */
const amountsLeft = (warehouse: Warehouse, lines: OrderLine[]): BookedLine[] =>
  lines
    .filter(line => line.order.warehouse === warehouse && bookableWeight(line) > 0)
    .map(line => ({ line, weight: bookableWeight(line) }));

/** Two deliveries are booked from the start. The second one was arranged by the platform. */
function firstBookings(call: Call): Booking[] {
  const lines = allLines(purchaseOrders(call));
  const [fresh, , frozen] = warehouses as [Warehouse, Warehouse, Warehouse];
  const samples = [
    { warehouse: fresh, bookType: 1, lines: amountsLeft(fresh, lines).slice(-2) },
    { warehouse: frozen, bookType: 4, lines: amountsLeft(frozen, lines).slice(0, 1) },
  ];
  return samples
    .filter(sample => sample.lines.length > 0)
    .map((sample, at) => {
      // Reserves the goods as book does. Otherwise they could be booked again, and cancel would
      // subtract a weight that was not added.
      for (const { line, weight } of sample.lines) line.bookedWeight += weight;
      return {
        ...sample,
        id: call.supplierId * 10_000 + at + 1,
        port: sample.warehouse.ports[1]!,
        startsAt: day(1, 7 + at),
        unloadType: at,
        isSignedIn: false,
      };
    });
}

export function bookingsOf(call: Call): Booking[] {
  const state = stateOf(call);
  // Created on first use and then kept, because firstBookings changes the orders and must not run
  // twice. A list emptied by cancel stays empty, since it is still defined.
  state.bookings ??= firstBookings(call);
  return state.bookings;
}

const openingHours = [5, 7, 9, 14, 20, 22];
const latestDay = 3;

/** The free hours of a warehouse's ports; other suppliers have taken some. */
function freeSlots(call: Call, { warehouse, date }: Delivery) {
  const slots = warehouse.ports.flatMap((port, at) =>
    openingHours.map(opening => {
      // Ports at odd positions open one hour later, with 22 as the limit: 5 becomes 6, but 22
      // stays 22.
      const hour = Math.min(opening + (at % 2), 22);
      const startsAt = new Date(date);
      startsAt.setHours(hour, 0, 0, 0);
      return { port, portId: warehouse.id * 10 + at, hour, startsAt };
    }),
  );
  // The first rule depends on day, hour and port name alone, so preOccupy and book agree: on the
  // 12th at 9, a port with a name of four characters is taken, since 25 % 5 = 0. The plus signs
  // compare times, because two Date objects are not equal by themselves.
  const isTaken = ({ port, startsAt, hour }: (typeof slots)[number]) =>
    (startsAt.getDate() + hour + port.length) % 5 === 0 ||
    bookingsOf(call).some(booking => booking.port === port && +booking.startsAt === +startsAt);
  return slots.filter(slot => slot.startsAt > new Date() && !isTaken(slot));
}

/** Checks the sent amounts against the current orders. */
export function deliveryOf(
  call: Call,
  warehouseId: unknown,
  seconds: unknown,
  sent: { poiId: unknown; amount: unknown }[],
): Delivery {
  const warehouse = warehouses.find(({ id }) => id === Number(warehouseId));
  const date = new Date(Number(seconds) * 1000);
  if (!warehouse || sent.length === 0) throw new Refusal('预约信息有误');
  // The negated test also refuses an invalid date, whose comparisons are all false. The upper end
  // is exclusive, so the third day from today is the last one.
  if (!(date >= day(0) && date < day(latestDay + 1))) throw new Refusal('该日期不可预约');
  const lines = sent.map(({ poiId, amount }) => {
    const line = allLines(purchaseOrders(call)).find(({ id }) => id === Number(poiId));
    const weight = Number(amount);
    // Covers an unknown id as well, since undefined is not the warehouse.
    if (line?.order.warehouse !== warehouse) throw new Refusal('订单不存在');
    // Written as a negation so that an amount that is not a number is refused too.
    if (!(weight > 0 && weight <= bookableWeight(line)))
      throw new Refusal('预约量超过可预约量，请刷新后重试');
    return { line, weight };
  });
  return { warehouse, date, lines };
}

/**
 * Puts the warehouse, the time and each line with its weight, in the order sent, into one text
 * such as 3,1700000000000,15x20 that book can compare.
 */
const summary = ({ warehouse, date, lines }: Delivery) =>
  [warehouse.id, +date, ...lines.map(({ line, weight }) => `${line.id}x${weight}`)].join();

export function preOccupy(call: Call, delivery: Delivery) {
  const token = randomUUID();
  stateOf(call).occupied = { token, delivery: summary(delivery) };
  return { token, slots: freeSlots(call, delivery) };
}

interface Chosen {
  token: unknown;
  portId: unknown;
  hour: unknown;
  unloadType: unknown;
}

export function book(call: Call, delivery: Delivery, { token, portId, hour, unloadType }: Chosen) {
  const { occupied } = stateOf(call);
  // Both parts are needed: without a pre-occupation, a missing token would equal undefined, but
  // the delivery still differs.
  if (occupied?.token !== token || occupied?.delivery !== summary(delivery))
    throw new Refusal('预约信息已失效，请重新选择');
  // Computed again, because the hour may have passed since preOccupy listed it.
  const slot = freeSlots(call, delivery).find(
    free => free.portId === Number(portId) && free.hour === Number(hour),
  );
  if (!slot) throw new Refusal('该收货口已约满，请选择其他时间');
  const bookings = bookingsOf(call);
  // Comes after the checks, so that a refusal leaves the orders unchanged.
  for (const { line, weight } of delivery.lines) line.bookedWeight += weight;
  // The base value covers an empty list, for which the next id is the first one: 71010001 for
  // supplier 7101.
  const lastId = Math.max(call.supplierId * 10_000, ...bookings.map(({ id }) => id));
  bookings.push({
    id: lastId + 1,
    warehouse: delivery.warehouse,
    port: slot.port,
    startsAt: slot.startsAt,
    bookType: 1,
    unloadType: Number(unloadType),
    lines: delivery.lines,
    isSignedIn: false,
  });
  // Uses up the token, so that a repeated request cannot book the goods twice.
  stateOf(call).occupied = undefined;
}

function awaited(call: Call, bookingId: unknown): Booking {
  const booking = bookingsOf(call).find(({ id }) => id === Number(bookingId));
  if (!booking) throw new Refusal('预约单不存在');
  if (booking.isSignedIn) throw new Refusal('该预约单已签到');
  return booking;
}

export function cancel(call: Call, bookingId: unknown) {
  const booking = awaited(call, bookingId);
  for (const { line, weight } of booking.lines) line.bookedWeight -= weight;
  stateOf(call).bookings = bookingsOf(call).filter(other => other !== booking);
}

/** The distance in metres. The approximation is good enough for a warehouse gate. */
function distance({ lat, lng }: Warehouse, latitude: number, longitude: number): number {
  const metresOfDegree = 111_320;
  // A degree of longitude shrinks with the latitude: at 60 degrees it counts half.
  const east = (longitude - lng) * Math.cos((lat * Math.PI) / 180);
  return Math.hypot(latitude - lat, east) * metresOfDegree;
}
/**
 * In metres, or about 0.027 degrees of latitude.
 */
const reach = 3000;

interface Arrival {
  bookingId: unknown;
  warehouseId: unknown;
  latitude: unknown;
  longitude: unknown;
}

/** Signs the delivery in at the gate. The warehouse weighs it from now on. */
export function signIn(call: Call, { bookingId, warehouseId, latitude, longitude }: Arrival) {
  const booking = awaited(call, bookingId);
  if (booking.warehouse.id !== Number(warehouseId)) throw new Refusal('预约单与仓库不符');
  // Negated so that an undefined position, which makes the distance NaN, is refused.
  if (!(distance(booking.warehouse, Number(latitude), Number(longitude)) <= reach))
    throw new Refusal('您距离仓库位置有点远，请到仓库再签到');
  // From here on, awaited refuses this booking, so it can be neither cancelled nor signed in
  // again.
  booking.isSignedIn = true;
  for (const { line, weight } of booking.lines) arrive(line, weight);
}
