import { useRef, useState } from 'react';

/**
 * Tabs of lists that each keep a filter of their own. `show` draws a tab with a changed filter, and its list
 * loads by itself; with the same filter, or none given, the list is asked again. A tab that has not been
 * visited yet loads when it is drawn.
 */
export function useTabFilters<Filter extends object>(count: number, start: () => Filter) {
  const reloads = useRef<((() => void) | undefined)[]>([]);
  const [tab, setTab] = useState(0);
  const [filters, setFilters] = useState(() => Array.from({ length: count }, start));

  function show(at: number, change: Partial<Filter> = {}) {
    setTab(at);
    const before = filters[at]!;
    const names = Object.keys(change) as (keyof Filter)[];
    if (names.every(name => change[name] === before[name])) reloads.current[at]?.();
    else setFilters(filters.map((filter, index) => (index === at ? { ...filter, ...change } : filter)));
  }

  return {
    tab,
    filters,
    show,
    reload: () => reloads.current[tab]?.(),
    /** Tells how the list of a tab is asked again: `ref={list => attach(at, list?.reload)}`. */
    attach(at: number, reload?: () => void) {
      reloads.current[at] = reload;
    },
  };
}
