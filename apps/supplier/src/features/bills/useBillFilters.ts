import { useState } from 'react';
import { GetDateStr } from '../../core/format/dates';
import { define } from '../../ui/menus/define';
import type { BillFilter } from './api';

type Days = [from: string, to: string];

const startFilter = (): BillFilter => ({
  billType: '',
  billDateGtStr: GetDateStr(-30),
  billDateLtStr: GetDateStr(1),
});

/**
 * What each tab of the bill manager shows: the type is one for all tabs, which take it over when they are
 * shown, the days are each tab's own. `reload` is asked for a tab whose filter stays as it is; with another
 * filter its list loads by itself.
 */
export function useBillFilters(reload: (tab: number) => void) {
  const [tab, setTab] = useState(0);
  const [filters, setFilters] = useState(() => define.billStatus.map(startFilter));
  const [billType, setBillType] = useState<BillFilter['billType']>('');
  const [days, setDays] = useState<Days>(() => [GetDateStr(-30), GetDateStr()]);

  function load(at: number, billType: BillFilter['billType'], [billDateGtStr, billDateLtStr]: Days) {
    const next: BillFilter = { billType, billDateGtStr, billDateLtStr };
    const isSame = JSON.stringify(next) === JSON.stringify(filters[at]);
    if (isSame) reload(at);
    else setFilters(filters.map((filter, index) => (index === at ? next : filter)));
  }

  return {
    tab,
    filters,
    billType,
    days,
    openTab(at: number) {
      const { billDateGtStr, billDateLtStr } = filters[at]!;
      const ownDays: Days = [billDateGtStr, billDateLtStr];
      setTab(at);
      setDays(ownDays);
      load(at, billType, ownDays);
    },
    chooseType(type: BillFilter['billType']) {
      setBillType(type);
      load(tab, type, days);
    },
    chooseDays(chosen: Days) {
      setDays(chosen);
      load(tab, billType, chosen);
    },
  };
}
