import { minus, plus } from '../../../core/format/decimals';
import type { BookingOrderItem, BookingSku, DeliveryBooking, WaitBookingOrder } from './api';

/** The event that shows in the lists of orders that these lines have been booked. */
export const linesBooked = 'linesBooked';

/** All lines of a delivery, with the id and the type of their order, which the server leaves out. */
export const linesOf = ({ poList }: DeliveryBooking): BookingOrderItem[] =>
  (poList ?? []).flatMap(({ fProcurementOrder, bTypeStr, procurementOrderItemList }) =>
    (procurementOrderItemList ?? []).map(line => ({ ...line, fProcurementOrder, bTypeStr })),
  );

/** The orders after a booking, with what can still be booked of them. */
export function withoutBooked(orders: WaitBookingOrder[], booked: BookingSku[]): WaitBookingOrder[] {
  const restOf = (line: BookingOrderItem) => {
    const found = booked.find(({ poiId }) => poiId === line.fProcurementItem);
    if (!found) return line;
    const rest = Number(minus(found.oriReservations ?? line.bookingWeight, found.amount));
    // The line may have been loaded since the booking.
    const bookingWeight = Math.min(line.bookingWeight, rest);
    const poiWeight = Number(plus(line.poiWeight, minus(line.bookingWeight, bookingWeight)));
    return bookingWeight > 0 ? { ...line, bookingWeight, poiWeight } : [];
  };
  return orders
    .map(order => ({
      ...order,
      procurementOrderItemList: (order.procurementOrderItemList ?? []).flatMap(restOf),
    }))
    .filter(({ procurementOrderItemList }) => procurementOrderItemList.length > 0);
}
