/*
 * Lets the user drag items around a wrapping grid without changing the data itself. The laid-out
 * frames give the grid's shape; during a drag the items move by animated offsets, and the latest
 * target is kept in a ref. On release the move is reported, further touches are refused until the
 * owner has finished, and then the offsets return to zero.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { cellsPerRow, clampDrag, type Frame, placesWhile, targetOf } from './grid';

interface SortableItem {
  /** The item's frame within the grid. */
  layout: Frame;
  view: View | null;
}

interface DragSortableProps<Entry> {
  dataSource: readonly Entry[];
  renderItem: (entry: Entry, index: number) => ReactNode;
  /** With "swap" the two items change places; otherwise the items between them move. Read once. */
  sortWay?: 'swap' | (string & {});
  onStart?: (index: number, item: SortableItem) => void;
  /** The items stay where the user has moved them until the returned promise has settled. */
  onDrop?: (move: { originIndex: number; targetIndex: number }) => unknown;
  /** Drawn after the items. */
  children?: ReactNode;
}

interface Drag {
  index: number;
  /** Where the touch began, in the window. */
  x: number;
  y: number;
}

const noFrame: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** A grid of equal cells in which a finger moves an item to another place; the owner then reorders its data. */
export function DragSortable<Entry>({
  dataSource,
  renderItem,
  sortWay,
  onStart,
  onDrop,
  children,
}: DragSortableProps<Entry>) {
  const [way] = useState(sortWay);
  const count = dataSource.length;
  const [items, setItems] = useState<Item[]>(() => makeItems(count));
  // Setting state during render makes React render again at once. The current pass still has the
  // old `items`, so an added entry may have no item yet and is skipped below.
  if (items.length !== count) setItems(makeItems(count));

  const [dragged, setDragged] = useState<number>();
  // The touch handlers read these refs, which change without a render. `dragged` is state because
  // it decides how the items are drawn.
  const drag = useRef<Drag | undefined>(undefined);
  const pending = useRef({ originIndex: 0, targetIndex: 0 });
  const settling = useRef(false);
  const mounted = useRef(true);
  useEffect(() => {
    // Set here too, since React's strict mode runs the cleanup and then the effect again while the
    // ref keeps its value.
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  const start = (index: number, { nativeEvent }: GestureResponderEvent) => {
    drag.current = { index, x: nativeEvent.pageX, y: nativeEvent.pageY };
    setDragged(index);
    onStart?.(index, { layout: items[index].layout, view: items[index].view });
  };

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    // `drop` clears the drag, so a move that arrives afterwards does nothing.
    if (!drag.current) return;
    const { index, x, y } = drag.current;
    // `onLayout` frames do not include transforms, so these are the resting places even while
    // items are shifted.
    const frames = items.map(item => item.layout);
    const perRow = cellsPerRow(frames);
    const rows = Math.ceil(count / perRow);
    const finger = { x: nativeEvent.pageX - x, y: nativeEvent.pageY - y };
    // The clamped distance both moves the item and finds the target, so what the user sees agrees
    // with what is reported.
    const moved = clampDrag(finger, frames[index], index, perRow, rows);
    items[index].offset.setValue(moved);
    const target = targetOf(frames, index, moved, perRow);
    // Moves come far more often than the target changes. Leaving here keeps the running animations
    // from being started anew.
    if (pending.current.originIndex === index && pending.current.targetIndex === target) return;
    pending.current = { originIndex: index, targetIndex: target };
    for (const [at, place] of placesWhile(index, target, count, way).entries()) {
      // The dragged item follows the finger and must not be animated to its place as well.
      if (at === index) continue;
      // Offsets are relative to the item's own cell. With cells 250 wide, item 1 going to place 0
      // gets x = 0 - 250 = -250 and y = 0.
      const toValue = { x: frames[place].x - frames[at].x, y: frames[place].y - frames[at].y };
      Animated.timing(items[at].offset, { toValue, duration: 150, useNativeDriver: false }).start();
    }
  };

  // Puts the offsets back to zero in one step, without animation. By then the owner can have
  // reordered its data, so the entries are drawn at their new places, and offsets left over would
  // move them a second time.
  const reset = () => {
    settling.current = false;
    pending.current = { originIndex: 0, targetIndex: 0 };
    for (const { offset } of items) {
      offset.stopAnimation();
      offset.setValue({ x: 0, y: 0 });
    }
    // The grid may have been unmounted while `onDrop` was pending.
    if (mounted.current) setDragged(undefined);
  };

  const drop = async () => {
    // Both the release and the termination of a touch end up here. Clearing the drag first makes
    // sure that one drag is reported once.
    if (!drag.current) return;
    drag.current = undefined;
    settling.current = true;
    try {
      const result = onDrop?.(pending.current);
      // Any other result counts as finished at once.
      if (result instanceof Promise) await result;
    } finally {
      // Also runs when `onDrop` throws or its promise rejects; otherwise the grid would go on
      // refusing touches.
      reset();
    }
  };

  return (
    <View style={styles.grid}>
      {dataSource.map((entry, index) => {
        const item = items[index];
        if (!item) return null;
        return (
          <Animated.View
            key={item.key}
            ref={(view: View | null) => {
              // The view and the layout are written into the item object in place. That causes no
              // render, and `move` finds the latest frames there.
              item.view = view;
            }}
            onLayout={({ nativeEvent }) => {
              item.layout = nativeEvent.layout;
            }}
            style={[
              { transform: item.offset.getTranslateTransform() },
              dragged === index && styles.raised,
              dragged !== undefined && dragged !== index && styles.dimmed,
            ]}
          >
            <View
              hitSlop={{ left: 15, right: 15 }}
              onStartShouldSetResponder={() => !settling.current}
              onMoveShouldSetResponder={() => !settling.current}
              onResponderTerminationRequest={() => false}
              onResponderGrant={event => start(index, event)}
              onResponderMove={move}
              onResponderRelease={drop}
              onResponderTerminate={drop}
            >
              {renderItem(entry, index)}
            </View>
          </Animated.View>
        );
      })}
      {children}
    </View>
  );
}

interface Item extends SortableItem {
  key: string;
  offset: Animated.ValueXY;
}

let generation = 0;

/** Used when the number of entries changes. The new keys make every item report its layout again. */
function makeItems(count: number): Item[] {
  // Counted for the whole module, so a new set of items cannot repeat the keys of the one before,
  // even with equal indexes.
  generation += 1;
  return Array.from({ length: count }, (_, index) => ({
    key: `${generation}-${index}`,
    layout: noFrame,
    view: null,
    offset: new Animated.ValueXY(),
  }));
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  raised: { elevation: 4, zIndex: 1 },
  dimmed: { opacity: 0.5 },
});
