import { useEffect, useRef, useSyncExternalStore } from 'react';
import type { PagedRows } from '../../ui/lists/PagedRows';
import type { SpInfoItem } from './api';

const now = () => Date.now() / 1000;

/**
 * Whether a bid's time is up. A price sent in the last second would arrive too late, and use up one of the
 * day's quotes.
 */
export const isOver = ({ state, endsAt }: SpInfoItem) => state === 1 && !!endsAt && endsAt - now() < 1;

/** In seconds: a server may close a bid a little later than the phone. */
const grace = 2;

/** Loads the goods again when bids have ended, less and less often if they stay open. */
export function useBidEnds(pages: PagedRows<SpInfoItem>) {
  const goods = useSyncExternalStore(pages.subscribe, () => pages.state.rows);
  const askedAt = useRef(0);
  const wait = useRef(grace);
  useEffect(() => {
    const end = Math.min(...goods.flatMap(({ state, endsAt }) => (state === 1 && endsAt) || []));
    if (end === Number.POSITIVE_INFINITY) return;
    if (end - now() > wait.current) wait.current = grace;
    // Each tick reads the clock, since timers stop while the phone sleeps.
    const timer = setInterval(() => {
      if (now() < Math.max(end + grace, askedAt.current + wait.current) || pages.state.isRefreshing) return;
      askedAt.current = now();
      wait.current *= 3;
      void pages.refresh();
    }, 1000);
    return () => clearInterval(timer);
  }, [goods]);
}
