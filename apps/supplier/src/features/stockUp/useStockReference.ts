import { useEffect, useState } from 'react';
import type { Option } from '../../ui/DropDownSelectList';
import { usePages } from '../../ui/lists/usePages';
import { fetchSortOrders, fetchStockReference, fetchWarehouses } from './api';

const builtInSorts: Option[] = [
  { id: 1, name: '历史平均销量降序' },
  { id: 2, name: '历史平均销量升序' },
];
const withFilter = 2;

interface Choice {
  warehouse?: Option;
  sort: Option;
}

/** The cards for the chosen warehouse and order, and what there is to choose from. */
export function useStockReference() {
  const [warehouseData, setWarehouseData] = useState<Option[]>();
  const [sortData, setSortData] = useState(builtInSorts);
  const [choice, setChoice] = useState<Choice>({ sort: builtInSorts[0]! });
  /** Stays while other cards are on their way. */
  const [isFilterShow, setIsFilterShow] = useState(false);

  const { list, answer } = usePages(fetchCards, [choice], { whole: true });

  /** The first warehouse decides about the first cards; both can be tried again together. */
  async function fetchCards() {
    const warehouses = warehouseData ?? (await fetchWarehouses());
    setWarehouseData(warehouses);
    return fetchStockReference(choice.sort.id, (choice.warehouse ?? warehouses?.[0])?.id);
  }

  const hasFilter = answer?.rows ? answer.type === withFilter : isFilterShow;
  if (hasFilter !== isFilterShow) setIsFilterShow(hasFilter);

  useEffect(() => {
    fetchSortOrders().then(
      sorts => sorts && setSortData(sorts),
      () => {},
    );
  }, []);

  return {
    list,
    isFilterShow,
    warehouseData,
    sortData,
    checked: { ...choice, warehouse: choice.warehouse ?? warehouseData?.[0] },
    choose: (chosen: Partial<Choice>) => setChoice({ ...choice, ...chosen }),
  };
}
