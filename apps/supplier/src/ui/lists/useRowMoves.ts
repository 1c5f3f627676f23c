import { moved } from '@zv/phone';
import { useLayoutEffect, useRef } from 'react';
import { thisPage } from '../../core/server/telling';

/**
 * Tells when another row stands where one stood, as after a reload: who aims at that one would reach it. Whoever has gone on to
 * another page since the list began to load doesn't see its rows.
 */
export function useRowMoves(keys: readonly unknown[], isLoading: boolean) {
  const before = useRef(keys);
  const page = useRef('');
  useLayoutEffect(() => {
    if (isLoading) page.current = thisPage();
  }, [isLoading]);
  useLayoutEffect(() => {
    const hasMoved = before.current.some((key, at) => at < keys.length && key !== keys[at]);
    before.current = keys;
    if (hasMoved && page.current === thisPage()) moved('list');
  });
}
