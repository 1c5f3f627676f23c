import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  type FlatList,
  type FlatListProps,
  type ListRenderItemInfo,
  RefreshControl,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AllLoaded, EmptyBody, FirstLoad, LoadingBody, TryAgain, Waiting } from './listParts';
import { type Deliver, type FetchPage, PagedRows } from './PagedRows';
import { PullDownView, type PullDownViewProps } from './PullDownView';
import { SteadyList } from './SteadyList';
import { useRefreshAtTop } from './useRefreshAtTop';

type Element = () => ReactElement | null;

type OwnListProps =
  | 'data'
  | 'renderItem'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'onEndReached'
  | 'refreshControl'
  | 'onLayout';

export interface RefreshListProps<Row>
  extends Partial<Omit<FlatListProps<Row>, OwnListProps>>,
    PullDownViewProps {
  ref?: Ref<RefreshListHandle<Row>>;
  /** The rows of `usePages`, which fetches them. */
  pages?: PagedRows<Row>;
  /** Without `pages`: fetches one page. See `FetchPage`. */
  onFetch?: FetchPage<Row>;
  firstLoader?: boolean;
  item?: (row: Row, index: number, separators: ListRenderItemInfo<Row>['separators']) => ReactElement | null;
  /** See `SteadyList`. */
  shownOf?: (row: Row) => unknown;
  header?: Element;
  separator?: Element;
  emptyView?: Element;
  pagination?: boolean;
  autoPagination?: boolean;
  /** Replaces 已加载全部. */
  allLoadedText?: string;
  /** Replaces the spinner at the end while the next page isn't being fetched. */
  moreText?: string;
  waitingSpinnerText?: string;
  spinnerColor?: string;
  waitingSpinnerSize?: 'small' | 'large';
  paginationFetchingView?: Element;
  paginationWaitingView?: Element;
  paginationAllLoadedView?: Element;
  refreshable?: boolean;
  refreshableMode?: 'basic' | 'advanced';
  customRefreshControl?: (isRefreshing: boolean, onRefresh: () => void) => ReactElement<never>;
  refreshableColors?: string[];
  refreshableProgressBackgroundColor?: string;
  refreshableSize?: 'default' | 'large';
  refreshableTintColor?: string;
  refreshableTitle?: string;
}

type Scrolls<Row> = Pick<FlatList<Row>, 'scrollToOffset' | 'scrollToIndex' | 'scrollToItem' | 'scrollToEnd'>;

export interface RefreshListHandle<Row> extends Scrolls<Row> {
  /** Calls the `onFetch` of the last render. After a change of a filter's state, call it in an effect. */
  refresh(): void;
  onRefresh(): void;
  updateDataSource(rows?: readonly Row[]): void;
  postRefresh: Deliver<Row>;
  postPaginate: Deliver<Row>;
  endFetch(): void;
}

/** The next page is fetched when less than this share of the list's height is left below. */
const endThreshold = 0.1;

/**
 * A list that fetches its rows page by page while the user scrolls, and again when the user pulls it down.
 */
