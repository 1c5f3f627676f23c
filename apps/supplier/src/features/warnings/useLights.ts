import { ListAdapter } from 'common-components/ListAdapter';
import { useEffect, useRef, useState } from 'react';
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
        // No list is no failure: the server has nothing to tell.
        const { current } = held;
        show(
          rows === undefined ? current.setLoadFail() : current.appendList(Array.isArray(rows) ? rows : null),
        );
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
