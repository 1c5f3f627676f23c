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

/** The cards for the chosen warehouse and sort order, and the options for both choices. */
export function useStockReference() {
  const [warehouseData, setWarehouseData] = useState<Option[]>();
  const [sortData, setSortData] = useState(builtInSorts);
  const [choice, setChoice] = useState<Choice>({ sort: builtInSorts[0]! });
  /** Keeps its value while other cards load. */
  const [isFilterShow, setIsFilterShow] = useState(false);

  const { list, answer, reload } = usePages(fetchCards, [choice], { whole: true });

  /** The first cards depend on the first warehouse, so both load together and can be retried together. */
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
    reload,
    isFilterShow,
    warehouseData,
    sortData,
    checked: { ...choice, warehouse: choice.warehouse ?? warehouseData?.[0] },
    choose: (chosen: Partial<Choice>) => setChoice({ ...choice, ...chosen }),
  };
}
