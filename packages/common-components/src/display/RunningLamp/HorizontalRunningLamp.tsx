/*
 * Runs a strip with all texts through a window, pass after pass. An invisible copy of the joined
 * texts reports its width on layout, and nothing moves before that. The width then sets how far
 * the strip travels and, with `speed`, how long that takes. Each pass starts the next one when it
 * finishes, and a stopped pass ends the chain. A change of the texts, sizes or timing restarts it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { farthest, type LampItem, labelOf, outOfRow } from './labels';

export interface HorizontalRunningLampProps<Item extends LampItem> {
  data?: readonly Item[] | null;
  width?: number;
  height?: number;
  /** Points a second. Without it a pass takes `duration` milliseconds. */
  speed?: number;
  /**
   * Used only when `speed` is 0 or less, because an omitted `speed` becomes 70.
   */
  duration?: number;
  /** Before the first pass, in milliseconds. */
  delay?: number;
  /**
   * Anything but 'right' runs to the left.
   */
  direction?: 'left' | 'right' | (string & {});
  /** Draws the characters of each text in reverse order. */
  reverse?: boolean;
  separator?: number;
  onClick?: (item: Item, index: number) => void;
  textStyle?: StyleProp<Themed<TextStyle>>;
  itemStyle?: StyleProp<Themed<ViewStyle>>;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** All texts in one line that runs sideways, again and again. */
export function HorizontalRunningLamp<Item extends LampItem>(props: HorizontalRunningLampProps<Item>) {
  const { width = 375, height = 12, speed = 70, duration = 10_000, delay = 3000 } = props;
  const { direction = 'left', reverse = false, separator = 20, onClick, textStyle, itemStyle } = props;
  const data = entriesOf(props.data);
  const labels = data.map(labelOf);
  const [offset] = useState(() => new Animated.Value(0));
  const [measured, setMeasured] = useState(0);
  // The measured copy has no gaps, so they are added: three texts of 160 in all, with a separator
  // of 20, make 200. Before the first layout it stays 0.
  const textWidth = measured && measured + (data.length - 1) * separator;

  // Compares the texts by content, so a new array with the same texts doesn't restart the run.
  const texts = JSON.stringify(data);
  useEffect(() => {
    if (textWidth <= 0) return;
    const [from, toValue] = direction === 'right' ? [-textWidth, width] : [width, -textWidth];
    const run = (isFirst: boolean) => {
      // The first pass leaves the strip where it stands, at 0 after mounting, so that the texts
      // can be read during the delay. Later passes enter from outside the window.
      if (!isFirst) offset.setValue(from);
      // Running left, a strip of 200 in a window of 375 first travels 200, in about 2.9 seconds at
      // speed 70. Later passes travel 575, in about 8.2 seconds.
      const way = isFirst ? textWidth : width + textWidth;
      Animated.timing(offset, {
        toValue,
        duration: speed > 0 ? (way / speed) * 1000 : duration,
        delay: isFirst ? delay : 0,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      }).start(({ finished }) => finished && run(false));
    };
    run(true);
    // Stopping calls the callback with `finished` false, so the old chain can't go on beside the
    // new one.
    return () => offset.stopAnimation();
  }, [texts, textWidth, width, speed, duration, delay, direction]);

  // With a single text the whole window takes the press. With more, the window can't know which is
  // meant, so only the texts do.
  return (
    <TouchableOpacity
      activeOpacity={1}
      disabled={data.length !== 1}
      onPress={() => onClick?.(data[0]!, 0)}
      style={[styles.window, { width, height }, props.style]}
    >
      <Animated.View style={[styles.strip, { width: textWidth, transform: [{ translateX: offset }] }]}>
        {data.map((item, index) => (
          <TouchableOpacity
            key={index}
            pressRetentionOffset={{ left: farthest, right: farthest }}
            onPress={() => onClick?.(item, index)}
          >
            <View style={[itemStyle, styles.item, { marginRight: index < data.length - 1 ? separator : 0 }]}>
              <Text numberOfLines={1} style={[styles.text, textStyle]}>
                {reverse ? [...labels[index]!].reverse().join('') : labels[index]}
              </Text>
            </View>
          </TouchableOpacity>
        ))}
      </Animated.View>
      {/* Invisible: measures how long the texts are. */}
      <View aria-hidden pointerEvents="none" style={[styles.measure, { width: 15 * labels.join('').length }]}>
        <Text
          numberOfLines={1}
          style={[styles.measuredText, textStyle]}
          onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
        >
          {labels.join('')}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `text` and `measuredText` need the same font size, or the measured width won't fit the strip.
 */
const styles = CStyleSheet.create({
  window: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '$container_bg_color',
  },
  strip: { ...outOfRow, flexDirection: 'row', flexShrink: 0, overflow: 'hidden' },
  item: { flexDirection: 'row' },
  text: { fontSize: '$font_size_hint', color: '$warning_color' },
  measure: { position: 'absolute', opacity: 0, flexDirection: 'row' },
  measuredText: { fontSize: '$font_size_hint' },
});
