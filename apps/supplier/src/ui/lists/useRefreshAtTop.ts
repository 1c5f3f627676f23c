import { useCallback, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

/**
 * A list's refresh indicator stands at its top: one that the user has scrolled away refreshes without it. An iPhone moves the
 * rows to make room for it, from under the fingers too. There only a pull shows it, which has moved them already.
 */
export function useRefreshAtTop(isRefreshing: boolean, refresh: () => unknown) {
  const isAtTop = useRef(true);
  const isPulled = useRef(false);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isAtTop.current = nativeEvent.contentOffset.y <= 0;
  }, []);
  useEffect(() => {
    if (!isRefreshing) isPulled.current = false;
  }, [isRefreshing]);
  return {
    refreshing: isRefreshing && (Platform.OS === 'ios' ? isPulled : isAtTop).current,
    onRefresh() {
      isPulled.current = true;
      refresh();
    },
    onScroll,
  };
}
