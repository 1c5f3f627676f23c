/*
 * Draws the page records from usePaging in a vertical ScrollView whose viewport is exactly one
 * page high. Scrolling reports back through the listeners, and the caller turns pages through the
 * handle on its ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type PagerHandle, usePaging } from '../ViewPager/usePaging';

interface VerticalPagerProps {
  ref?: Ref<PagerHandle>;
  children: ReactNode;
  width: number;
  height: number;
  /** Called each time the pages stop. */
  onPageSelected: (page: number) => void;
}

/** Pages one below the other that go round endlessly. */
export function VerticalPager({ ref, children, width, height, onPageSelected }: VerticalPagerProps) {
  const list = useRef<ScrollView>(null);
  const { records, entry, listeners, handle } = usePaging({
    children,
    initialPage: 0,
    infinity: true,
    axis: 'y',
    length: height,
    entryAt: Math.round,
    scrollTo: (y, animated) => list.current?.scrollTo({ y, animated }),
    onPageSelected,
  });
  useImperativeHandle(ref, () => handle);
  // State keeps contentOffset the same object on each render, so a later change of entry can't
  // pull the list back to a start position. With entry 1 and height 40 it starts at y 40.
  const [start] = useState({ x: 0, y: entry * height });
  return (
    <ScrollView
      ref={list}
      pagingEnabled
      nestedScrollEnabled
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentOffset={start}
      {...listeners}
      style={{ width, height, flexGrow: 0 }}
    >
      {records.map(({ key, beyondReach, element }) => (
        <View key={key} {...beyondReach} style={{ height, justifyContent: 'center' }}>
          {element}
        </View>
      ))}
    </ScrollView>
  );
}
