import { useEffect, useRef, useState } from 'react';
import { isFailure } from '../../core/server/envelope';
import type { Option } from '../../ui/DropDownSelectList';
import type { RefreshListHandle, RefreshListProps } from '../../ui/lists/RefreshList';
import { useLatest } from '../../ui/useLatest';
import { fetchSortOrders, fetchStockReference, fetchWarehouses, type StockReferenceItem } from './api';

const builtInSorts: Option[] = [
  { id: 1, name: '历史平均销量降序' },
  { id: 2, name: '历史平均销量升序' },
];
const withFilter = 2;
/** One answer brings all cards: whatever their number, no further page follows. */
const endless = Number.POSITIVE_INFINITY;

interface Choice {
  warehouse?: Option;
  sort: Option;
}

/** The cards for the chosen warehouse and order, and what there is to choose from. */
export function useStockReference() {
  const [warehouseData, setWarehouseData] = useState<Option[]>();
  const [sortData, setSortData] = useState(builtInSorts);
  const [checked, setChecked] = useState<Choice>({ sort: builtInSorts[0]! });
  const [isFilterShow, setIsFilterShow] = useState(false);
  const list = useRef<RefreshListHandle<StockReferenceItem>>(null);
  const latest = useLatest();

  /** The first warehouse decides about the first cards. */
  const awaitsWarehouse = useRef(true);

  useEffect(() => {
    fetchWarehouses()
      .finally(() => {
        awaitsWarehouse.current = false;
      })
      .then(
        warehouses => {
          setWarehouseData(warehouses);
          setChecked(before => ({ ...before, warehouse: warehouses[0] }));
        },
        // The cards wait for the user to try again.
        () => list.current?.endFetch(),
      );
    fetchSortOrders().then(
      sorts => sorts && setSortData(sorts),
      () => {},
    );
  }, []);
  // Every choice loads the cards, that of the first warehouse too.
  useEffect(() => list.current?.refresh(), [checked]);

  const fetchCards: RefreshListProps<StockReferenceItem>['onFetch'] = async (_page, deliver, endFetch) => {
    if (awaitsWarehouse.current) return;
    try {
      await latest(fetchStockReference(checked.sort.id, checked.warehouse?.id), answer => {
        const found = isFailure(answer) ? null : answer;
        if (found?.rows) setIsFilterShow(found.type === withFilter);
        deliver(found?.rows ?? [], endless);
      });
    } catch {
      endFetch();
    }
  };

  return {
    list,
    fetchCards,
    isFilterShow,
    warehouseData,
    sortData,
    checked,
    choose: (choice: Partial<Choice>) => setChecked({ ...checked, ...choice }),
  };
}
