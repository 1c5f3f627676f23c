import { cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { useDragResponder } from '../foundation/useDragResponder';
import {
  type HintPosition,
  RefreshView,
  type RefreshViewHandle,
  type RefreshViewProps,
} from '../RefreshView/RefreshView';
import { type Edge, ListPuller, type ScrollableList } from './ListPuller';

export interface PullRefreshProps {
  /** Asks the caller to refresh; an edge can be pulled only when its function is given. */
  onRefreshHeader?: () => void;
  onRefreshFooter?: () => void;
  /** True while the caller refreshes. It must become false after a failure too. */
  headerRefreshing?: boolean;
  footerRefreshing?: boolean;
  /** How far a pull must go to refresh; also the height of the strips. */
  limit?: number;
  maxDistance?: number;
  /** How near to an end, in points, the list counts as being there. */
  threshold?: number;
  faultThreshold?: number;
  /** How far a pulled list moves for each point that the finger moves. */
  damping?: number;
  /** How far the list scrolls on after a drag into the content, for each point that the finger has moved. */
  fling?: number;
  headerHint?: RefreshViewProps['hint'];
  footerHint?: RefreshViewProps['hint'];
  headerHintPosition?: HintPosition;
  footerHintPosition?: HintPosition;
  headerBackground?: RefreshViewProps['background'];
  footerBackground?: RefreshViewProps['background'];
  renderHeader?: RefreshViewProps['renderRefreshView'];
  renderFooter?: RefreshViewProps['renderRefreshView'];
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** One list or scroll view. Its own `ref` and scroll handlers are replaced. */
  children: ReactElement;
}

const pullRefreshStyles = () =>
  ({
    wrapper: { flex: 1, overflow: 'hidden' },
    headerWrapper: { position: 'absolute', top: 0, left: 0, right: 0 },
    footerWrapper: { position: 'absolute', bottom: 0, left: 0, right: 0 },
    contentWrapper: { flex: 1, zIndex: 2, backgroundColor: '#fff' },
  }) as const;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type ListProps = ScrollViewProps & { ref: (list: ScrollableList | null) => void };

/** A list that is pulled down at its top, or up at its end, to refresh it. */
export function PullRefresh(props: PullRefreshProps) {
  const { limit = 80, maxDistance = 160, threshold = 10, faultThreshold = 5 } = props;
  const { damping = 0.7, fling = 1.5, headerRefreshing = false, footerRefreshing = false } = props;
  const { rules } = useRelease();
  const styles = useStyleNew(pullRefreshStyles, props.styles);
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const [puller] = useState(() => new ListPuller());
  const strips = { header: useRef<RefreshViewHandle>(null), footer: useRef<RefreshViewHandle>(null) };
  const enabled = { header: !!props.onRefreshHeader, footer: !!props.onRefreshFooter };

  puller.options = {
    limit,
    maxDistance,
    threshold,
    faultThreshold,
    damping,
    fling,
    handScroll: rules.pull.handScroll === 'fling' ? fling : 1,
    enabled,
    refreshing: { header: headerRefreshing, footer: footerRefreshing },
    onRefresh: edge => (edge === 'header' ? props.onRefreshHeader?.() : props.onRefreshFooter?.()),
    onStrip: (edge, state) => strips[edge].current?.setState(state),
    onScrollSwitch: setScrollEnabled,
  };
  useEffect(() => puller.refreshingChanged('header'), [headerRefreshing, enabled.header]);
  useEffect(() => puller.refreshingChanged('footer'), [footerRefreshing, enabled.footer]);

  const panHandlers = useDragResponder({
    takes: ({ dy }) => puller.takes(dy),
    onMove: ({ dy }) => puller.moved(dy),
    onRelease: ({ dy, vy }) => puller.released(dy, vy),
    onTaken: () => puller.taken(),
  });

  const scrolled = (event: ScrollEvent) => puller.scrolled(event.nativeEvent);
  const driven: ListProps = {
    ref: puller.hold,
    onScrollEndDrag: scrolled,
    onMomentumScrollEnd: scrolled,
    ...(rules.pull.followsScroll && { onScroll: scrolled }),
    onLayout: (event: LayoutChangeEvent) =>
      puller.measured({ scrollHeight: event.nativeEvent.layout.height }),
    onContentSizeChange: (_, contentHeight) => puller.measured({ contentHeight }),
    scrollEnabled,
    bounces: false,
    alwaysBounceVertical: false,
  };

  // The list covers the strips, so a screen reader only finds them while they refresh.
  const strip = (edge: Edge) => (
    <View style={styles[`${edge}Wrapper`]} aria-hidden={!props[`${edge}Refreshing`]}>
      <RefreshView
        ref={strips[edge]}
        height={limit}
        hint={props[`${edge}Hint`]}
        hintPosition={props[`${edge}HintPosition`]}
        background={props[`${edge}Background`]}
        renderRefreshView={edge === 'header' ? props.renderHeader : props.renderFooter}
      />
    </View>
  );
  return (
    <View style={[styles.wrapper, props.style]}>
      {strip('header')}
      <Animated.View
        style={[styles.contentWrapper, { transform: [{ translateY: puller.offset }] }]}
        {...panHandlers}
      >
        {cloneElement(props.children as ReactElement<ListProps>, driven)}
      </Animated.View>
      {strip('footer')}
    </View>
  );
}
