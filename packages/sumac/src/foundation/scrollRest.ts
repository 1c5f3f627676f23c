import { useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Android doesn't report the end of a scroll that the code started. It counts as ended after this time. */
const settleTime = 500;

/**
 * Calls `onRest` when a scroll view stops. The view needs the listeners, and the code must call `comesTo` for
 * each scroll that it starts, with `silent` if no platform reports the end of that scroll.
 */
export function useScrollRest(axis: 'x' | 'y', onRest: (offset: number) => void) {
  const latest = useRef(onRest);
  latest.current = onRest;
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const forget = () => clearTimeout(timer.current);
  useEffect(() => forget, []);

  const rest = ({ nativeEvent }: ScrollEvent) => {
    forget();
    latest.current(nativeEvent.contentOffset[axis]);
  };

  return {
    listeners: {
      onScrollBeginDrag: forget,
      onScrollEndDrag(event: ScrollEvent) {
        const { contentOffset, targetContentOffset } = event.nativeEvent;
        // iOS reports no momentum for content that is released exactly where it stays.
        if (Platform.OS === 'ios' && targetContentOffset?.[axis] === contentOffset[axis]) rest(event);
      },
      onMomentumScrollEnd: rest,
    },
    comesTo(offset: number, silent = false) {
      forget();
      if (silent || Platform.OS === 'android')
        timer.current = setTimeout(() => latest.current(offset), settleTime);
    },
  };
}
