import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Keeps the page's header and its copy above an open panel scrolled alike. */
export function useHeaderScroll(isCopyShown: boolean) {
  const page = useRef<ScrollView>(null);
  const copy = useRef<ScrollView>(null);
  const offset = useRef(0);

  // Android ignores the initial offset of a scroll view, and the page's header may still be scrolling.
  useEffect(() => {
    if (!isCopyShown) return;
    const timer = setTimeout(() => copy.current?.scrollTo({ x: offset.current, animated: false }), 100);
    return () => clearTimeout(timer);
  }, [isCopyShown]);

  return {
    page: {
      scrollBoxRef: page,
      onBoxScroll: ({ nativeEvent }: ScrollEvent) => {
        offset.current = nativeEvent.contentOffset.x;
      },
    },
    copy: {
      scrollBoxRef: copy,
      scrollBoxContentOffset: { x: offset.current, y: 0 },
      onBoxScroll: ({ nativeEvent }: ScrollEvent) =>
        page.current?.scrollTo({ x: nativeEvent.contentOffset.x, animated: false }),
    },
  };
}
