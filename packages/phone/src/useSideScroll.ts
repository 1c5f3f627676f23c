import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * For a strip that scrolls sideways. In a page that is swiped, Android gives it no swipe unless it is nested, and then every one:
 * so it scrolls only where something of it is hidden.
 */
export function useSideScroll() {
  const [length, setLength] = useState(0);
  const [width, setWidth] = useState(0);
  return {
    horizontal: true,
    nestedScrollEnabled: true,
    scrollEnabled: length > width,
    onContentSizeChange: setLength,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width),
  } as const;
}
