/*
 * Renders the rows of an adapter and turns its loading status into a footer, a body for the empty
 * list or the refresh indicator. A hook chooses the adapter to show: the one given, or a later
 * copy that it has passed on by itself. Further pages are requested when the end is reached or
 * when a drag begins near it, and both ways go through one check. That check relies on a ref with
 * the last drag and the measured layout, so scrolling and measuring cause no render here.
 */
import { type ComponentProps, useEffect, useInsertionEffect, useRef, useState } from 'react';
import {
  Dimensions,
  type FlatListProps,
  type FlatList as PlatformFlatList,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator, FlatList, Text, type ThemedProps, View } from '../../theme/themedPrimitives';
import { AutoUIListAdapter } from './AutoUIListAdapter';
import { adapterOf, ListAdapter, type LoadStatus } from './ListAdapter';

export { AutoUIListAdapter, ListAdapter };

type PartStyle = ComponentProps<typeof Text>['style'];
type ActivityIndicatorProps = ComponentProps<typeof ActivityIndicator>;

interface Props<Row> extends Omit<ThemedProps<FlatListProps<Row>, ViewStyle>, 'data' | 'refreshing'> {
  adapter?: ListAdapter<Row> | null;
  isAutoScrollToTopAfterReload?: boolean;
  emptyText?: string;
  loadMoreText?: string;
  loadAllText?: string;
  emptyLoadFailText?: string;
  addLoadFailText?: string;
  addLoadingIndicatorProps?: ActivityIndicatorProps;
  emptyLoadingIndicatorProps?: ActivityIndicatorProps;
  /** Merged into the default styles of the parts. */
  styles?: Partial<Record<keyof typeof looks, PartStyle>>;
  /** Overrides the status of the adapter. */
  refreshing?: boolean;
}

/** A list with the rows of its adapter, and the loading status below them or instead of them. */
export function StateFlatList<Row>(props: Props<Row>) {
  // The handlers taken out here are wrapped below and still called. What remains in `listProps`
  // can replace the footer, the empty body and the separator, but not `data`, which is set after
  // it.
  const {
    adapter: given,
    isAutoScrollToTopAfterReload = false,
    emptyText = '列表数据为空',
    loadMoreText = '上拉加载更多',
    loadAllText = '已加载到底',
    emptyLoadFailText = '加载失败，请检查网络后重试',
    addLoadFailText = '加载失败，上拉刷新重试',
    addLoadingIndicatorProps,
    emptyLoadingIndicatorProps,
    styles = {},
    contentContainerStyle,
    refreshing,
    onEndReachedThreshold = 0.1,
    onEndReached,
    onScrollBeginDrag,
    onLayout,
    onContentSizeChange,
    ...listProps
  } = props;
  const adapter = adapterOf(given);
  const list = useRef<PlatformFlatList<Row>>(null);
  const shown = useShownAdapter(adapter, isAutoScrollToTopAfterReload, () =>
    list.current?.scrollToOffset({ offset: 0, animated: false }),
  );
  const { loadStatus, isEmpty } = shown;
  /** The list requests one more page for each drag, and none if it ends above the bottom of the window. */
  const paging = useRef({ hasDragged: false, top: 0, height: 0 });

  // The end may be reported without any scrolling, for instance when the rows do not fill the
  // list, so a drag is required first. With a top of 0, content of 100 in a window of 800 is
  // refused too.
  function askForMore(distanceFromEnd: number) {
    const { hasDragged, top, height } = paging.current;
    const reachesDown = top + height >= Dimensions.get('window').height;
    // Read now, because the adapter may have changed since the last render.
    if (!hasDragged || !reachesDown || shown.loadStatus === 'loadAll' || shown.isLoading) return;
    // Only an accepted request uses up the drag. One made while a page was loading still counts at
    // the next report of the end.
    paging.current.hasDragged = false;
    onEndReached?.({ distanceFromEnd });
  }

  // The caller's style comes last, so it changes single values and keeps the other defaults.
  const text = (part: keyof typeof looks, words: string) => (
    <Text style={[looks[part], styles[part]]}>{words}</Text>
  );
  // `indicator` is spread last, so a `style` in it replaces both styles above it, not just single
  // values.
  const spinner = (
    size: 'small' | 'large',
    part: 'addLoadingActivityIndicator' | 'emptyLoadingActivityIndicator',
    indicator?: ActivityIndicatorProps,
  ) => (
    <ActivityIndicator
      size={size}
      color="$text_color_hint"
      style={[looks[part], styles[part]]}
      {...indicator}
    />
  );

  // A status without an entry, such as 'normal' or 'reloading', gets the text of `moreMayFollow`.
  // Without `onEndReached` there is no footer at all.
  const footers: Partial<Record<LoadStatus, () => React.JSX.Element | null>> = {
    // An empty list says so in its body, so the footer adds nothing.
    loadAll: () => (isEmpty ? null : text('textLoadAll', loadAllText)),
    addLoading: () => spinner('small', 'addLoadingActivityIndicator', addLoadingIndicatorProps),
    addLoadFail: () => text('addLoadFailText', addLoadFailText),
  };
  // An empty list with another status, such as 'normal' before the first load, has no body.
  const bodies: Partial<Record<LoadStatus, () => React.JSX.Element>> = {
    emptyLoading: () => spinner('large', 'emptyLoadingActivityIndicator', emptyLoadingIndicatorProps),
    emptyLoadFail: () => text('emptyLoadFailText', emptyLoadFailText),
    loadAll: () => text('textEmpty', emptyText),
  };
  const moreMayFollow = () => (isEmpty ? null : text('textLoadMore', loadMoreText));

  return (
    <FlatList
      ref={list}
      contentContainerStyle={[
        looks.contentContainerStyle,
        styles.contentContainerStyle,
        contentContainerStyle,
      ]}
      ListFooterComponent={onEndReached && (footers[loadStatus] ?? moreMayFollow)()}
      ListEmptyComponent={bodies[loadStatus]?.()}
      ItemSeparatorComponent={<View style={[looks.itemSeparator, styles.itemSeparator]} />}
      {...listProps}
      onEndReachedThreshold={onEndReachedThreshold}
      data={shown.list}
      refreshing={refreshing ?? loadStatus === 'reloading'}
      onScrollBeginDrag={event => {
        // Set before the check further down, which refuses without a drag.
        paging.current.hasDragged = true;
        onScrollBeginDrag?.(event);
        // The platform reports the end only once. After a failure, another drag at the end requests the page
        // again.
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        // What is left below the visible part: content of 5000, an offset of 4000 and a height of
        // 800 leave 200. The default threshold allows 0.1 * 800 = 80, so nothing is requested yet.
        const distance = contentSize.height - contentOffset.y - layoutMeasurement.height;
        if (distance <= (onEndReachedThreshold ?? 0) * layoutMeasurement.height) askForMore(distance);
      }}
      onLayout={event => {
        paging.current.top = event.nativeEvent.layout.y;
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        paging.current.height = height;
        onContentSizeChange?.(width, height);
      }}
      onEndReached={({ distanceFromEnd }) => askForMore(distanceFromEnd)}
    />
  );
}

