/*
 * Joins one bill type for all tabs with separate days for each, and passes the result to
 * useTabFilters, which keeps a filter per tab. Each choice calls show for the tab it concerns.
 */
import { useState } from 'react';
import { define } from '../../ui/menus/define';
import { useTabFilters } from '../../ui/tabs/useTabFilters';
import type { BillFilter, Day } from './api';

export type Days = [from: Day, to: Day];

const startFilter = (): BillFilter => ({ billType: '', billDateGtStr: -30, billDateLtStr: 1 });

const ofDays = ([billDateGtStr, billDateLtStr]: Days) => ({ billDateGtStr, billDateLtStr });

/** The type applies to all tabs; a tab changes to it when it is opened. Each tab keeps its own days. */
export function useBillFilters() {
  const { tab, filters, show, reload, attach } = useTabFilters(define.billStatus.length, startFilter);
  const [billType, setBillType] = useState<BillFilter['billType']>('');
  // The days of the open tab. They start at 0, today, while the filters end at 1, tomorrow;
  // opening a tab replaces them with that tab's own.
  const [days, setDays] = useState<Days>([-30, 0]);

  return {
    tab,
    filters,
    billType,
    days,
    reload,
    attach,
    openTab(at: number) {
      const { billDateGtStr, billDateLtStr } = filters[at]!;
      setDays([billDateGtStr, billDateLtStr]);
      show(at, { billType });
    },
    chooseType(chosen: BillFilter['billType']) {
      setBillType(chosen);
      // Passes the chosen type, as billType still holds the old one until the next render.
      show(tab, { billType: chosen, ...ofDays(days) });
    },
    chooseDays(chosen: Days) {
      setDays(chosen);
      show(tab, { billType, ...ofDays(chosen) });
    },
  };
}
