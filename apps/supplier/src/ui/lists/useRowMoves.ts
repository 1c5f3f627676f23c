import { moved } from '@zv/phone';
import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { FlatList, HostInstance } from 'react-native';

type Element = NonNullable<HostInstance['lastElementChild']>;
const yOf = (element: Element) => element.getBoundingClientRect().y;

/** The rows in sight, with how far under the list's upper edge they begin. */
function rowsInSight(scroller: Element, content: Element) {
  const { y: edge, height } = scroller.getBoundingClientRect();
  return (
    [...content.children]
      // Under the rows lies the list's foot.
      .slice(0, -1)
      .map(row => ({ row, rect: row.getBoundingClientRect() }))
      .filter(({ rect }) => rect.y + rect.height > edge && rect.y < edge + height)
      .map(({ row, rect }) => ({ row, y: rect.y - edge }))
  );
}

/**
 * Keeps the first row in sight where it is when rows above it come or go. When it goes itself, the next one takes its place; a
 * list at its very top shows what is new there. Tells when rows have slid: who aims at one would reach another.
 *
 * Gives what keeps the place, for `onContentSizeChange` too: a list guesses the heights of rows far above, and measures them later.
 */
export function useRowMoves<Row>(list: RefObject<FlatList<Row> | null>, keys: readonly unknown[]) {
  const before = useRef(keys);
  /** The row that is kept, its place under the edge, and where the list stands for it unless somebody has scrolled. */
  const kept = useRef<{ row: Element; y: number; offset?: number }>(undefined);
  const scroller = list.current?.getNativeScrollRef() as HostInstance | undefined;
  // An iPhone's refresh indicator lies before it.
  const content = scroller?.lastElementChild;

  const hasChanged = before.current.some((key, at) => key !== keys[at]);
  // As they stand until this is drawn.
  const rows = hasChanged && scroller && content ? rowsInSight(scroller, content) : [];
  const isAtTop = !scroller || !(scroller.scrollTop > 0);

  /** Gives where the list stands by then. */
  function keepPlace(): number {
    const stands = scroller?.scrollTop ?? 0;
    const { row, y = 0, offset = stands } = kept.current ?? {};
    if (!scroller || !content || !row?.isConnected || Math.abs(offset - stands) > 2) {
      kept.current = undefined;
      return stands;
    }
    const furthest = content.getBoundingClientRect().height - scroller.getBoundingClientRect().height;
    const wanted = Math.min(yOf(row) - yOf(content) - y, furthest);
    kept.current = { row, y, offset: wanted };
    if (Math.abs(wanted - stands) >= 1) list.current?.scrollToOffset({ offset: wanted, animated: false });
    return wanted;
  }

  useLayoutEffect(() => {
    before.current = keys;
    if (!hasChanged) return;
    const next = rows.findIndex(({ row, y }) => y >= 0 && row.isConnected);
    let place = next;
    while (rows[place - 1]?.row.isConnected === false) place -= 1;
    kept.current = isAtTop || next < 0 ? undefined : { row: rows[next]!.row, y: rows[place]!.y };
    const offset = keepPlace();
    const stays = ({ row, y }: (typeof rows)[number]) =>
      row.isConnected && Math.abs(yOf(row) - yOf(content!) - offset - y) < 1;
    if (rows.length === 0 || !rows.every(stays)) moved(scroller);
  });
  return keepPlace;
}
