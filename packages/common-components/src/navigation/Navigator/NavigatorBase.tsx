/*
 * Renders the header, the tab bar, the sections and the closing part in one scroll view, and
 * passes its measurements and scroll events to a `NavigatorPage`. That object lives as long as the
 * component and holds the changing state: heights, section offsets and whether a press leads the
 * scrolling. It moves the page and the bar through their refs, so scrolling needs no new render
 * here. Each render refreshes the object's props and tabs.
 */
import {
  Children,
  type ComponentProps,
  cloneElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useState,
} from 'react';
import { Animated, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { CStyleSheet, ScrollView, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransFormedStyle, type Themed } from '../../theme/resolve';
import { Tabs, type TabsProps } from '../Tabs/Tabs';
import { NavigatorItem, type NavigatorItemProps } from './NavigatorItem';
import { NavigatorPage, type PageProps, type SectionTab } from './NavigatorPage';

export interface NavigatorBaseProps
  extends PageProps,
    Pick<
      ComponentProps<typeof ScrollView>,
      | 'style'
      | 'contentContainerStyle'
      | 'refreshControl'
      | 'onScroll'
      | 'onScrollBeginDrag'
      | 'onScrollEndDrag'
      | 'onMomentumScrollEnd'
      | 'onScrollAnimationEnd'
    > {
  /** Above the bar. */
  header?: ReactNode;
  /** After the sections. */
  fix?: ReactNode;
  /**
   * `tabs`, `activeTab`, `onPress` and `onChange` are set after these props, so they can't be
   * replaced here; `activeTab` counts only until the bar exists.
   */
  tabProps?: Partial<TabsProps>;
  tabsWrap?: StyleProp<Animated.WithAnimatedObject<Themed<ViewStyle>>>;
  /** The indexes of the parts that stick to the top. 0 is the header or, without one, the bar. */
  stickyHeaderIndices?: number[];
  onChange?: (tab: SectionTab, index: number) => void;
  onRef?: (page: NavigatorPage) => void;
  children?: ReactNode;
}

/**
 * Only direct children count. An item inside a fragment or another component is drawn, but gets no
 * tab and isn't measured.
 */
const isItem = (child: ReactNode): child is ReactElement<NavigatorItemProps> =>
  isValidElement(child) && child.type === NavigatorItem;

/** One long page of sections with a tab for each. */
export function NavigatorBase(props: NavigatorBaseProps) {
  const { header, fix, tabProps, children } = props;
  const { theme } = useTheme();
  // Made once, during the first render. `onRef` is called then too, before the refs to the scroll
  // view and the bar are filled.
  const [page] = useState(() => {
    const page = new NavigatorPage(props);
    props.onRef?.(page);
    return page;
  });
  // Lets the page call the callbacks of the latest render. `initialTab` is read only when the page
  // is made.
  page.props = props;
  // Cancels a scroll to the initial section that is still waiting.
  useEffect(() => () => page.leave(), []);

  const measure =
    (part: 'header' | 'tabs' | 'view') =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      page.measure(part, nativeEvent.layout.height);

  // Filled again in the order of the children. Only items are counted, so a text before the first
  // item doesn't shift the indexes: that item is still 0, in the tabs as in the measured offsets.
  page.tabs = [];
  const sections = Children.toArray(children).map(child => {
    if (!isItem(child)) return child;
    const { label, value, onLayout } = child.props;
    const index = page.tabs.push({ label, value }) - 1;
    return cloneElement(child, {
      onLayout: (event: LayoutChangeEvent) => {
        page.measure(index, event.nativeEvent.layout.y);
        onLayout?.(event);
      },
    });
  });
  // Drops the offsets of sections that are gone; otherwise scrolling could select a tab that no
  // longer exists. The list is never lengthened here, because new sections add their offsets when
  // they are measured.
  page.tops.length = Math.min(page.tops.length, page.tabs.length);

  const bar = (
    <Animated.View
      key="tabs"
      testID="navigator-tabs"
      style={getTransFormedStyle(theme, [navigatorStyles.tabsNoneAnimation, props.tabsWrap])}
      onLayout={measure('tabs')}
    >
      <Tabs
        {...(tabProps as object)}
        ref={page.tabBar}
        tabs={page.tabs}
        // After a new render, the bar keeps the tab that the scrolling has selected.
        activeTab={page.tabBar.current?.currentIndex ?? tabProps?.activeTab}
        onPress={(tab, index) => page.press(tab, index)}
        onChange={props.onChange}
      />
    </Animated.View>
  );
  return (
    <ScrollView
      ref={page.scrollView}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={5}
      stickyHeaderIndices={props.stickyHeaderIndices ?? [0]}
      refreshControl={props.refreshControl}
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
      onLayout={measure('view')}
      onContentSizeChange={(_, height) => page.measure('content', height)}
      onScroll={event => {
        page.scrollToY(event.nativeEvent.contentOffset.y);
        props.onScroll?.(event);
      }}
      onScrollBeginDrag={event => {
        // A finger takes over from a scroll that a press began, so the tabs follow the page again
        // at once.
        page.release();
        props.onScrollBeginDrag?.(event);
      }}
      onScrollEndDrag={props.onScrollEndDrag}
      onMomentumScrollEnd={event => {
        // The offset is passed on so that a repeated report of it doesn't deselect the pressed
        // tab, whose section may not have reached the bar.
        page.release(event.nativeEvent.contentOffset.y);
        props.onMomentumScrollEnd?.(event);
      }}
      onScrollAnimationEnd={props.onScrollAnimationEnd}
    >
      {/* Without empty entries, because `stickyHeaderIndices` counts them. */}
      {[
        isValidElement(header) && (
          <View key="header" onLayout={measure('header')}>
            {header}
          </View>
        ),
        bar,
        ...sections,
        isValidElement(fix) && <Fragment key="fix">{fix}</Fragment>,
      ].filter(Boolean)}
    </ScrollView>
  );
}

export const navigatorStyles = CStyleSheet.create({
  tabsNoneAnimation: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
  },
});
