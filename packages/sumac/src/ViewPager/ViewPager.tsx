import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { FlatList, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWindowDimensions } from '../foundation/hooks';

export interface ViewPagerHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
}

export interface ViewPagerProps {
  ref?: Ref<ViewPagerHandle>;
  children?: ReactNode;
  /** Read once. */
  initialPage?: number;
  pageMargin?: number;
  height?: number;
  /** Accepted for callers that give it: a page is always as wide as the window. */
  width?: number;
  /** Goes on from the last page to the first and back. */
  infinity?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called at every rest. */
  onPageSelected?: (page: number) => void;
}

interface PageRecord {
  key: string;
  page: number;
  element: ReactNode;
}

/** Android does not report the end of a scroll that the code began. */
const settleTime = 500;
/** Offsets are rounded to device pixels: a hair past a page is that page. */
const pixel = 0.01;

/** The pages, and in endless mode a copy of the last before them and of the first behind them. */
function pageRecords(children: ReactNode, infinity: boolean): PageRecord[] {
  const pages = Children.toArray(children).map((element, page) => ({ key: String(page), page, element }));
  const given = Children.map(children, child => (isValidElement(child) ? child.key : null)) ?? [];
  for (const record of pages) record.key = given[record.page] ?? record.key;
  const [first] = pages;
  const last = pages.at(-1);
  if (!infinity || !first || !last) return pages;
  return [{ ...last, key: `${last.key}b` }, ...pages, { ...first, key: `${first.key}e` }];
}

/** Pages side by side, one at a time. */
export function ViewPager(props: ViewPagerProps) {
  const {
    ref,
    children,
    initialPage = 0,
    pageMargin = 0,
    height = 180,
    infinity = false,
    style,
    onPageSelected,
  } = props;
  const { width } = useWindowDimensions();
  const records = useMemo(() => pageRecords(children, infinity), [children, infinity]);
  const list = useRef<FlatList<PageRecord>>(null);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const [current, setCurrent] = useState(initialPage);
  const lead = infinity ? 1 : 0;

  function rest(offset: number) {
    const index = Math.min(Math.max(Math.ceil(offset / width - pixel), 0), records.length - 1);
    const record = records[index];
    if (!record) return;
    onPageSelected?.(record.page);
    setCurrent(record.page);
    // A copy gives way to the page that it stands for.
    if (index !== record.page + lead) scrollTo(record.page + lead, false);
  }
  const latestRest = useRef(rest);
  latestRest.current = rest;

  function scrollTo(index: number, animated: boolean) {
    if (index >= 0 && index < records.length)
      list.current?.scrollToOffset({ offset: index * width, animated });
  }

  function setPage(page: number, animated: boolean) {
    const index = page + lead;
    if (index < 0 || index >= records.length) return;
    scrollTo(index, animated);
    if (Platform.OS !== 'android') return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latestRest.current(index * width), settleTime);
  }

  useImperativeHandle(ref, () => ({
    setPage: page => setPage(page, true),
    setPageWithoutAnimation: page => setPage(page, false),
  }));
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => scrollTo(current + lead, false), [width]);

  return (
    <FlatList
      ref={list}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={2}
      initialScrollIndex={records.length > 0 ? Math.min(current + lead, records.length - 1) : undefined}
      getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
      data={records}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <View style={{ width, padding: pageMargin }}>{item.element}</View>}
      onMomentumScrollEnd={({ nativeEvent }) => rest(nativeEvent.contentOffset.x)}
      style={[StyleSheet.flatten(style), { height, width, flexGrow: 0 }]}
    />
  );
}
