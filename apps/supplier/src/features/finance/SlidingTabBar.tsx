/*
 * Draws a row of tabs and slides a line under the chosen one. The bar and each label report their
 * widths on layout; once all are known, the line's place is worked out and an effect animates it
 * there. A tap changes the chosen index held here, which gives a new place and so starts the
 * effect again. The parent is told of the change but cannot choose a tab after the first render.
 */
import { appTheme } from '@zv/app-theme';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

export interface SlidingTab {
  /**
   * Also the React key, so no two tabs of a bar may share a label.
   */
  label: string;
  /** A tab without a value ignores taps. 0 counts as a value. */
  value?: number | string | null;
  style?: StyleProp<ViewStyle>;
}

interface Props {
  items?: SlidingTab[];
  /** Read only on the first render. */
  initIndex?: number;
  /** Called on every tap, also on the chosen tab. */
  onTabClick?: (item: SlidingTab) => void;
  /**
   * Called after `onTabClick`, and only when the tap chooses another tab.
   */
  onChange?: (item: SlidingTab, index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: {
    tabStyle?: StyleProp<ViewStyle>;
    tabTextStyle?: StyleProp<TextStyle>;
    underlineStyle?: StyleProp<ViewStyle>;
    checkedStyle?: StyleProp<TextStyle>;
  };
}

/**
 * The names match the animated values in `line` and the style properties they drive, so `line` can
 * be used as a style as it stands.
 */
interface Place {
  left: number;
  width: number;
}

const noItems: SlidingTab[] = [{ label: '', value: '' }];
const hasValue = ({ value }: SlidingTab) => value !== undefined && value !== null && value !== '';

/** Equally wide tabs; a line as wide as the chosen label slides from one to the next. */
export function SlidingTabBar(props: Props) {
  const { items = noItems, initIndex = 0, onTabClick, onChange, style, styles = {} } = props;
  const [chosen, setChosen] = useState(initIndex);
  const [barWidth, setBarWidth] = useState(0);
  const [labelWidths, setLabelWidths] = useState<Record<number, number>>({});
  // Created once and kept for the life of the bar. New animated values on a later render would
  // lose the line's present position.
  const [line] = useState(() => ({ left: new Animated.Value(0), width: new Animated.Value(0) }));
  const isPlaced = useRef(false);

  const tabWidth = barWidth / items.length;
  // Waits for all labels, not just the chosen one. A tab added later makes this false until its
  // label is laid out, and the line is not drawn meanwhile.
  const isMeasured = barWidth > 0 && items.every((_, index) => labelWidths[index] !== undefined);
  const labelWidth = labelWidths[chosen] ?? 0;
  // Centres the line in its tab. In a bar of 375 with three tabs each is 125 wide; for index 1 and
  // a label of 45, left is 125 + 40 = 165.
  const place: Place = { left: tabWidth * chosen + (tabWidth - labelWidth) / 2, width: labelWidth };

  // Depends on the two numbers and not on `place`, which is a new object on each render and would
  // restart the slide. The cleanup stops a slide still running, so that the next one starts from
  // where the line stands.
  useEffect(() => {
    if (!isMeasured) return;
    // The first placing takes no time, or the line would be seen growing from the left edge.
    const duration = isPlaced.current ? 300 : 0;
    isPlaced.current = true;
    // The native driver cannot animate `left` and `width`, as they are layout properties, so it
    // has to stay off.
    const move = (part: keyof Place) =>
      Animated.timing(line[part], {
        toValue: place[part],
        duration,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    const slide = Animated.parallel([move('left'), move('width')]);
    slide.start();
    return () => slide.stop();
  }, [isMeasured, place.left, place.width]);

  // The order of the checks makes the difference between the two callbacks: a tab without a value
  // reaches neither, the chosen tab only `onTabClick`, and another tab both.
  function press(item: SlidingTab, index: number) {
    if (!hasValue(item)) return;
    onTabClick?.(item);
    if (index === chosen) return;
    setChosen(index);
    onChange?.(item, index);
  }

  return (
    <View style={[looks.bar, style]} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
      {items.map((item, index) => (
        <Pressable
          key={item.label}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === chosen }}
          hitSlop={{ left: 20, right: 20 }}
          style={[looks.tab, styles.tabStyle, item.style]}
          onPress={() => press(item, index)}
        >
          <Text
            style={[
              looks.label,
              styles.tabTextStyle,
              index === chosen && [looks.checked, styles.checkedStyle],
            ]}
            onLayout={({ nativeEvent }) => {
              const { width } = nativeEvent.layout;
              // Merged through an updater because several labels can report before the next
              // render; spreading the rendered state would keep only the last. A label that
              // changes width when it turns bold reports again, and the line follows.
              setLabelWidths(before => ({ ...before, [index]: width }));
            }}
          >
            {item.label}
          </Text>
        </Pressable>
      ))}
      {isMeasured && <Animated.View style={[looks.underline, styles.underlineStyle, line]} />}
    </View>
  );
}

const looks = StyleSheet.create({
  bar: { flexDirection: 'row', aspectRatio: 375 / 44, backgroundColor: '#FFFFFF' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14, color: appTheme.$color_text_base },
  checked: { fontWeight: 'bold', color: appTheme.$global_base },
  underline: {
    position: 'absolute',
    bottom: 0,
    height: 2,
    borderRadius: 1,
    backgroundColor: appTheme.$global_base,
  },
});
