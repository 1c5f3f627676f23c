import { useState } from 'react';
import { usePages } from '../../../ui/lists/usePages';
import { type CityAccount, type ComplaintFilter, fetchComplaints } from '../api';

const wholeMonth: ComplaintFilter = {
  skuId: '',
  lawClass2Id: '',
  dateType: 'month',
  startTime: '',
  endTime: '',
};

/** The complaints that the filter lets through. */
export function useComplaintList(supplierId: CityAccount) {
  /** What the panels mark: picked dates and a reset count from the next choice on. */
  const [filter, setFilter] = useState(wholeMonth);
  /** What the rows are asked for with, all pages and each refresh. */
  const [started, setStarted] = useState(filter);
  const { list } = usePages(page => fetchComplaints(supplierId, started, page - 1), [started], {
    pageSize: 10,
    endsShort: true,
  });
  return {
    list,
    filter,
    started,
    change: (next: Partial<ComplaintFilter>) => setFilter(last => ({ ...last, ...next })),
    load(next: Partial<ComplaintFilter> = {}) {
      const chosen = { ...filter, ...next };
      setFilter(chosen);
      setStarted(chosen);
    },
  };
}
