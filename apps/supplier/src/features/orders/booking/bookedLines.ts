import type { BookingOrderItem, DeliveryBooking } from './api';

/** All that a delivery brings, order by order. The lines arrive without the id and the type of their order. */
export const linesOf = ({ poList }: DeliveryBooking): BookingOrderItem[] =>
  (poList ?? []).flatMap(({ fProcurementOrder, bTypeStr, procurementOrderItemList }) =>
    (procurementOrderItemList ?? []).map(line => ({ ...line, fProcurementOrder, bTypeStr })),
  );
