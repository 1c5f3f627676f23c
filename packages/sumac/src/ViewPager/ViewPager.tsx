import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWindowDimensions } from '../foundation/hooks';
import { type PagerHandle, usePaging } from './usePaging';

export type ViewPagerHandle = PagerHandle;

export interface ViewPagerProps {
  ref?: Ref<ViewPagerHandle>;
  children?: ReactNode;
  /** Read once. */
  initialPage?: number;
  pageMargin?: number;
  height?: number;
  /** Ignored, but some callers pass it: a page is always as wide as the window. */
  width?: number;
  /** Goes on from the last page to the first and back. */
  infinity?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called each time the pages stop. */
  onPageSelected?: (page: number) => void;
}

/** Offsets are rounded to device pixels, so one that is slightly too large still counts as its page. */
const entryAt = (position: number) => Math.ceil(position - 0.01);

/** Pages side by side, one at a time. */
export function ViewPager(props: ViewPagerProps) {
  const { ref, children, initialPage = 0, pageMargin = 0, height = 180, infinity = false } = props;
  const { width } = useWindowDimensions();
  const list = useRef<FlatList>(null);
  const { records, entry, listeners, handle } = usePaging({
    children,
    initialPage,
    infinity,
    axis: 'x',
    length: width,
    entryAt,
    scrollTo: (offset, animated) => list.current?.scrollToOffset({ offset, animated }),
    onPageSelected: props.onPageSelected,
  });
  useImperativeHandle(ref, () => handle);

  const frame = [StyleSheet.flatten(props.style), { height, width, flexGrow: 0 }];
  // The list reads its first page only when it is mounted, so it is not drawn without pages.
  if (records.length === 0) return <View style={frame} />;
  return (
    <FlatList
      ref={list}
      horizontal
      pagingEnabled
      nestedScrollEnabled
      scrollEnabled={records.length > 1}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={2}
      initialScrollIndex={entry}
      getItemLayout={(_data, index) => ({ length: width, offset: width * index, index })}
      data={records}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <View {...item.beyondReach} style={{ width, padding: pageMargin }}>
          {item.element}
        </View>
      )}
      {...listeners}
      // Android can only scroll to the new offset after the content has grown with the window.
      onContentSizeChange={() => list.current?.scrollToOffset({ offset: entry * width, animated: false })}
      style={frame}
    />
  );
}
