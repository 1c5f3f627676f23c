import { compareStructural } from 'mobx';
import type { BookingOrderItem, BookingSku, Id, WaitBookingOrder } from './api';

/** One line that can be booked, with what the supplier entered for it. */
export interface BookingLineStatus {
  /** The amount to book, as it is edited. */
  reservations: Id;
  /** The most that can be booked. */
  oriReservations: number;
  bookType: number;
  skuId: Id;
  poiId: Id;
  isWeight: Id;
  skuName: string;
  selected?: boolean;
  /** The user has typed the amount. */
  isTyped?: boolean;
}

const areSelected = (lines: BookingLineStatus[]) =>
  lines.length > 0 && lines.every(({ selected }) => selected);
const allAlike = (values: unknown[]) => new Set(values).size <= 1;
const decimal = (value: Id) => Number.parseFloat(String(value));
const wholePart = (value: Id) => Number.parseInt(String(value), 10) || 0;

const statusesOf = ({ bType, procurementOrderItemList }: WaitBookingOrder) =>
  new Map<string, BookingLineStatus>(
    (procurementOrderItemList ?? []).map(({ fProcurementItem, skuId, skuName, isWeight, bookingWeight }) => [
      String(fProcurementItem),
      {
        reservations: bookingWeight ?? '',
        oriReservations: bookingWeight,
        bookType: bType,
        skuId,
        poiId: fProcurementItem,
        isWeight,
        skuName,
      },
    ]),
  );

export const differentTypes = '仅可预约同一类型预约单';

/**
 * The selected lines and their amounts. All of them go to one warehouse: a tick on another warehouse's line is
 * refused, and the reason is returned. Each row subscribes by itself, so that a tick redraws one row.
 */
export class BookingSelection {
  /** By the order's id, then by the line's. */
  private readonly orderListStatus: Map<string, Map<string, BookingLineStatus>>;
  private readonly listeners = new Set<() => void>();
  /** The warehouse of the selected lines; empty while nothing is selected. */
  currentWarehouse: Id = '';

  /**
   * The goods that have lost their tick or their typed amount, because another amount can be booked now. The
   * list empties it when the user has been told.
   */
  outdated: string[] = [];

  /** Counts the loads that have changed what would be booked. */
  readonly changes: number = 0;

  /**
   * Nothing is selected at first. After a reload, lines keep their tick and their typed amount. If another
   * amount can be booked now, they keep them only if the user has typed an amount that still fits.
   */
  constructor(
    readonly orders: readonly WaitBookingOrder[],
    former?: BookingSelection,
  ) {
    this.orderListStatus = new Map(orders.map(order => [String(order.fProcurementOrder), statusesOf(order)]));
    if (former) this.outdated = [...former.outdated];
    for (const [order, lines] of this.orderListStatus) {
      for (const [line, now] of lines) {
        const before = former?.orderListStatus.get(order)?.get(line);
        if (before) lines.set(line, this.reloaded(before, now));
      }
    }
    if (this.selectedLines.length > 0) this.currentWarehouse = former!.currentWarehouse;
    if (former) this.changes = former.changes + Number(!compareStructural(former.delivery, this.delivery));
  }

