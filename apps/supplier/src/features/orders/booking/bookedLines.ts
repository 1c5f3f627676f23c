import type { BookingOrderItem, DeliveryBooking } from './api';

/** The lines of booked deliveries arrive without the id and the type of their order. */
export const withOrderFacts = (bookings: DeliveryBooking[]): DeliveryBooking[] =>
  bookings.map(booking => ({
    ...booking,
    poList: (booking.poList ?? []).map(order => {
      const { fProcurementOrder, bTypeStr, procurementOrderItemList } = order;
      return {
        ...order,
        procurementOrderItemList: (procurementOrderItemList ?? []).map(line => ({
          ...line,
          fProcurementOrder,
          bTypeStr,
        })),
      };
    }),
  }));

/** All that a delivery brings, order by order. */
export const linesOf = ({ poList }: DeliveryBooking): BookingOrderItem[] =>
  poList.flatMap(({ procurementOrderItemList }) => procurementOrderItemList);
