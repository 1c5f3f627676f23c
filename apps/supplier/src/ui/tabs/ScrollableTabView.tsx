import { Boundary } from '@zv/boundary';
import {
  createContext,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { turnPage } from '../../core/server/telling';
import { TryAgain } from '../lists/listParts';
import { ScrollTabBar } from './ScrollTabBar';

/** The props of the row of labels. */
export interface TabBarProps {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (page: number) => void;
}

export interface ScrollableTabViewHandle {
  goToPage: (page: number) => void;
}

interface Props {
  pages: readonly { label: string; content: ReactNode }[];
  initialPage?: number;
  /** Called with the new page and the last one. They are the same after a tap on the shown page's label. */
  onChangeTab?: (page: number, from: number) => void;
  renderTabBar?: (bar: TabBarProps) => ReactNode;
  /** How many pages on each side of the shown one are rendered before the user visits them. */
  drawnAhead?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollableTabViewHandle>;
}

/** Stops the surrounding pages from turning while a finger drags something on one of them. */
export const HoldPages = createContext<(held: boolean) => void>(() => undefined);

/**
 * Pages side by side under a row of labels. A page is rendered on its first visit and then stays. If one
 * crashes, the others still work.
 */
export function ScrollableTabView({
  pages,
  initialPage = 0,
  onChangeTab,
  renderTabBar = bar => <ScrollTabBar {...bar} />,
  drawnAhead = 0,
  style,
  ref,
}: Props) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [activeTab, setActiveTab] = useState(initialPage);
  /** Like `activeTab`, but set at once: the pages may be laid out before the next render. */
  const shown = useRef(initialPage);
  const [visited, setVisited] = useState<ReadonlySet<number>>(new Set([initialPage]));
  const [isHeld, setHeld] = useState(false);
  const scroll = useRef<ScrollView>(null);
  /**
   * True while a finger scrolls. After a tap on a label, the pages in between scroll past without being
   * visited.
   */
  const swiping = useRef(false);

  const activate = (page: number) => {
    if (page === activeTab || !pages[page]) return;
    turnPage();
    shown.current = page;
    setActiveTab(page);
    setVisited(before => new Set(before).add(page));
    onChangeTab?.(page, activeTab);
  };
  const goToPage = (page: number) => {
    swiping.current = false;
    scroll.current?.scrollTo({ x: page * width, animated: true });
    if (page === activeTab) onChangeTab?.(page, page);
    else activate(page);
  };
  useImperativeHandle(ref, () => ({ goToPage }));

  // The shown page keeps its place when the width changes.
  const keepPlace = () => scroll.current?.scrollTo({ x: shown.current * width, animated: false });
  useLayoutEffect(keepPlace, [width]);
  const wholeWidth = useRef(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (swiping.current) activate(Math.round(nativeEvent.contentOffset.x / width));
  };
  const isDrawn = (page: number) => visited.has(page) || Math.abs(page - activeTab) <= drawnAhead;
  return (
    <View style={[{ flex: 1 }, style]}>
      {renderTabBar({ tabs: pages.map(page => page.label), activeTab, goToPage })}
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        scrollEnabled={!isHeld}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          swiping.current = true;
        }}
        onScroll={follow}
        onMomentumScrollEnd={event => {
          follow(event);
          swiping.current = false;
        }}
        // When the pages have grown, Android must scroll to the shown one again. A change of height alone
        // must not stop a swipe.
        onContentSizeChange={next => {
          if (next !== wholeWidth.current) keepPlace();
          wholeWidth.current = next;
        }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ flex: 1 }}
      >
        <HoldPages value={setHeld}>
          {pages.map(({ label, content }, page) => (
            <View
              key={label}
              // Keeps a native view for each page. Otherwise each change of tab moves every view inside the
              // page.
              collapsable={false}
              style={{ width }}
              accessibilityElementsHidden={page !== activeTab}
              importantForAccessibility={page === activeTab ? 'auto' : 'no-hide-descendants'}
            >
              <Boundary
                fallback={retry => <TryAgain height="100%" onPress={retry} />}
                // Some pages load only when `onChangeTab` tells them to.
                onRetried={() => onChangeTab?.(page, page)}
              >
                {isDrawn(page) && content}
              </Boundary>
            </View>
          ))}
        </HoldPages>
      </ScrollView>
    </View>
  );
}
