import { moved } from '@zv/phone';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { FlatList, HostInstance } from 'react-native';

/** Tells when another row stands where one stood, as after a reload: who aims at that one would reach it. */
export function useRowMoves<Row>(list: RefObject<FlatList<Row> | null>, keys: readonly unknown[]) {
  const before = useRef(keys);
  useLayoutEffect(() => {
    const hasMoved = before.current.some((key, at) => key !== keys[at]);
    before.current = keys;
    if (hasMoved) moved(list.current?.getNativeScrollRef() as HostInstance);
  });
}