export function RefreshList<Row>(props: RefreshListProps<Row>) {
  const {
    ref,
    pages,
    onFetch,
    firstLoader = !pages,
    item,
    header,
    separator,
    emptyView,
    pagination = true,
    autoPagination = true,
    allLoadedText,
    moreText,
    waitingSpinnerText = pages ? '加载中…' : 'Loading...',
    spinnerColor,
    waitingSpinnerSize = 'small',
    paginationFetchingView,
    paginationWaitingView,
    paginationAllLoadedView,
    refreshable = true,
    refreshableMode = 'basic',
    customRefreshControl,
    refreshableColors = ['dimgray', 'tomato', 'limegreen'],
    refreshableProgressBackgroundColor = 'white',
    refreshableSize,
    refreshableTintColor = 'lightgray',
    refreshableTitle,
    numColumns = 1,
    style = styles.list,
    ...listProps
  } = props;

  const fetchPage = useRef(onFetch);
  fetchPage.current = onFetch;
  const [own] = useState(() => new PagedRows<Row>((...request) => fetchPage.current?.(...request)));
  const paged = pages ?? own;
  if (listProps.keyExtractor) paged.keyOf = listProps.keyExtractor;
  const { rows, page, status, isRefreshing, isPaging, failed } = useSyncExternalStore(
    paged.subscribe,
    paged.snapshot,
  );
  const list = useRef<FlatList<Row>>(null);
  const isUnmounted = useRef(false);
  const [listHeight, setListHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);

  useEffect(() => {
    isUnmounted.current = false;
    if (firstLoader) paged.refresh();
    return () => {
      isUnmounted.current = true;
    };
  }, []);

  const refresh = useCallback(() => {
    if (!isUnmounted.current) paged.refresh();
  }, [paged]);

  const atTop = useRefreshAtTop(isRefreshing, refresh);

  useImperativeHandle(
    ref,
    () => ({
      refresh,
      onRefresh: refresh,
      updateDataSource: paged.updateDataSource,
      postRefresh: paged.postRefresh,
      postPaginate: paged.postPaginate,
      endFetch: paged.endFetch,
      scrollToOffset: params => list.current?.scrollToOffset(params),
      scrollToIndex: params => list.current?.scrollToIndex(params),
      scrollToItem: params => list.current?.scrollToItem(params),
      scrollToEnd: params => list.current?.scrollToEnd(params),
    }),
    [paged, refresh],
  );

  const { extraData } = listProps;
  const renderItem = useCallback(
    ({ item: row, index, separators }: ListRenderItemInfo<Row>) =>
      item ? <ListRow draw={() => item(row, index, separators)} of={[item, row, index, extraData]} /> : null,
    [item, extraData],
  );

  const top = header?.();
  /** Without rows, a message fills the room below the header. Under a tall header it can be scrolled to. */
  const bodyHeight = top ? Math.max(listHeight - headerHeight, 200) : listHeight;

  const body = () => {
    // After a failure the app doesn't know whether the list is empty.
    if (failed) return <TryAgain height={bodyHeight} onPress={refresh} />;
    if (status !== 'firstLoad') return emptyView ? emptyView() : <EmptyBody height={bodyHeight} />;
    if (!isRefreshing) return <EmptyBody height={bodyHeight} />;
    if (paginationFetchingView) return paginationFetchingView();
    if (pages) return <LoadingBody height={bodyHeight} />;
    return <FirstLoad text={waitingSpinnerText} height={bodyHeight} />;
  };

  const footer = () => {
    if (!pagination || rows.length === 0) return null;
    if (status === 'allLoaded') return paginationAllLoadedView?.() ?? <AllLoaded text={allLoadedText} />;
    if (status !== 'waiting' || !(autoPagination || isPaging || failed)) return null;
    // `TryAgain` is as high as the other footers. A new height would make React Native report the end
    // again, and the list would fetch in a loop.
    if (failed && !paginationWaitingView) return <TryAgain onPress={paged.paginate} />;
    if (moreText && !isPaging) return <AllLoaded text={moreText} />;
    return (
      paginationWaitingView?.() ?? (
        <Waiting text={waitingSpinnerText} color={spinnerColor} size={waitingSpinnerSize} />
      )
    );
  };

  const isEndInView = useRef(false);
  useEffect(() => {
    isEndInView.current = false;
  }, [paged]);
  const fetchNext = () => {
    if (pagination && autoPagination && isEndInView.current) paged.reachEnd();
  };
  const reachEnd = () => {
    isEndInView.current = rows.length > 0;
    fetchNext();
  };
  const countBefore = useRef(0);
  // React Native reports the end only when the content's height has changed. After a reload or a page without
  // new rows it can be the same, so the list fetches the next page here. It stops after five such pages.
  useEffect(() => {
    if (page === 1 || (rows.length === countBefore.current && paged.pagesWithoutNews < 5)) fetchNext();
    countBefore.current = rows.length;
  }, [rows]);

  const basicControl = () =>
    customRefreshControl?.(isRefreshing, refresh) ?? (
      <RefreshControl
        refreshing={atTop.refreshing && status !== 'firstLoad'}
        onRefresh={atTop.onRefresh}
        colors={refreshableColors}
        progressBackgroundColor={refreshableProgressBackgroundColor}
        size={refreshableSize}
        tintColor={refreshableTintColor}
        title={refreshableTitle}
      />
    );

  const drawn = (
    <SteadyList<Row>
      key={numColumns}
      initialNumToRender={10}
      onEndReachedThreshold={endThreshold}
      {...listProps}
      list={list}
      loaded={rows}
      style={style}
      numColumns={numColumns}
      data={rows}
      renderItem={renderItem}
      // An element: React would take a new function for a new component, and mount all separators again.
      ItemSeparatorComponent={numColumns > 1 ? undefined : separator?.()}
      ListHeaderComponent={
        top && <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{top}</View>
      }
      ListEmptyComponent={body()}
      ListFooterComponent={footer()}
      onEndReached={reachEnd}
      onContentSizeChange={(width, height) => {
        listProps.onContentSizeChange?.(width, height);
        // Rows that don't fill the list can't be scrolled, so React Native never reports their end.
        if (height <= listHeight) reachEnd();
      }}
      refreshControl={refreshable && refreshableMode === 'basic' ? basicControl() : undefined}
      onScroll={event => {
        atTop.onScroll(event);
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
        if (below > layoutMeasurement.height * endThreshold) isEndInView.current = false;
        listProps.onScroll?.(event);
      }}
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
    />
  );

  return refreshable && refreshableMode === 'advanced' ? (
    <PullDownView {...props} isRefreshing={isRefreshing} onRefresh={refresh}>
      {drawn}
    </PullDownView>
  ) : (
    drawn
  );
}

interface ListRowProps {
  draw: () => ReactNode;
  /** The values that `draw` uses. */
  of: unknown[];
}

/** Renders a row again only if its values have changed: `FlatList` renders all while the user scrolls. */
export const ListRow = memo(
  ({ draw }: ListRowProps) => draw(),
  (before, after) => before.of.every((one, at) => Object.is(one, after.of[at])),
);

const styles = StyleSheet.create({ list: { flex: 1, backgroundColor: '#F2F2F2' } satisfies ViewStyle });
