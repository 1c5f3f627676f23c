import { ListAdapter } from 'common-components/ListAdapter';
import { useEffect, useRef, useState } from 'react';
import { countSent } from '../../core/server/records';
import { useLatest } from '../../ui/useLatest';
import { fetchLights, type LightRecord, pageSize } from './api';

/** The lights of one colour, page by page. The next page follows from the rows held, so one request runs at a time. */
export function useLights(lightColor: number) {
  const [adapter, setAdapter] = useState(() => new ListAdapter<LightRecord>({ pageSize }));
  const held = useRef(adapter);
  const latest = useLatest();

  function show(next: ListAdapter<LightRecord>) {
    held.current = next;
    setAdapter(next);
  }
  async function loadMore() {
    show(held.current.setLoading());
    try {
      await latest(fetchLights(lightColor, held.current.pageNum), rows => {
        const { current } = held;
        if (rows === undefined) show(current.setLoadFail());
        // No list is no failure: the server has nothing to tell.
        else if (!Array.isArray(rows)) show(current.appendList(null));
        else show(current.appendList(rows).setLoadAll(countSent(rows) < pageSize));
      });
    } catch {
      show(held.current.setLoadFail());
    }
  }
  function reload() {
    held.current.reset();
    return loadMore();
  }

  useEffect(() => void reload(), []);
  return { adapter, loadMore, reload };
}
