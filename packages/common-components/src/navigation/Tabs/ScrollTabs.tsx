/*
 * Draws a row of tabs in two passes. The layout of the row gives `barWidth`, and only then are the
 * tabs drawn, because their width may depend on it. Their own layouts go to `useUnderline`, which
 * places the line and scrolls the row. `useSelected` holds the chosen index, which decides the
 * look of the tabs and the target of the line; when the line arrives, `onArrive` reports it if the
 * choice came from a press.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { Animated, type TextStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { isEmpty } from '../../common/commonUtils';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransFormedStyle, type Themed } from '../../theme/resolve';
import type { ScrollTabsProps, Tab } from './types';
import { useUnderline } from './useUnderline';

/**
 * A string is its own label. For an object the title steps in when the label is empty, as in `{
 * label: '', title: 'Sent' }`.
 */
const labelOf = (tab: Tab) => {
  if (typeof tab === 'string') return tab;
  return isEmpty(tab.label) ? tab.title : tab.label;
};

/** A row of text tabs with an underline that glides to the chosen one. */
export function ScrollTabs<Item extends Tab>(props: ScrollTabsProps<Item>) {
  const { visibleTabsCount = 5, scrollEnable = false, activeOpacity = 0.2 } = props;
  const { underlineWidth = 28, underlineType = 'underTabItem', activeTextColor, inactiveTextColor } = props;
  // A default in the destructuring would cover undefined but not null, which the props allow too.
  const tabs = props.tabs ?? [];
  const { theme } = useTheme();
  const parts = useDeepMerge<Record<keyof typeof looks, Themed<TextStyle>>>(looks, props.styles);
  const { index, isPressed, select } = useSelected(props);
  const [barWidth, setBarWidth] = useState(0);
  // Infinity counts as wider than the bar, so `scrollEnable` alone decides until the content has
  // been measured.
  const [rowWidth, setRowWidth] = useState(Infinity);
  const underline = useUnderline({
    index,
    count: tabs.length,
    barWidth,
    underlineWidth,
    underlineType,
    // `isPressed` is false after `updateTab` or a choice by the parent, so those moves end without
    // a report.
    onArrive: () => isPressed && props.onTabChangeAnimationEnd?.(tabs[index]!, index),
  });

  // `onPress` hears a press on the chosen tab too, `onChange` does not. The selection is made
  // before `onChange` runs, so a caller that reads `currentIndex` there gets the new index.
  function press(tab: Item, place: number) {
    props.onPress?.(tab, place);
    if (place === index) return;
    select(place, true);
    props.onChange?.(tab, place);
  }

  const sharing = Math.min(tabs.length, visibleTabsCount);
  // The tabs that exist share the bar if they are fewer than `visibleTabsCount`. A bar of 300 with
  // 3 tabs gives 100 each; with 8 tabs and a count of 5 it gives 60, and the rest lie beyond the
  // edge. No tabs give 0 instead of a division by zero.
  const tabWidth = props.autoWidth ? undefined : sharing > 0 ? barWidth / sharing : 0;
  function drawTab(tab: Item, place: number, active: boolean) {
    const look = active ? parts.activeTextStyle : parts.inActiveTextStyle;
    const activeColor = String(look.color ?? activeTextColor ?? '$primary_color');
    const inactiveColor = String(look.color ?? inactiveTextColor ?? '$text_color_secondary');
    const own = props.renderTextStyle?.(place, active, activeColor, inactiveColor);
    return (
      <View style={[{ width: tabWidth }, parts.tab, props.renderTabStyle?.(place, tab, active)]}>
        <View style={parts.tabItemBox} onLayout={underline.measure(place, 'content')}>
          <Text
            numberOfLines={1}
            style={[{ color: active ? activeColor : inactiveColor }, look, own]}
            onLayout={underline.measure(place, 'label')}
          >
            {labelOf(tab)}
          </Text>
          {props.renderIcon?.(place, active)}
          {props.renderExtra?.(place, tab, active)}
        </View>
      </View>
    );
  }

  // `Animated.View` comes straight from react-native, so names such as `$primary_color` are
  // resolved with the theme before they reach it. The caller's underline style stands last and
  // wins.
  const lineLook = [{ backgroundColor: activeTextColor ?? '$primary_color' }, parts.underline];
  return (
    <View
      style={[
        parts.container,
        props.backgroundColor && { backgroundColor: props.backgroundColor },
        props.style,
      ]}
    >
      {props.left}
      <ScrollView
        ref={underline.row}
        horizontal
        nestedScrollEnabled
        role="tablist"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={8}
        scrollEnabled={scrollEnable && rowWidth > barWidth}
        // Keeps the height of the tabs before they are drawn.
        style={[parts.tabs, barWidth === 0 && !props.renderTab && { height: parts.tab.height }]}
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
        onContentSizeChange={setRowWidth}
      >
        {barWidth > 0 &&
          tabs.map((tab, place) => (
            <TouchableOpacity
              key={place}
              accessibilityRole="tab"
              accessibilityState={{ selected: place === index }}
              activeOpacity={activeOpacity}
              onPress={() => press(tab, place)}
              onLayout={underline.measure(place, 'tab')}
            >
              {(props.renderTab ?? drawTab)(tab, place, place === index)}
            </TouchableOpacity>
          ))}
        {!props.hideUnderLine && index < tabs.length && (
          <Animated.View style={[getTransFormedStyle(theme, lineLook), underline.line]} />
        )}
      </ScrollView>
      {props.right}
      {props.showSeperator && (props.seperator ?? <View style={parts.seperator} />)}
    </View>
  );
}

