import { loadingToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

/**
 * Props for a `RefreshControl` whose spinner shows only while the list is scrolled to its top. An iPhone moves
 * the rows down to make room for the spinner, so there only a pull shows it.
 */
export function useRefreshAtTop(isRefreshing: boolean, refresh: () => unknown) {
  const isAtTop = useRef(true);
  const [isPulled, setPulled] = useState(false);
  // The refresh has ended, or the list shows a spinner in place of its rows.
  if (isPulled && !isRefreshing) setPulled(false);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isAtTop.current = nativeEvent.contentOffset.y <= 0;
  }, []);
  return {
    refreshing: isRefreshing && (Platform.OS === 'ios' ? isPulled : isAtTop.current),
    onRefresh() {
      loadingToast.markRead();
      setPulled(true);
      refresh();
    },
    onScroll,
  };
}
