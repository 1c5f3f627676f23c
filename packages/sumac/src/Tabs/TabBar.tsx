/*
 * Draws the row of tabs, either in a strip that scrolls sideways or as equal shares of a plain
 * row, with the underline after them. Layout events from each pressable and its inner view go to
 * `useTabBoxes`; the resulting boxes place the underline, answer `isReady` and tell
 * `bringIntoView` where to scroll. The active index belongs to the parent, so a press only reports
 * its own index.
 */
import { SideScroll } from '@zv/phone';
import { cloneElement, type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Badge } from '../Badge/Badge';
import { type PartStyles, useThemeNew } from '../foundation/styles';
import type { tabsStyles } from './styles';
import type { TabProps } from './Tab';
import { type UnderlineWidthType, underlineOf, useTabBoxes } from './tabBoxes';
import { Underline } from './Underline';

export interface TabBarHandle {
  /** Whether every tab has been measured. */
  isReady(): boolean;
  /** In a scrolling bar, moves the tab to this distance from the left edge. */
  bringIntoView(index: number, distance: number): void;
}

interface TabBarProps {
  ref: Ref<TabBarHandle>;
  tabs: ReactElement<TabProps>[];
  activeIndex: number;
  isScroll: boolean;
  /**
   * Used here for the badges of a scrolling bar. In other bars `Tab` draws the badge and reads the
   * offset from its context.
   */
  badgeOffset: number;
  /** How the active tab is underlined. Null for no underline. */
  underline: { type: UnderlineWidthType; customWidth: number; animated: boolean } | null;
  onPress: (index: number) => void;
  styles: PartStyles<keyof ReturnType<typeof tabsStyles>>;
  style: StyleProp<ViewStyle>;
}

const evenShare: ViewStyle = { flex: 1 };

/** The row of tabs. They share its width equally, or have their own widths and scroll. */
export function TabBar(props: TabBarProps) {
  const { ref, tabs, activeIndex, isScroll, badgeOffset, underline, onPress, styles, style } = props;
  const { tab_item_height, scroll_padding_hor } = useThemeNew();
  const strip = useRef<ScrollView>(null);
  const { boxes, onTabLayout, onFaceLayout } = useTabBoxes(tabs.length);

  useImperativeHandle(ref, () => ({
    // Boxes stay empty until every tab has reported its place and its face, so this is false at
    // first. A tab added later makes it false again until that one has reported too.
    isReady: () => boxes.length >= tabs.length,
    bringIntoView(index, distance) {
      const x = boxes[index]?.x ?? 0;
      // The target stops at 0: with a distance of 75, a tab at 140 scrolls the strip to 65 and a
      // tab at 60 scrolls it to 0. A bar that doesn't scroll has no strip, so there the call does
      // nothing.
      strip.current?.scrollTo({ x: x > distance ? x - distance : 0, animated: true });
    },
  }));

  // Both layouts draw this same row. The underline shares its parent with the tabs, because its
  // offset is computed from the x that the tabs report within that parent.
  const row = (
    <>
      {tabs.map((tab, index) => (
        <Pressable
          key={tab.key}
          accessibilityRole="tab"
          accessibilityState={{ selected: index === activeIndex }}
          onPress={() => onPress(index)}
          onLayout={onTabLayout(index)}
          style={[styles.tabItemWrapper, !isScroll && evenShare]}
        >
          <View onLayout={onFaceLayout(index)} style={{ maxWidth: '100%' }}>
            {cloneElement(tab, { index })}
            {isScroll && tab.props.showBadge ? (
              <Badge
                text={tab.props.badgeText}
                style={{ position: 'absolute', top: -8, right: badgeOffset }}
              />
            ) : null}
          </View>
        </Pressable>
      ))}
      {underline ? (
        <Underline
          // The key mounts a new underline once the tabs are measured, which starts under the active tab.
          key={boxes.length}
          {...underlineOf(underline.type, boxes[activeIndex], {
            isScroll,
            count: tabs.length,
            customWidth: underline.customWidth,
          })}
          animated={underline.animated}
          style={styles.underline}
        />
      ) : null}
    </>
  );

  return (
    <View style={{ height: tab_item_height }}>
      {isScroll ? (
        <SideScroll
          ref={strip}
          showsHorizontalScrollIndicator={false}
          style={[styles.tabsWrapper, style]}
          contentContainerStyle={{ paddingHorizontal: scroll_padding_hor }}
        >
          <View accessibilityRole="tablist" style={{ flexDirection: 'row', height: tab_item_height }}>
            {row}
          </View>
        </SideScroll>
      ) : (
        <View accessibilityRole="tablist" style={[styles.tabsWrapper, { alignItems: 'center' }, style]}>
          {row}
        </View>
      )}
    </View>
  );
}
