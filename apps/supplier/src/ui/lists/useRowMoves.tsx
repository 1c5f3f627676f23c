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

interface Place {
  row: HostInstance;
  /** How far under the list's upper edge it begins. */
  y: number;
}

const isNear = (a: number, b: number) => Math.abs(a - b) <= 2;

/**
 * Keeps the first row in sight where it is when a load changes what stands above it. When it goes itself, the next one takes its
 * place; a list at its very top shows what is new there. Tells when rows have slid: who aims at one would reach another.
 *
 * Gives what the list draws its rows with, and what keeps the place, for `onContentSizeChange` too: a list guesses the heights of
 * rows far above, and measures them later.
 */
export function useRowMoves<Row>(
  list: RefObject<FlatList<Row> | null>,
  /** Another array after each load. */
  loaded: readonly unknown[],
  /** Tell whether rows have slid where none can be seen, as on a hidden tab. */
  keys: readonly unknown[],
) {
  const [{ drawn, CellRendererComponent }] = useState(knownRows<Row>);
  const before = useRef({ loaded, keys });
  /** The row that is kept, and where the list may stand for it unless somebody has scrolled: a phone scrolls a little later. */
  const kept = useRef<Place & { offsets: number[] }>(undefined);
  const scroller = list.current?.getNativeScrollRef() as HostInstance | undefined;
  const scrollView = list.current?.getScrollResponder() as unknown as Scrolled | undefined;
  const content = scrollView?.getInnerViewRef();
  const offsetNow = () => (scroller && content ? yOf(scroller) - yOf(content) : 0);

  /** From above. */
  function rowsInSight(offset: number): Place[] {
    if (!scroller || !content) return [];
    const edge = yOf(content) + offset;
    const { height } = scroller.getBoundingClientRect();
    return [...drawn]
      .map(row => ({ row, rect: row.getBoundingClientRect() }))
      .filter(({ rect }) => rect.y + rect.height > edge && rect.y < edge + height)
      .map(({ row, rect }) => ({ row, y: rect.y - edge }))
      .sort((a, b) => a.y - b.y);
  }

  const hasLoaded = before.current.loaded !== loaded;
  // As they stand until this is drawn.
  const rows = hasLoaded ? rowsInSight(offsetNow()) : [];
  const isAtTop = hasLoaded && offsetNow() <= 0;

  /** Gives where the list stands by then. */
  function keepPlace(): number {
    const stands = offsetNow();
    const { row, y = 0, offsets = [] } = kept.current ?? {};
    if (!scroller || !content || !row || !drawn.has(row) || !offsets.some(offset => isNear(offset, stands))) {
      kept.current = undefined;
      return stands;
    }
    const furthest = content.getBoundingClientRect().height - scroller.getBoundingClientRect().height;
    const wanted = Math.max(0, Math.min(yOf(row) - yOf(content) - y, furthest));
    kept.current = { row, y, offsets: [stands, wanted] };
    if (Math.abs(wanted - stands) >= 1) list.current?.scrollToOffset({ offset: wanted, animated: false });
    return wanted;
  }

  useLayoutEffect(() => {
    const hasMoved = before.current.keys.some((key, at) => key !== keys[at]);
    before.current = { loaded, keys };
    if (!hasLoaded) return;
    const left = rows.filter(({ row }) => drawn.has(row));
    const next = left.find(({ y }) => y >= 0) ?? left[0];
    let at = next ? rows.indexOf(next) : 0;
    while (rows[at - 1] && !drawn.has(rows[at - 1]!.row)) at -= 1;
    kept.current = isAtTop || !next ? undefined : { row: next.row, y: rows[at]!.y, offsets: [offsetNow()] };
    const offset = keepPlace();
    const now = rowsInSight(offset);
    // From now on what opens in sight opens downwards.
    const first = now[0];
    kept.current = kept.current && first && first.y <= 0 ? { ...kept.current, ...first } : undefined;
    const stays = ({ row, y }: Place) => now.some(one => one.row === row && Math.abs(one.y - y) < 1);
    if (rows.length > 0 ? !rows.every(stays) : hasMoved) moved(scroller);
  });
  return { CellRendererComponent, keepPlace };
}
