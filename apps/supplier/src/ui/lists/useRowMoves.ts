import { shownRoute } from '@zv/host';
import { moved } from '@zv/phone';
import { type RefObject, useContext, useLayoutEffect, useRef } from 'react';
import { IsShown } from '../tabs/ScrollableTabView';

/**
 * Tells when another row stands where one stood, as after a reload: who aims at that one would reach it. Whoever has gone on to
 * another page since the list began to load doesn't see its rows. `seen` is the part of the list above the lower edge of its view.
 */
export function useRowMoves(keys: readonly unknown[], isLoading: boolean, seen?: RefObject<number>) {
  const isShown = useContext(IsShown);
  const before = useRef(keys);
  const route = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (isLoading) route.current = shownRoute();
  }, [isLoading]);
  useLayoutEffect(() => {
    // Who comes back to a tab aims at what he saw there.
    if (!isShown) return;
    // Where the list has become shorter than what is seen of it, the platform shows the rows further up.
    const end = keys.length && Math.max(keys.length, (seen?.current ?? 0) * before.current.length);
    const hasMoved = before.current.some((key, at) => at < end && key !== keys[at]);
    before.current = keys;
    if (hasMoved && route.current === shownRoute()) moved('list');
  });
}
