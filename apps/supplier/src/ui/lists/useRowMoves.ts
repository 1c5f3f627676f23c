import { moved } from '@zv/phone';
import { useLayoutEffect, useRef } from 'react';

/** Tells when another row stands where one stood, as after a reload: who aims at that one would reach it. */
export function useRowMoves(keys: readonly unknown[]) {
  const before = useRef(keys);
  useLayoutEffect(() => {
    if (before.current.some((key, at) => at < keys.length && key !== keys[at])) moved('list');
    before.current = keys;
  });
}
