import { useAnswer } from '../../ui/useAnswer';
import { fetchOrders } from './api';
import { type ProcurementOrder, prepareOrders } from './records';

/** The orders that a sub-list shows, once the order tab asks it to load. */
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
