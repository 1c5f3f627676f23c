/*
 * Stacks the texts in rows of equal height behind a window one row high, and moves the stack by a
 * row after each pause. A copy of the last text stands above the stack and a copy of the first
 * below it. A slide past either end therefore lands on a copy, and a jump without duration leads
 * back to the start. The loop is rebuilt when the texts, the height or the timing change.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { farthest, type LampItem, labelOf, outOfRow } from './labels';

export interface VerticalRunningLampProps<Item extends LampItem> {
  data?: readonly Item[] | null;
  height?: number;
  /** The duration of one slide, and the pause before it, in milliseconds. */
  duration?: number;
  delay?: number;
  /**
   * Anything but 'up' slides down, beginning with the last text.
   */
  direction?: 'up' | (string & {});
  numberOfLines?: number;
  onClick?: (item: Item, index: number) => void;
  /**
   * When true, a single text slides on to its own copy; when false, it stands still.
   */
  scrollEnableWhenSingleData?: boolean;
  /** Drawn before the texts. */
  headers?: readonly ReactNode[];
  renderEnd?: (item: Item, index: number) => ReactNode;
  textStyle?: StyleProp<Themed<TextStyle>>;
  itemStyle?: StyleProp<Themed<ViewStyle>>;
  itemWrap?: StyleProp<Themed<ViewStyle>>;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Shows one text at a time and slides to the next. */
export function VerticalRunningLamp<Item extends LampItem>(props: VerticalRunningLampProps<Item>) {
  const { height = 12, duration = 500, delay = 3000, direction = 'up' } = props;
  const { numberOfLines = 1, scrollEnableWhenSingleData = true, headers, renderEnd, textStyle } = props;
  const data = props.data ?? [];
  // Servers also send null among the texts.
  const places = data.flatMap((item, index) => (item === null ? [] : [index]));
  const count = places.length;
  const [offset] = useState(() => new Animated.Value(-height));
  const rests = count === 0 || (count === 1 && !scrollEnableWhenSingleData);

  const texts = JSON.stringify(data);
  useEffect(() => {
    const isUp = direction === 'up';
    // With three texts of height 12, sliding up goes from -12 over -24 and -36 to -48, the copy of
    // the first text. Sliding down goes from -36 over -24 and -12 to 0, the copy of the last.
    const start = isUp ? -height : -count * height;
    // Comes before the check for resting, so that a single still text also moves to its place when
    // the height changes.
    offset.setValue(start);
    if (rests) return;
    const slide = (toValue: number, time: { delay: number; duration: number }) =>
      Animated.timing(offset, {
        toValue,
        ...time,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      });
    const slides = Array.from({ length: count }, (_, step) =>
      slide(start + (isUp ? -1 : 1) * (step + 1) * height, { delay, duration }),
    );
    // The last slide ends on a copy of the first text, so that the jump back to the start can't be seen.
    const turn = Animated.sequence([...slides, slide(start, { delay: 0, duration: 0 })]);
    // The last slide already goes back to `start`. A reset would go to the value the offset was
    // created with, which is wrong for sliding down: -12 and not -36 in a stack of three.
    const loop = Animated.loop(turn, { resetBeforeIteration: false });
    loop.start();
    return () => loop.stop();
  }, [texts, height, duration, delay, direction, rests]);

  // `place` counts the drawn rows and `index` the caller's entries. For 'a', null, 'b' the second
  // row has index 2, so headers and callbacks still match the caller's data. The first and last
  // text are drawn twice, hence the separate key.
  const drawRow = (place: number, key: string) => {
    const index = places[place]!;
    const item = data[index]!;
    return (
      <TouchableOpacity
        key={key}
        pressRetentionOffset={{ top: farthest, bottom: farthest }}
        onPress={() => props.onClick?.(item, index)}
      >
        <View style={[{ flexDirection: 'row' }, props.itemWrap]}>
          <View style={[styles.item, { height }, props.itemStyle]}>
            {headers?.[index]}
            <Text numberOfLines={numberOfLines} style={[styles.text, textStyle]}>
              {labelOf(item)}
            </Text>
            {renderEnd?.(item, index)}
          </View>
        </View>
      </TouchableOpacity>
    );
  };

  // Without texts no row may be drawn, because the two copies would look for entries that don't
  // exist.
  return (
    <View style={[styles.window, { height }, props.style]}>
      {count > 0 && (
        <Animated.View style={{ transform: [{ translateY: offset }] }}>
          {drawRow(count - 1, 'before')}
          {places.map((_, place) => drawRow(place, `${place}`))}
          {drawRow(0, 'after')}
        </Animated.View>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  text: { ...outOfRow, flex: 1, fontSize: '$font_size_hint', color: '$warning_color' },
});
