import { moved } from '@zv/phone';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { FlatList, HostInstance } from 'react-native';

/** The rows that begin in sight. For each a function that tells how far it has moved within the list since; nothing once it is gone. */
function watchRows(scroller?: HostInstance) {
  // An iPhone's refresh indicator lies before it.
  const content = scroller?.lastElementChild;
  if (!scroller || !content) return [];
  const { y: top, height } = scroller.getBoundingClientRect();
  const yOf = (row: typeof content) => row.getBoundingClientRect().y;
  return (
    [...content.children]
      // Under the rows lies the list's foot.
      .slice(0, -1)
      .filter(row => yOf(row) >= top && yOf(row) < top + height)
      .map(row => {
        const before = yOf(row) - yOf(content);
        return () => (row.isConnected ? yOf(row) - yOf(content) - before : undefined);
      })
  );
}

/**
 * Keeps the first row in sight where it is when rows above it come or go; a list at its very top shows what is new there.
 * Tells when others have slid, as where one is gone: who aims at it would reach the next.
 */
export function useRowMoves<Row>(list: RefObject<FlatList<Row> | null>, keys: readonly unknown[]) {
  const before = useRef(keys);
  const hasChanged = before.current.some((key, at) => key !== keys[at]);
  const scroller = list.current?.getNativeScrollRef() as HostInstance | undefined;
  // As they stand until this is drawn.
  const rows = hasChanged ? watchRows(scroller) : [];
  useLayoutEffect(() => {
    before.current = keys;
    if (!hasChanged) return;
    const moves = rows.map(moveOf => moveOf());
    const offset = scroller?.scrollTop ?? 0;
    const kept = (offset > 0 && moves.find(move => move !== undefined)) || 0;
    if (kept) list.current?.scrollToOffset({ offset: offset + kept, animated: false });
    const stay = moves.every(move => move !== undefined && Math.abs(move - kept) < 1);
    if (moves.length === 0 || !stay) moved(scroller);
  });
}
