import { moved } from '@zv/phone';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { type CellRendererProps, type FlatList, type HostInstance, View } from 'react-native';

/** What the platform's types leave out. */
type Scrolled = { getInnerViewRef(): HostInstance | null };
const yOf = (view: HostInstance) => view.getBoundingClientRect().y;

/** Draws a list's rows, and knows those that stand. */
function knownRows<Row>() {
  const drawn = new Set<HostInstance>();
  const CellRendererComponent = ({ cellKey, index, item, ...view }: CellRendererProps<Row>) => {
    const ref = useRef<View>(null);
    useLayoutEffect(() => {
      const row = ref.current as HostInstance;
      drawn.add(row);
      return () => void drawn.delete(row);
    }, []);
    return <View {...view} ref={ref} />;
  };
  return { drawn, CellRendererComponent };
}

/** The rows in sight, from above, with how far under the list's upper edge they begin. */
function rowsInSight(scroller: HostInstance, drawn: Set<HostInstance>) {
  const { y: edge, height } = scroller.getBoundingClientRect();
  return [...drawn]
    .map(row => ({ row, rect: row.getBoundingClientRect() }))
    .filter(({ rect }) => rect.y + rect.height > edge && rect.y < edge + height)
    .map(({ row, rect }) => ({ row, y: rect.y - edge }))
    .sort((a, b) => a.y - b.y);
}

/**
 * Keeps the first row in sight where it is when rows above it come or go. When it goes itself, the next one takes its place; a
 * list at its very top shows what is new there. Tells when rows have slid: who aims at one would reach another.
 *
 * Gives what the list draws its rows with, and what keeps the place, for `onContentSizeChange` too: a list guesses the heights of
 * rows far above, and measures them later.
 */
export function useRowMoves<Row>(list: RefObject<FlatList<Row> | null>, keys: readonly unknown[]) {
  const [{ drawn, CellRendererComponent }] = useState(knownRows<Row>);
  const before = useRef(keys);
  /** The row that is kept, its place under the edge, and where the list stands for it unless somebody has scrolled. */
  const kept = useRef<{ row: HostInstance; y: number; offset?: number }>(undefined);
  const scroller = list.current?.getNativeScrollRef() as HostInstance | undefined;
  const scrollView = list.current?.getScrollResponder() as unknown as Scrolled | undefined;
  const content = scrollView?.getInnerViewRef();
  const offsetNow = () => (scroller && content ? yOf(scroller) - yOf(content) : 0);

  const hasChanged = before.current.some((key, at) => key !== keys[at]);
  // As they stand until this is drawn.
  const rows = hasChanged && scroller && content ? rowsInSight(scroller, drawn) : [];
  const isAtTop = hasChanged && offsetNow() <= 0;

  /** Gives where the list stands by then. */
  function keepPlace(): number {
    const stands = offsetNow();
    const { row, y = 0, offset = stands } = kept.current ?? {};
    if (!scroller || !content || !row || !drawn.has(row) || Math.abs(offset - stands) > 2) {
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
    const next = rows.findIndex(({ row, y }) => y >= 0 && drawn.has(row));
    let place = next;
    while (rows[place - 1] && !drawn.has(rows[place - 1]!.row)) place -= 1;
    kept.current = isAtTop || next < 0 ? undefined : { row: rows[next]!.row, y: rows[place]!.y };
    const offset = keepPlace();
    const stays = ({ row, y }: (typeof rows)[number]) =>
      drawn.has(row) && Math.abs(yOf(row) - yOf(content!) - offset - y) < 1;
    if (rows.length === 0 || !rows.every(stays)) moved(scroller);
  });
  return { CellRendererComponent, keepPlace };
}