export default StateFlatList;

/** The given adapter, or the latest copy that it has passed on. */
export function useShownAdapter<Row>(
  adapter: ListAdapter<Row>,
  scrollsOnReload = false,
  scrollToTop = () => {},
) {
  const [given, setGiven] = useState(adapter);
  const [shown, setShown] = useState(adapter);
  // Setting state during a render makes React drop its result and render again immediately, so the
  // rows of the replaced adapter do not appear for a moment.
  if (given !== adapter) {
    setGiven(adapter);
    setShown(adapter);
  }
  // The two refs let callbacks from earlier renders see the present values: this one serves the
  // cleanup on unmounting, the other the view of the adapter.
  const latest = useRef(shown);
  latest.current = shown;
  const latestGiven = useRef(adapter);
  latestGiven.current = adapter;
  // Kept when the adapter changes, so a copy gets its listener under the same id.
  const listenerId = useRef<number>(undefined);

  // Runs before any component is mounted, because the first one may already start to load.
  useInsertionEffect(() => {
    // Copies carry the same view, so a change made through a copy is shown as well. A plain
    // adapter has no view; its owner has to pass in the returned copy.
    if (adapter instanceof AutoUIListAdapter) {
      adapter.setAdapterView({
        // An adapter that has been replaced may still be waiting for a page.
        setState: change => latestGiven.current === adapter && setShown(change.adapter),
      });
    }
  }, [adapter]);
  // `scrollToTop` reads the list's ref when it is called, so a listener from an earlier render
  // still scrolls the mounted list.
  useEffect(() => {
    if (!scrollsOnReload) return;
    const onStatus = (status: LoadStatus) => {
      if (status === 'reloading') scrollToTop();
    };
    // Copies share their listeners, so the same id prevents a second entry.
    if (listenerId.current === undefined) listenerId.current = adapter.addLoadStatusChangeListener(onStatus);
    else adapter.updateLoadStatusChangeListener(onStatus, listenerId.current);
  }, [adapter]);
  // The cleanup is created once, at the first mount, and would hold the first adapter without the
  // ref.
  useEffect(() => () => latest.current.removeAllLoadStatusChangeListener(), []);
  return shown;
}

const centred = { textAlign: 'center', color: '$text_color_sub' } as const;
const footText = { ...centred, marginTop: 20, fontSize: '$font_size_hint' } as const;

/**
 * The type of the `styles` prop is derived from these keys, so a part added here can be styled by
 * callers too. Values with `$` are names in the theme.
 */
const looks = {
  contentContainerStyle: { paddingBottom: 30 },
  itemSeparator: { height: 8 },
  addLoadingActivityIndicator: { marginTop: 30, marginBottom: 20 },
  emptyLoadingActivityIndicator: { marginTop: 100 },
  textLoadAll: footText,
  textLoadMore: footText,
  textEmpty: { ...centred, marginTop: 100, fontSize: '$font_size' },
  emptyLoadFailText: { ...centred, marginTop: 100, fontSize: '$font_size' },
  addLoadFailText: { ...centred, marginTop: 20, fontSize: '$font_size' },
} as const;
