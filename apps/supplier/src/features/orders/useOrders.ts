import { type Asked, useAnswer } from '../../ui/useAnswer';
import { fetchOrders } from './api';
import { type ProcurementOrder, prepareOrders } from './records';

interface Options {
  /** A reload that is refused or fails leaves the earlier orders; otherwise they go with its start. */
  keeps?: boolean;
  onLoaded?: (orders: ProcurementOrder[]) => void;
}

/** The orders that a sub-list shows, once the order tab asks it to load. */
export function useOrders(
  filter: Parameters<typeof fetchOrders>[0],
  { keeps = false, onLoaded }: Options = {},
): Asked<ProcurementOrder[]> {
  const ask = async () => {
    const orders = await fetchOrders(filter);
    return orders && prepareOrders(orders);
  };
  return useAnswer(ask, [], { waits: true, clears: !keeps, keeps, onAnswer: onLoaded });
}
