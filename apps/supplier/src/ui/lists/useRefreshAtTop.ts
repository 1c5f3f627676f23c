import { useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * A list's refresh indicator stands at its top. An iPhone scrolls up to make room for it, wherever the list is:
 * one that the user has scrolled away refreshes without it and stays in its place.
 */
export function useRefreshAtTop(isRefreshing: boolean) {
  const isAtTop = useRef(true);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isAtTop.current = nativeEvent.contentOffset.y <= 0;
  }, []);
  return { refreshing: isRefreshing && isAtTop.current, onScroll };
}
