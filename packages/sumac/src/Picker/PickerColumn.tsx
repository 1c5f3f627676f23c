import { memo, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  type AccessibilityActionEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { useStyleNew, useThemeNew } from '../foundation/styles';
import { Gradient } from '../Gradient/Gradient';
import type { PickerItem, PickerValue } from './choice';
import { pickerStyles } from './styles';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface PickerColumnHandle {
  /** Stops the wheel at the nearest row and chooses it. */
  stop: () => void;
}

interface PickerColumnProps {
  ref?: Ref<PickerColumnHandle>;
  value?: PickerValue;
  data: PickerItem[];
  colIndex: number;
  visibleItemCount: number;
  style?: StyleProp<ViewStyle>;
  onChange: (value: PickerValue, item: PickerItem, colIndex: number) => void;
}

const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

/** The row nearest to an offset; halfway between two it is the upper one. */
export function nearestRow(offset: number, rowHeight: number, rows: number): number {
  const position = Math.ceil(offset / rowHeight - 0.5);
  return Math.min(rows - 1, Math.max(0, position));
}

/** One wheel: the row that comes to rest in the middle band is the chosen one. */
export const PickerColumn = memo(function PickerColumn({
  ref,
  value,
  data,
  colIndex,
  visibleItemCount,
  style,
  onChange,
}: PickerColumnProps) {
  const { picker_item_height: rowHeight, container_bg_color: ground } = useThemeNew();
  const styles = useStyleNew(pickerStyles);
  const list = useRef<ScrollView>(null);
  /** The row where the wheel has stopped or to which it is moving. */
  const restsAt = useRef(-1);
  /** The wheel's offset while the user turns it, otherwise undefined. */
  const turnsAt = useRef<number>(undefined);

  // A wheel without a value shows its first row.
  const chosen = value == null ? 0 : data.findIndex(item => item.value === value);
  const row = Math.max(0, chosen);
  const stand = () => list.current?.scrollTo({ y: restsAt.current * rowHeight, animated: false });
  useEffect(() => {
    if (restsAt.current === row) return;
    restsAt.current = row;
    stand();
  }, [row, data, rowHeight]);

  const choose = (index: number) => {
    restsAt.current = index;
    const item = data[index];
    if (item) onChange(item.value, item, colIndex);
  };

  useImperativeHandle(ref, () => ({
    stop() {
      if (turnsAt.current === undefined || data.length === 0) return;
      const index = nearestRow(turnsAt.current, rowHeight, data.length);
      turnsAt.current = undefined;
      list.current?.scrollTo({ y: index * rowHeight, animated: false });
      choose(index);
    },
  }));

  const settle = ({ nativeEvent }: ScrollEvent) => {
    // Scrolls that the code started end here too. They must not choose a row.
    if (turnsAt.current === undefined) return;
    turnsAt.current = undefined;
    const { y } = nativeEvent.contentOffset;
    const index = nearestRow(y, rowHeight, data.length);
    if (index < 0) return;
    if (Math.abs(y - index * rowHeight) > 0.5) {
      list.current?.scrollTo({ y: index * rowHeight, animated: true });
    }
    choose(index);
  };

  const endDrag = (event: ScrollEvent) => {
    const { contentOffset, targetContentOffset } = event.nativeEvent;
    // Set again, since a scroll that the code started may have ended during the drag and cleared it.
    turnsAt.current = contentOffset.y;
    // iOS reports no momentum for a wheel that is released exactly on a row.
    if (Platform.OS === 'ios' && targetContentOffset?.y === contentOffset.y) settle(event);
  };

  const adjust = ({ nativeEvent }: AccessibilityActionEvent) => {
    const next = row + (nativeEvent.actionName === 'increment' ? 1 : -1);
    if (!data[next]) return;
    list.current?.scrollTo({ y: next * rowHeight, animated: false });
    choose(next);
  };

  // The rows fade towards the edges of the wheel.
  const fromTop = [{ color: ground }, { color: ground, opacity: 0.4 }];
  const aboveBand = ((visibleItemCount - 1) / 2) * rowHeight;
  const wholeRowsAbove = Math.floor((visibleItemCount - 1) / 2);
  const spacer = <View style={{ height: wholeRowsAbove * rowHeight }} />;
  return (
    <View
      style={[styles.pickerWrapper, { height: visibleItemCount * rowHeight }, style]}
      accessible
      focusable
      accessibilityRole="adjustable"
      accessibilityValue={{ text: data[chosen]?.label }}
      accessibilityActions={adjustments}
      onAccessibilityAction={adjust}
    >
      <View style={[styles.pickerTopLine, { top: aboveBand }]} />
      <View style={[styles.pickerBottomLine, { top: aboveBand + rowHeight }]} />
      <View
        testID="pickColWrapper"
        style={{ position: 'relative', height: (2 * wholeRowsAbove + 1) * rowHeight }}
      >
        <ScrollView
          ref={list}
          testID="pickCol"
          style={styles.pickerRows}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          nestedScrollEnabled
          snapToInterval={rowHeight}
          // Repeats the scroll, since the first one may have come before the new rows were laid out.
          onContentSizeChange={() => turnsAt.current === undefined && stand()}
          onScrollBeginDrag={() => {
            turnsAt.current = row * rowHeight;
          }}
          onScroll={({ nativeEvent }) => {
            if (turnsAt.current !== undefined) turnsAt.current = nativeEvent.contentOffset.y;
          }}
          onScrollEndDrag={endDrag}
          onMomentumScrollEnd={settle}
        >
          {spacer}
          {data.map((item, index) => (
            <View key={`${index}-${item.value}`} style={styles.pickerItem}>
              <Text style={index === chosen ? styles.pickerItemText : styles.defaultItemText}>
                {item.label}
              </Text>
            </View>
          ))}
          {spacer}
        </ScrollView>
      </View>
      <View testID="svgTop" pointerEvents="none" style={[veil, { top: 0, height: aboveBand }]}>
        <Gradient stops={fromTop} direction="column" />
      </View>
      <View testID="svgBottom" pointerEvents="none" style={[veil, { bottom: 0, height: aboveBand }]}>
        <Gradient stops={[...fromTop].reverse()} direction="column" />
      </View>
    </View>
  );
});

const veil: ViewStyle = { position: 'absolute', left: 0, width: '100%' };
