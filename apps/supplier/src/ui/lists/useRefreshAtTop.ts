import { loadingToast } from '@zv/toasts';
import { useCallback, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

/**
 * A list's refresh indicator stands at its top: one that the user has scrolled away refreshes without it. An
 * iPhone moves the rows to make room for it, from under the fingers too. There only a pull shows it, which
 * has moved them already.
 */
export function useRefreshAtTop(isRefreshing: boolean, refresh: () => unknown) {
  const isAtTop = useRef(true);
  const [isPulled, setPulled] = useState(false);
  // What a pull asked for has come, or stands in the place of the rows meanwhile.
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
