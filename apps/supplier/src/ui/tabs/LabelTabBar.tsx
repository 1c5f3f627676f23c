/*
 * Draws a row of tabs and moves it sideways so that the active label comes to the middle. Layout
 * callbacks supply the measurements: the visible width, the length of all labels together and the
 * place of each tab. The first two are state, since they decide whether the row can scroll; the
 * places sit in a ref and cause no rendering. An effect combines them when the active tab or the
 * length changes.
 */
import { appTheme } from '@zv/app-theme';
import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { TabBarProps } from './ScrollableTabView';

interface Props extends TabBarProps {
  activeColor?: string;
  inactiveColor?: string;
  /**
   * Inactive tabs have a transparent border of the same height, so labels don't move when the
   * active tab changes.
   */
  underlineHeight?: number;
}

/** A white row for any number of labels. If they don't fit, it scrolls to the active one. */
export function LabelTabBar({
  tabs,
  activeTab,
  goToPage,
  activeColor = appTheme.$global_base,
  inactiveColor = appTheme.$color_text_secondary,
  underlineHeight = 2,
}: Props) {
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  // `onContentSizeChange` passes width and height; the setter takes just the first.
  const [length, setLength] = useState(0);
  // By index of the tab, and empty until the tabs have been laid out.
  const places = useRef<LayoutRectangle[]>([]);
  // Depends on `length` too: on the first run no tab has been measured, and without a second run a
  // tab that is active from the start could stay out of view.
  useEffect(() => {
    const place = places.current[activeTab];
    // Puts the middle of the tab in the middle of the row. With x 300, tab width 80 and row width
    // 360 it scrolls to 300 - 140 = 160, so the tab's middle, 340, appears at 180.
    if (place) scroll.current?.scrollTo({ x: place.x + (place.width - width) / 2, animated: true });
  }, [activeTab, length]);
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={scroll}
        horizontal
        nestedScrollEnabled
        // If all labels fit, a swipe over them turns the page, on Android too.
        scrollEnabled={length > width}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setLength}
      >
        {tabs.map((label, index) => {
          const active = index === activeTab;
          return (
            <TouchableOpacity
              key={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: active }}
              onPress={() => goToPage(index)}
              onLayout={({ nativeEvent }) => {
                // Measured from the start of the content, so the value holds wherever the row is
                // scrolled to.
                places.current[index] = nativeEvent.layout;
              }}
              style={[
                styles.tab,
                {
                  borderBottomWidth: underlineHeight,
                  borderBottomColor: active ? activeColor : 'transparent',
                },
              ]}
            >
              <Text style={{ fontSize: 15, color: active ? activeColor : inactiveColor }}>{label}</Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` on the row and the tabs spreads a few labels over the full width; with many there is
 * no room left to share, and the padding keeps them apart.
 */
const styles = StyleSheet.create({
  bar: { height: 44, backgroundColor: 'white' },
  row: { flexGrow: 1 },
  tab: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
});
