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

/** The complaints that match the filter. */
export function useComplaintList(supplierId: CityAccount) {
  /** The choices marked in the panels. Picked dates and a reset take effect with the next `load`. */
  const [filter, setFilter] = useState(wholeMonth);
  /** The filter of the loaded rows, for all pages and each refresh. */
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
