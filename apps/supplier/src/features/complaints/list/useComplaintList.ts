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
  const [filter, setFilter] = useState(wholeMonth);
  const [round, setRound] = useState(0);
  // Picked dates ride along with whatever is loaded next; they don't load by themselves.
  const { list } = usePages(page => fetchComplaints(supplierId, filter, page - 1), [round], {
    pageSize: 10,
    endsShort: true,
  });

  const change = (next: Partial<ComplaintFilter>) => setFilter(last => ({ ...last, ...next }));
  return {
    list,
    filter,
    change,
    load(next: Partial<ComplaintFilter> = {}) {
      change(next);
      setRound(last => last + 1);
    },
  };
}
