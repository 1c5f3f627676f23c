/*
 * Lists the orders that still have weight to book and the bookings made from them, and takes a
 * delivery from holding a port through booking to signing in or cancelling. The handlers mostly
 * check and reshape data, while the bookings themselves are kept by the functions of
 * state/bookings. Holding a port comes before booking it, because the token from the first call
 * returns with the second.
 */
import { type Call, type Handlers, list, Refusal } from '../call';
import {
  type BookedLine,
  type Booking,
  book,
  bookingsOf,
  cancel,
  deliveryOf,
  preOccupy,
  signIn,
} from '../state/bookings';
import {
  bookableWeight,
  type OrderLine,
  orderedWeight,
  orderTypes,
  type PurchaseOrder,
  purchaseOrders,
  rounded,
  withLines,
} from '../state/purchaseOrders';
import { placeOf } from '../state/warehouses';
import { timeText } from '../state/wireOrders';

/** The order's id for a supplier who delivers it for another one. */
const ownId = ({ id }: PurchaseOrder) => id + 40_000_000;

/**
 * `bookingWeight` depends on the caller: for an awaiting order it is the weight that can still be
 * booked, for a booking the weight booked on this line.
 */
const lineRecord = (line: OrderLine, bookingWeight: number) => ({
  fProcurementItem: line.id,
  skuId: line.goods.id,
  skuName: line.goods.name,
  skuUnit: line.goods.priceUnit,
  expectWeight: orderedWeight(line),
  poiWeight: rounded(line.bookedWeight),
  bookingWeight: rounded(bookingWeight),
  isWeight: line.goods.isWeight,
  lastPrice: line.goods.price,
  subSupplier: Number(line.order.isSubSupplied),
  mnPoId: ownId(line.order),
  isYeXiao: Number(line.order.bType === 4),
  globalWarehouse: line.order.warehouse.id,
});

/**
 * The order's own fields are split from its lines. An order without lines gets no fProcurementItem
 * instead of failing.
 */
const awaitingRecord = ({ lines, ...order }: PurchaseOrder) => ({
  fProcurementOrder: order.id,
  bType: order.bType,
  warehouseName: order.warehouse.name,
  globalWarehouse: order.warehouse.id,
  wareHouse: placeOf(order.warehouse),
  arrivalTimeStr: timeText(order.arrivesAt),
  subSupplier: Number(order.isSubSupplied),
  fProcurementItem: lines[0]?.id,
  procurementOrderItemList: lines.map(line => ({
    fProcurementOrder: order.id,
    ...lineRecord(line, bookableWeight(line)),
  })),
});

/**
 * Picks one order's lines out of a booking that may hold several orders. Orders are compared by
 * identity, so the lines must point to the same order object.
 */
const orderRecord = (lines: BookedLine[], order: PurchaseOrder, bookType: number) => ({
  fProcurementOrder: order.id,
  bTypeStr: orderTypes[order.bType],
  procurementOrderItemList: lines
    .filter(({ line }) => line.order === order)
    .map(({ line, weight }) => ({ ...lineRecord(line, weight), bookType })),
});

/**
 * The Set reduces the lines to their distinct orders: three lines from orders A, A and B give a
 * poList of two entries, A with two items and B with one.
 */
const bookingRecord = ({ id, warehouse, port, startsAt, bookType, unloadType, lines }: Booking) => ({
  bookId: id,
  receivingStartTimeStr: timeText(startsAt),
  warehouseName: warehouse.name,
  receivingPort: port,
  bookAmount: rounded(lines.reduce((sum, { weight }) => sum + weight, 0)),
  unloadType,
  globalWarehouse: warehouse.id,
  wareHouse: placeOf(warehouse),
  poList: [...new Set(lines.map(({ line }) => line.order))].map(order => orderRecord(lines, order, bookType)),
});

/**
 * Holding and booking both build the delivery from the same request fields, so the client has to
 * send the warehouse, date and goods each time.
 */
const sentDelivery = (call: Call) =>
  deliveryOf(call, call.body.globalWarehouseId, call.body.date, list(call.body.skuList));

/**
 * The `bookStatus` that asks for signed-in bookings. Any other value asks for those not signed in
 * yet.
 */
const signedIn = 5;

export const supplier: Handlers = {
  '/booking/orders': call => {
    const { type, bookStatus, poId = '' } = call.body;
    // Reading them also books the deliveries that exist from the start.
    const bookings = bookingsOf(call);
    if (Number(type) === 1) {
      const wanted = Number(bookStatus) === signedIn;
      return bookings.filter(({ isSignedIn }) => isSignedIn === wanted).map(bookingRecord);
    }
    // A sub-supplied order is searched by its shifted id: order 123 is found as 40000123. Part of
    // a number is enough, and an empty search matches every order.
    const isFound = (order: PurchaseOrder) =>
      String(order.isSubSupplied ? ownId(order) : order.id).includes(String(poId).trim());
    return withLines(purchaseOrders(call), line => bookableWeight(line) > 0)
      .filter(isFound)
      .map(awaitingRecord);
  },

  '/booking/cancelBooking': call => cancel(call, call.body.bookingId),

  '/booking/preOccupyWarehousePort': call => {
    // Each slot lasts one hour. Port 7 at hour 9 runs from 9:00 to 10:00 and gets the
    // appointmentConfigId 709. The factor 100 leaves room for the hour, so ports don't share ids.
    const { token, slots } = preOccupy(call, sentDelivery(call));
    return {
      token,
      usableReceivePortList: slots.map(({ port, portId, hour }) => ({
        receivePortId: portId,
        receivePortName: port,
        beginStr: `${hour}:00`,
        endStr: `${hour + 1}:00`,
        beginBookHour: hour,
        endBookHour: hour + 1,
        appointmentConfigId: portId * 100 + hour,
      })),
    };
  },

  '/booking/bookingWarehousePort': call => {
    const { preBookingUUId, receivePortId, beginBookHour, unloadType, setOutTime } = call.body;
    // Written as a negation so that a missing or unreadable time, which becomes NaN, is refused
    // too.
    if (!(Number(setOutTime) > 0)) throw new Refusal('请选择发车时间');
    book(call, sentDelivery(call), {
      token: preBookingUUId,
      portId: receivePortId,
      hour: beginBookHour,
      unloadType,
    });
  },
};

export const second: Handlers = {
  'POST /booking/signinFromApp': call => {
    const { globalWarehouseId, bookingCode, driverPhone, latitude, longitude } = call.body;
    // Only the presence of a phone number is checked here, before signIn gets the booking,
    // warehouse and position.
    if (!driverPhone) throw new Refusal('请填写司机手机号');
    signIn(call, { bookingId: bookingCode, warehouseId: globalWarehouseId, latitude, longitude });
  },
};
