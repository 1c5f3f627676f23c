import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** `SideScroll` sets the omitted props itself. */
interface Props
  extends Omit<ScrollViewProps, 'horizontal' | 'scrollEnabled' | 'onLayout' | 'onContentSizeChange'> {
  ref?: Ref<ScrollView>;
}

/**
 * A strip that scrolls sideways, also inside a pager. While all of it fits, it doesn't scroll: on Android it
 * would take the swipes that turn the pager's page.
 */
export function SideScroll({ ref, ...props }: Props) {
  const own = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => own.current!, []);
  const [length, setLength] = useState(0);
  const [width, setWidth] = useState(0);
  const fits = length > 0 && length <= width;
  useEffect(() => {
    // Android keeps the scroll position when the content becomes shorter.
    if (fits) own.current?.scrollTo({ x: 0, animated: false });
  }, [fits]);
  return (
    <ScrollView
      ref={own}
      horizontal
      // Otherwise Android gives every swipe to the pager.
      nestedScrollEnabled
      scrollEnabled={length > width}
      onContentSizeChange={setLength}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...props}
    />
  );
}
