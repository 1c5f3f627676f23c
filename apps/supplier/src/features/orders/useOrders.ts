import { useCallback, useState } from 'react';
import { useLatest } from '../../ui/useLatest';
import { fetchOrders } from './api';
import { type ProcurementOrder, prepareOrders } from './records';

type Filter = Parameters<typeof fetchOrders>[0];

/** A list of orders and its loads. `keepOnFailure`: a refused or failed load leaves the earlier orders. */
export function useOrders(
  filter: Filter,
  keepOnFailure: boolean,
  onLoaded?: (orders: ProcurementOrder[]) => void,
) {
  const [state, setState] = useState<{ orders: ProcurementOrder[]; loads: number }>({ orders: [], loads: 0 });
  const latest = useLatest();

  const reload = useCallback(async () => {
    const show = (orders: ProcurementOrder[]) => {
      onLoaded?.(orders);
      setState(({ loads }) => ({ orders, loads: loads + 1 }));
    };
    if (!keepOnFailure) show([]);
    try {
      await latest(fetchOrders(filter), orders => orders && show(prepareOrders(orders)));
    } catch {
      // The client has told the user.
    }
  }, []);
  return { ...state, reload };
}
