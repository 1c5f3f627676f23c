import { useRef, useState } from 'react';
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
  const started = useRef(filter);

  // Picked dates ride along with whatever is loaded next; they don't load by themselves. But all pages of a list
  // are of the period that it began with: the panel may have been reset or changed since.
  function fetchPage(page: number) {
    if (page === 1) started.current = filter;
    const { dateType } = started.current;
    return fetchComplaints(supplierId, dateType ? { ...filter, dateType } : started.current, page - 1);
  }
  const { list } = usePages(fetchPage, [round], { pageSize: 10, endsShort: true });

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
