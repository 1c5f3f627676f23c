import { plus } from '../../core/format/decimals';
import { type ProcurementOrder, type ProcurementOrderItem, prepareOrders } from './records';

export type Id = number | string;

/** Which lines are selected. Each row subscribes by itself, so that a tap renders only its own row again. */
export class OrderSelection {
  private orders: ProcurementOrder[] = [];
  private selected = new Set<Id>();
  private readonly listeners = new Set<() => void>();
  /** The sum of the selected lines: a text with two decimals, or 0 after 全选 was switched off. */
  moneyCount: string | 0 = 0;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private get lines(): ProcurementOrderItem[] {
    return this.orders.flatMap(({ items }) => items);
  }

  private publish(moneyCount?: 0) {
    this.moneyCount = moneyCount ?? plus(...this.selectedLines.map(({ amount }) => amount));
    for (const listener of this.listeners) listener();
  }

  /**
   * Takes loaded orders. Lines that were in the list before stay selected or unselected. New lines are selected
   * only if all others are: a user who has chosen some lines must not answer others with them.
   */
  show(orders: ProcurementOrder[]) {
    const known = new Set(idsOf(this.lines));
    const selectsNew = this.hasAll();
    this.orders = orders;
    this.selected = new Set(
      idsOf(this.lines).filter(id => (known.has(id) ? this.selected.has(id) : selectsNew)),
    );
    this.publish();
  }

  /** Removes answered lines and unselects the others. Returns the orders that are left. */
  takeAway(ids: readonly Id[]): ProcurementOrder[] {
    const left = prepareOrders(
      this.orders
        .map(order => ({ ...order, items: order.items.filter(({ id }) => !ids.includes(id)) }))
        .filter(({ items }) => items.length > 0),
    );
    this.selected.clear();
    this.show(left);
    return left;
  }

  selectAll(selected: boolean) {
    this.selected = new Set(selected ? idsOf(this.lines) : []);
    this.publish(selected ? undefined : 0);
  }

  /** In this and the next two methods, `before` tells whether the box was ticked before the tap. */
  toggleAll = (before: boolean) => this.selectAll(!before);

  toggleOrder = (before: boolean, { items }: ProcurementOrder) => {
    for (const { id } of items) this.selected[before ? 'delete' : 'add'](id);
    this.publish();
  };

  toggleLine = (before: boolean, { id }: ProcurementOrderItem) => {
    this.selected[before ? 'delete' : 'add'](id);
    this.publish();
  };

  hasLine = ({ id }: ProcurementOrderItem): boolean => this.selected.has(id);

  /** An order without lines is never selected. */
  hasOrder = ({ items }: ProcurementOrder): boolean => items.length > 0 && items.every(this.hasLine);

  hasAll = (): boolean => this.lines.every(this.hasLine);

  get selectedLines(): ProcurementOrderItem[] {
    return this.lines.filter(this.hasLine);
  }

  lineIds = (): Id[] => idsOf(this.selectedLines);
}

const idsOf = (lines: ProcurementOrderItem[]) => lines.map(({ id }) => id);
