import { type Ref, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * A strip that scrolls sideways. In a page that is swiped, Android gives it no swipe unless it is nested, and then every one: so it
 * scrolls only where something of it is hidden.
 */
export function SideScroll(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  // The greatest: Android leaves a strip that becomes shorter where it was scrolled to.
  const [length, setLength] = useState(0);
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      scrollEnabled={length > width}
      onContentSizeChange={newest => setLength(Math.max(length, newest))}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...props}
    />
  );
}