  private reloaded(before: BookingLineStatus, now: BookingLineStatus): BookingLineStatus {
    const { oriReservations } = now;
    if (before.oriReservations === oriReservations) return before;
    const amount = wholePart(before.reservations);
    // If just this amount is missing, it has been booked, perhaps on another page.
    if (Math.abs(before.oriReservations - amount - oriReservations) < 0.01) return now;
    if (before.isTyped && amount <= oriReservations) return { ...before, oriReservations };
    if (before.isTyped || before.selected) this.outdated.push(now.skuName);
    return now;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private publish() {
    if (this.selectedLines.length === 0) this.currentWarehouse = '';
    for (const listener of this.listeners) listener();
  }

  private linesOf = (order: Id) => [...(this.orderListStatus.get(String(order))?.values() ?? [])];

  private change(order: Id, line: Id, change: Partial<BookingLineStatus>) {
    const lines = this.orderListStatus.get(String(order));
    const status = lines?.get(String(line));
    if (status) lines!.set(String(line), { ...status, ...change });
  }

  private select(order: Id, selected: boolean) {
    for (const { poiId } of this.linesOf(order)) this.change(order, poiId, { selected });
  }

  statusOf = ({ fProcurementOrder, fProcurementItem }: BookingOrderItem): BookingLineStatus | undefined =>
    this.orderListStatus.get(String(fProcurementOrder))?.get(String(fProcurementItem));

  /** An order without lines is never selected. */
  hasOrder = ({ fProcurementOrder }: WaitBookingOrder): boolean =>
    areSelected(this.linesOf(fProcurementOrder));

  hasAll = (): boolean => areSelected(this.allLines);

  private isElsewhere = (warehouse: Id) =>
    this.currentWarehouse !== '' && this.currentWarehouse !== warehouse;

  /** `before` is the box's value before the tap, here and below. */
  poCheckBoxChecked = (order: Id, before: boolean, warehouse: Id): string | undefined => {
    if (!before && this.isElsewhere(warehouse)) return '请选择同一仓库的订单';
    if (!before) this.currentWarehouse = warehouse;
    this.select(order, !before);
    this.publish();
  };

  poiCheckBoxChecked = (order: Id, line: Id, before: boolean, warehouse: Id): string | undefined => {
    if (!before && this.isElsewhere(warehouse)) return '请选择同一仓库的sku';
    if (!before) this.currentWarehouse = warehouse;
    this.change(order, line, { selected: !before });
    this.publish();
  };

  allCheckBoxChecked = (before: boolean): string | undefined => {
    const warehouses = this.orders.map(({ globalWarehouse }) => globalWarehouse);
    if (!before && !allAlike(warehouses.map(String))) return '请选择同一仓库的订单';
    if (!before) this.currentWarehouse = warehouses[0] ?? '';
    for (const { fProcurementOrder } of this.orders) this.select(fProcurementOrder, !before);
    this.publish();
  };

  /** Only whole amounts can be typed. */
  chkLast = (text: string, order: Id, line: Id) => {
    const whole = Number.parseInt(text, 10);
    this.change(order, line, { reservations: Number.isNaN(whole) ? '' : String(whole), isTyped: true });
    this.publish();
  };

  private get allLines(): BookingLineStatus[] {
    return this.orders.flatMap(({ fProcurementOrder }) => this.linesOf(fProcurementOrder));
  }

  private get selectedLines(): BookingLineStatus[] {
    return this.allLines.filter(({ selected }) => selected);
  }

  /** The orders that have selected lines. */
  get selectedOrders(): Id[] {
    return this.orders
      .map(({ fProcurementOrder }) => fProcurementOrder)
      .filter(order => this.linesOf(order).some(({ selected }) => selected));
  }

  totalReservation = (): number =>
    this.selectedLines.reduce((sum, { reservations }) => sum + wholePart(reservations), 0);

  /** Why the selected lines cannot go into one delivery. */
  refusal(): string | undefined {
    const lines = this.selectedLines;
    if (!allAlike(lines.map(({ bookType }) => bookType))) return differentTypes;
    if (lines.some(({ reservations, oriReservations }) => decimal(reservations) > decimal(oriReservations)))
      return '实际预约量不能超过订单可预约量';
    if (lines.some(({ reservations }) => !(decimal(reservations) > 0))) return 'sku预约量必须大于0';
    if (!allAlike(lines.map(({ isWeight }) => String(isWeight)))) return '标品、生鲜不能同时预约';
  }

  /** The selected lines, in the form in which `ReservationPort` expects them. */
  get delivery() {
    const { currentWarehouse } = this;
    const skuList: BookingSku[] = this.selectedLines.map(
      ({ poiId, skuId, reservations, oriReservations, isWeight }) => ({
        poiId,
        skuId,
        amount: reservations,
        oriReservations,
        isWeight,
      }),
    );
    return {
      globalWarehouseId: currentWarehouse,
      warehouseName: this.orders.find(
        ({ globalWarehouse }) => String(globalWarehouse) === String(currentWarehouse),
      )?.warehouseName,
      amount: this.totalReservation(),
      skuList,
    };
  }
}
