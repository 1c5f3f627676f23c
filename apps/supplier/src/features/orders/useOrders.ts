import { useAnswer } from '../../ui/useAnswer';
import { fetchOrders } from './api';
import { type ProcurementOrder, prepareOrders } from './records';

/** The orders of a sub-list. They load when the order tab calls `reload`. */
export function useOrders(
  filter: Parameters<typeof fetchOrders>[0],
  onLoaded?: (orders: ProcurementOrder[]) => void,
) {
  const ask = async () => {
    const orders = await fetchOrders(filter);
    return orders && prepareOrders(orders);
  };
  return useAnswer(ask, [], { waits: true, onAnswer: onLoaded });
}
