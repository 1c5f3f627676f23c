import { useRef, useState } from 'react';

/**
 * For tabs with lists, each with its own filter. `show` opens a tab. Its list loads if the filter has
 * changed, and reloads if not.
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
    /** Registers the `reload` of a tab's list: `ref={list => attach(at, list?.reload)}`. */
    attach(at: number, reload?: () => void) {
      reloads.current[at] = reload;
    },
  };
}
