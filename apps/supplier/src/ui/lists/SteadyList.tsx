import { restTouches } from '@zv/phone';
import { compareStructural } from 'mobx';
import { Component, type RefObject, useLayoutEffect, useRef } from 'react';
import { type CellRendererProps, FlatList, type FlatListProps, type HostInstance, View } from 'react-native';

interface Props<Item> extends FlatListProps<Item> {
  list: RefObject<FlatList<Item> | null>;
  /** What the server has sent: a new object after each load. */
  loaded: unknown;
  /** The part of an item whose change the user must see before a tap counts. By default the whole item. */
  shownOf?: (item: Item) => unknown;
}

interface Place<Item> {
  row: HostInstance;
  /** How far the row begins below the list's upper edge. */
  y: number;
  item: Item;
}

interface Snapshot<Item> {
  /** The rows in sight, from top to bottom. */
  rows: Place<Item>[];
  isAtTop: boolean;
}

/** Missing in React Native's types. */
type Scrolled = { getInnerViewRef(): HostInstance | null };

const yOf = (view: HostInstance) => view.getBoundingClientRect().y;
const isNear = (a: number, b: number) => Math.abs(a - b) <= 2;

/** Makes the component that draws a list's rows. It adds each mounted row to `drawn`. */
function rowsOf<Item>(drawn: Map<HostInstance, { index: number; item: Item }>) {
  return function Row({ cellKey, index, item, ...view }: CellRendererProps<Item>) {
    const ref = useRef<View>(null);
    useLayoutEffect(() => {
      const row = ref.current as HostInstance;
      drawn.set(row, { index, item });
      return () => void drawn.delete(row);
    }, [index, item]);
    return <View {...view} ref={ref} />;
  };
}

/**
 * A `FlatList` whose rows stay in place on the screen when a load changes the rows above them, unless it is
 * scrolled to its top. React Native's `maintainVisibleContentPosition` loses the place when the first row in
 * sight is removed.
 */
export class SteadyList<Item> extends Component<Props<Item>> {
  private readonly drawn = new Map<HostInstance, { index: number; item: Item }>();
  private readonly Row = rowsOf<Item>(this.drawn);
  /** The row that keeps its place. When the scroll offset is none of `offsets`, the user has scrolled. */
  private kept?: Place<Item> & { offsets: number[] };

  /** `PullRefresh` scrolls the list through its `ref`. */
  scrollToOffset: FlatList<Item>['scrollToOffset'] = to => this.props.list.current?.scrollToOffset(to);

  private get frame() {
    return this.props.list.current?.getNativeScrollRef() as HostInstance | null | undefined;
  }

  private get content() {
    return (this.props.list.current?.getScrollResponder() as Scrolled | undefined)?.getInnerViewRef();
  }

  private get offset(): number {
    const { frame, content } = this;
    return frame && content ? yOf(frame) - yOf(content) : 0;
  }

  private rowsInSight(offset: number): Place<Item>[] {
    const { frame, content } = this;
    // Without a layout, only their order tells where the rows stand.
    if (!frame || !content) return [...this.drawn].map(([row, { index, item }]) => ({ row, y: index, item }));
    const edge = yOf(content) + offset;
    const { height } = frame.getBoundingClientRect();
    return [...this.drawn]
      .map(([row, { item }]) => ({ row, item, rect: row.getBoundingClientRect() }))
      .filter(({ rect }) => rect.y + rect.height > edge && rect.y < edge + height)
      .map(({ rect, ...place }) => ({ ...place, y: rect.y - edge }))
      .sort((a, b) => a.y - b.y);
  }

  override getSnapshotBeforeUpdate({ loaded }: Props<Item>): Snapshot<Item> | null {
    if (loaded === this.props.loaded) return null;
    const { offset } = this;
    return { rows: this.rowsInSight(offset), isAtTop: offset <= 0 };
  }

  override componentDidUpdate(_before: Props<Item>, _state: unknown, snapshot: Snapshot<Item> | null) {
    if (!snapshot) return;
    const { rows, isAtTop } = snapshot;
    const place = isAtTop ? undefined : this.placeToKeep(rows);
    this.kept = place && { ...place, offsets: [this.offset] };
    const now = this.rowsInSight(this.keepPlace());
    // From now on the first row in sight keeps its place, while the list measures the rows above it.
    const first = now[0];
    this.kept = this.kept && first && first.y <= 0 ? { ...this.kept, ...first } : undefined;

    // The user needs time to see what is new.
    const { shownOf = item => item } = this.props;
    const isAsBefore = ({ row, y, item }: Place<Item>) =>
      rows.some(
        before =>
          before.row === row &&
          Math.abs(before.y - y) < 1 &&
          compareStructural(shownOf(before.item), shownOf(item)),
      );
    const changed = now.filter(one => !isAsBefore(one));
    if (changed.length > 0)
      restTouches({ contains: touched => changed.some(({ row }) => row.contains(touched)) });
  }

  /**
   * The first whole row in sight that the load has not removed, and its new place. If rows right above it were
   * removed, it takes theirs.
   */
  private placeToKeep(rows: readonly Place<Item>[]): Place<Item> | undefined {
    const remaining = rows.filter(({ row }) => this.drawn.has(row));
    const next = remaining.find(({ y }) => y >= 0) ?? remaining[0];
    if (!next) return undefined;
    let at = rows.indexOf(next);
    while (rows[at - 1] && !this.drawn.has(rows[at - 1]!.row)) at -= 1;
    return { ...next, y: rows[at]!.y };
  }

  /** Scrolls the kept row back to its place, unless the user has scrolled. Returns the new scroll offset. */
  private keepPlace = (): number => {
    const { frame, content, offset, kept } = this;
    if (
      !frame ||
      !content ||
      !kept ||
      !this.drawn.has(kept.row) ||
      !kept.offsets.some(one => isNear(one, offset))
    ) {
      this.kept = undefined;
      return offset;
    }
    const furthest = content.getBoundingClientRect().height - frame.getBoundingClientRect().height;
    const wanted = Math.max(0, Math.min(yOf(kept.row) - yOf(content) - kept.y, furthest));
    // The phone scrolls a little later, so both offsets are right for now.
    this.kept = { ...kept, offsets: [offset, wanted] };
    if (Math.abs(wanted - offset) >= 1)
      this.props.list.current?.scrollToOffset({ offset: wanted, animated: false });
    return wanted;
  };

  override render() {
    const { list, loaded, shownOf, ...props } = this.props;
    return (
      <FlatList
        {...props}
        ref={list}
        CellRendererComponent={this.Row}
        onContentSizeChange={(width, height) => {
          props.onContentSizeChange?.(width, height);
          // The list guesses the heights of rows far above, and measures them later.
          this.keepPlace();
        }}
      />
    );
  }
}
