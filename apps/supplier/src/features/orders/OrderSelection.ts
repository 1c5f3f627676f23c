import { plus } from '../../core/format/decimals';
import { type ProcurementOrder, type ProcurementOrderItem, prepareOrders } from './records';

export type Id = number | string;

/** Which lines of the shown orders are selected. Each row listens for itself, so that a tick draws one row again. */
export class OrderSelection {
  private orders: ProcurementOrder[] = [];
  /** The selected line ids of each order. */
  private checkList = new Map<Id, Set<Id>>();
  private readonly listeners = new Set<() => void>();
  /** Whether the next load selects the lines that are new. */
  selectsNew = true;
  /** The amount of the selected lines: a text with two decimals, or 0 after everything was deselected at once. */
  moneyCount: string | 0 = '0';

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private publish(moneyCount?: 0) {
    const selected = this.orders.flatMap(order => order.items.filter(line => this.hasLine(line)));
    this.moneyCount = moneyCount ?? plus(...selected.map(({ amount }) => amount));
    for (const listener of this.listeners) listener();
  }

  /** Shows loaded orders. Lines that stood there before stay selected or not. */
  show(orders: ProcurementOrder[]) {
    const known = new Set(this.orders.flatMap(order => idsOf(order)));
    const isSelected = (line: ProcurementOrderItem) =>
      known.has(line.id) ? this.hasLine(line) : this.selectsNew;
    this.checkList = new Map(
      orders.map(order => [order.fProcurementOrder, new Set(idsOf(order, isSelected))]),
    );
    this.orders = orders;
    this.selectsNew = true;
    this.publish();
    if (orders.length === 0) this.moneyCount = '0';
  }

  /** Selects everything, also what the next load brings. */
  startAnew() {
    this.selectsNew = true;
    this.selectAll(true);
  }

  /** Takes answered lines out, and orders that have no others. Gives the orders that are left. */
  takeAway(ids: readonly Id[]): ProcurementOrder[] {
    const isAnswered = ({ id }: ProcurementOrderItem) => ids.includes(id);
    const left = this.orders.flatMap(order => {
      if (!order.items.some(isAnswered)) return order;
      const items = order.items.filter(line => !isAnswered(line));
      return items.length > 0 ? { ...order, items } : [];
    });
    this.show(prepareOrders(left));
    return left;
  }

  selectAll(selected: boolean) {
    this.checkList = new Map(
      this.orders.map(order => [order.fProcurementOrder, new Set(selected ? idsOf(order) : [])]),
    );
    this.publish(selected ? undefined : 0);
  }

  /** `before` is the box's value before the tap, here and below. */
  toggleAll = (before: boolean) => this.selectAll(!before);

  toggleOrder = (before: boolean, order: ProcurementOrder) => {
    this.checkList.set(order.fProcurementOrder, new Set(before ? [] : idsOf(order)));
    this.publish();
  };

  toggleLine = (before: boolean, { id, fProcurementOrder }: ProcurementOrderItem) => {
    const ids = this.checkList.get(fProcurementOrder);
    if (before) ids?.delete(id);
    else ids?.add(id);
    this.publish();
  };

  hasLine = ({ id, fProcurementOrder }: ProcurementOrderItem): boolean =>
    this.checkList.get(fProcurementOrder)?.has(id) ?? false;

  /** An order without lines is never selected. */
  hasOrder = ({ fProcurementOrder, items }: ProcurementOrder): boolean =>
    items.length > 0 && this.checkList.get(fProcurementOrder)?.size === items.length;

  hasAll = (): boolean => this.orders.every(order => order.items.length === 0 || this.hasOrder(order));

  lineIds = (): Id[] => this.orders.flatMap(order => order.items.filter(this.hasLine).map(({ id }) => id));
}

const idsOf = ({ items }: ProcurementOrder, isMeant: (line: ProcurementOrderItem) => boolean = () => true) =>
  items.filter(isMeant).map(({ id }) => id);
