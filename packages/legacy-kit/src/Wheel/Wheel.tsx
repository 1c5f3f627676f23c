import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { WheelShade } from '../pictures/WheelShade';

export const rowHeight = 44;
/** How long after the last movement a wheel counts as at rest. */
const restAfter = 250;
const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

export interface WheelHandle {
  /** Stops a turning wheel at the nearest row and reports that row. */
  stop: () => void;
}

type Part = 'pickerWrap' | 'pickerRows' | 'padding' | 'row' | 'rowText' | 'selector' | 'mask';

interface WheelProps {
  rows: string[];
  /** The row in the band. Without it the wheel shows the first row and reports nothing until it is turned. */
  index?: number;
  /** Gets the row that the wheel stops on, after each turn and once for each given `index`. */
  onSettle: (index: number) => void;
  parts: Record<Part, ViewStyle & TextStyle>;
  wrapStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  ref?: Ref<WheelHandle>;
}

/** A scrolling list of rows that always stops with one of them in its band. */
export function Wheel({ rows, index, onSettle, parts, wrapStyle, rowStyle, ref }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const reported = useRef<number>(undefined);
  const pending = useRef<{ timer: ReturnType<typeof setTimeout>; run: () => void }>(undefined);
  const latest = useRef({ rows, index, onSettle });
  latest.current = { rows, index, onSettle };
  const [startOffset] = useState({ x: 0, y: (index ?? 0) * rowHeight });

  const moveTo = (row: number, animated: boolean) =>
    scroller.current?.scrollTo({ y: row * rowHeight, animated });
  const report = (row: number) => {
    // The owner may have changed `index` while the wheel turned: then the same row is reported again.
    const isKnown = row === reported.current && row === latest.current.index;
    if (isKnown || latest.current.rows.length === 0) return;
    reported.current = row;
    latest.current.onSettle(row);
  };
  const nearest = () =>
    Math.max(0, Math.min(Math.round(offset.current / rowHeight), latest.current.rows.length - 1));
  const cancel = () => {
    clearTimeout(pending.current?.timer);
    pending.current = undefined;
  };
  const runLater = (run: () => void, delay: number) => {
    cancel();
    const done = () => {
      cancel();
      run();
    };
    pending.current = { timer: setTimeout(done, delay), run: done };
  };

  const scrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    runLater(() => {
      const row = nearest();
      // Offsets at rest are rounded to the screen's pixels.
      if (Math.abs(offset.current - row * rowHeight) >= 1) moveTo(row, true);
      report(row);
    }, restAfter);
  };

  useEffect(() => {
    if (index === undefined) return;
    const stand = () => {
      offset.current = index * rowHeight;
      moveTo(index, false);
      report(index);
    };
    // On the first render the rows are not laid out yet.
    if (reported.current === undefined) runLater(stand, 0);
    else if (!pending.current && index !== reported.current) stand();
  }, [index]);
  useEffect(() => cancel, []);

  useImperativeHandle(ref, () => ({
    stop() {
      if (!pending.current) return;
      const row = nearest();
      offset.current = row * rowHeight;
      moveTo(row, false);
      pending.current.run();
    },
  }));

  const shown = index ?? 0;
  const adjust = ({ nativeEvent }: AccessibilityActionEvent) => {
    const next = shown + (nativeEvent.actionName === 'increment' ? 1 : -1);
    if (rows[next] === undefined) return;
    cancel();
    offset.current = next * rowHeight;
    moveTo(next, false);
    report(next);
  };

  return (
    <View
      style={[parts.pickerWrap, wrapStyle]}
      accessible
      accessibilityRole="adjustable"
      accessibilityValue={{ text: rows[shown] }}
      accessibilityActions={adjustments}
      onAccessibilityAction={adjust}
    >
      <ScrollView
        ref={scroller}
        style={parts.pickerRows}
        contentOffset={startOffset}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={5}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={scrolled}
      >
        <View style={parts.padding} />
        {rows.map((text, row) => (
          <View key={row} style={[parts.row, rowStyle]}>
            <Text style={parts.rowText} numberOfLines={1}>
              {text}
            </Text>
          </View>
        ))}
        <View style={parts.padding} />
      </ScrollView>
      <View style={parts.selector} pointerEvents="none" />
      <View style={parts.mask} pointerEvents="none">
        <WheelShade />
      </View>
    </View>
  );
}