/** The index of the chosen tab. It changes by a press, by `updateTab`, and at each render of the parent. */
function useSelected(props: Pick<ScrollTabsProps, 'activeTab' | 'ref'>) {
  const { activeTab = 0 } = props;
  const [selected, setSelected] = useState({ index: activeTab, isPressed: false });
  const [known, setKnown] = useState(props);
  // A render of the parent brings a new props object, while a change of own state keeps the old
  // one; comparing the objects tells the two apart. So after a press on tab 2, a parent that
  // renders with `activeTab` 0 brings back tab 0. A negative `activeTab` leaves the choice as it
  // is.
  if (known !== props) {
    setKnown(props);
    if (activeTab >= 0 && activeTab !== selected.index) setSelected({ index: activeTab, isPressed: false });
  }
  // Updated before the next render, because a scrolling page may read it in between.
  const current = useRef(selected.index);
  // Takes over a choice made by the parent, which reaches the state without passing through
  // `select`.
  current.current = selected.index;
  function select(index: number, isPressed = false) {
    // Compares with the ref and not with the state, so a second call before the next render is
    // judged by the newest index.
    if (index === current.current) return;
    current.current = index;
    setSelected({ index, isPressed });
  }
  // The handle can be made once, with no dependencies, because the getter reads the ref at the
  // time of the call and `select` uses nothing but the ref and the state setter. Reading
  // `selected` here would freeze the first value.
  useImperativeHandle(
    props.ref,
    () => ({
      get currentIndex() {
        return current.current;
      },
      updateTab: index => select(index),
    }),
    [],
  );
  return { ...selected, select };
}

const looks = CStyleSheet.create({
  container: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
  },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  tabItemBox: { flexDirection: 'row', alignItems: 'center' },
  underline: { position: 'absolute', bottom: 10, height: 2, borderRadius: 1 },
  activeTextStyle: { fontSize: '$font_size', fontWeight: 'bold', color: '$primary_color' },
  inActiveTextStyle: { fontSize: '$font_size', color: '$text_color' },
  seperator: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: CStyleSheet.hairlineWidth,
    backgroundColor: '$border_color',
  },
});
