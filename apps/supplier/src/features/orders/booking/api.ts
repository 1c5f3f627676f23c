import type { History } from '@zv/host';
import { api } from '../../../core/server/api';
import { accepted, taken } from '../../../core/server/envelope';
import { orderNodeService } from '../../../core/server/orderNodeService';

export type Id = number | string;

/** Where a warehouse stands. */
export interface WarehousePlace {
  id?: Id;
  lat: Id;
  lng: Id;
  name: string;
  address: string;
}

/** A purchase order that still has lines to book a delivery for. */
export interface WaitBookingOrder {
  fProcurementOrder: Id;
  /** 1 预采, 2 晨采, 3 补采, 4 直采, 5 pop预采, 31 司机补采 */
  bType: number;
  warehouseName: string;
  globalWarehouse: Id;
  wareHouse?: WarehousePlace | null;
  arrivalTimeStr: string;
  subSupplier?: unknown;
  fProcurementItem?: Id;
  procurementOrderItemList: BookingOrderItem[];
  /** Set on the phone: whether the order's entry is open. */
  openFlag?: boolean;
}

/** A booked delivery. */
export interface DeliveryBooking {
  bookId: Id;
  receivingStartTimeStr: string;
  warehouseName: string;
  receivingPort: string;
  bookAmount: number;
  /** 1: the warehouse's own people are to unload. */
  unloadType?: Id;
  globalWarehouse: Id;
  wareHouse?: WarehousePlace | null;
  poList: { fProcurementOrder: Id; bTypeStr?: string; procurementOrderItemList: BookingOrderItem[] }[];
  openFlag?: boolean;
}

/** One line of a purchase order, before or after its booking. */
export interface BookingOrderItem {
  fProcurementOrder: Id;
  fProcurementItem: Id;
  skuId: Id;
  skuName: string;
  skuUnit: string;
  /** Ordered. */
  expectWeight: number;
  /** Already booked. */
  poiWeight: number;
  /** The amount that can still be booked. In a booked delivery, the amount that it brings. */
  bookingWeight: number;
  /** 0 standard goods, anything else fresh goods. */
  isWeight: Id;
  /** 1 正常预约, 2 固定预约, 3 紧急预约, 4 RDC预约 */
  bookType?: number;
  bTypeStr?: string;
  lastPrice?: number | null;
  subSupplier?: unknown;
  mnPoId?: Id;
  isYeXiao?: number;
  globalWarehouse?: Id;
}

/** One line of a booking request. */
export interface BookingSku {
  poiId: Id;
  skuId: Id;
  amount: Id;
  oriReservations?: number;
  isWeight?: Id;
}

/** A free slot at a receiving port of the warehouse. */
export interface ReceivePort {
  receivePortId: Id;
  receivePortName: string;
  /** Hour and minute: "7:00". */
  beginStr: string;
  endStr: string;
  beginBookHour: number;
  endBookHour: number;
  appointmentConfigId: Id;
}

/** `type` 2: orders that can be booked. `type` 1: booked deliveries, with `bookStatus` 5 those signed in. */
type Filter = { type: 1; bookStatus?: 5 } | { type: 2; bookStatus?: 1; poId?: string };

export const fetchBookingOrders = <Entry>(filter: Filter) => api.bookingOrder<Entry[] | null>({ ...filter });

/** Returns whether the server accepted it. The user has been told of a refusal. */
export const cancelDelivery = ({ bookId }: DeliveryBooking) =>
  taken(api.bookingCancel({ bookingId: bookId }));

/** Tells the warehouse that the driver has arrived with a booked delivery. */
export const { signinFromApp } = orderNodeService;

export interface Delivery {
  /** Whole seconds. */
  date: number;
  globalWarehouseId: Id;
  skuList: BookingSku[];
}

export interface UsablePorts {
  /** Sent with the booking. The server accepts only the token of its latest answer. */
  token: string;
  ports: ReceivePort[];
}

/** The free ports of a day; `undefined` when the server refused. */
export async function preOccupyPorts(delivery: Delivery): Promise<UsablePorts | undefined> {
  type Answer = { token?: string; usableReceivePortList?: ReceivePort[] } | null;
  const answer = await accepted(api.preOccupyWarehousePort<Answer>({ ...delivery }));
  if (answer === undefined) return undefined;
  return { token: answer?.token ?? '', ports: answer?.usableReceivePortList ?? [] };
}

interface Reservation extends Delivery {
  preBookingUUId: string;
  unloadType: number;
  /** When the vehicle sets out, in whole seconds. */
  setOutTime: number;
}

/** Books a delivery. Returns whether the server accepted it. */
export function bookPort(port: ReceivePort, reservation: Reservation): Promise<boolean> {
  const { beginStr, beginBookHour, endBookHour, receivePortId, receivePortName, appointmentConfigId } = port;
  return taken(
    api.createReservationOrders({
      beginStr,
      beginBookHour,
      endBookHour,
      receivePortId,
      receivePortName,
      appointmentConfigId,
      ...reservation,
    }),
  );
}

/** What the screen that reserves a port is opened with. */
export interface ReservationParams {
  skuList: BookingSku[];
  globalWarehouseId: Id;
  warehouseName?: string;
  /** The total of all lines. Missing when a delivery is booked again. */
  amount?: number;
  /** Called after a successful booking. */
  callback?: () => void;
  /** Closes the screen and shows the booked deliveries: the user sees whether the booking was made. */
  showBooked?: (screen: History) => void;
}

export const reservationParams = (params: ReservationParams) => ({
  _AndroidView: { fullScreen: true, isTextBlack: true },
  ...params,
});
