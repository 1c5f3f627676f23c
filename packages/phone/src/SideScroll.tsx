import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** What it decides and measures itself is not the caller's. */
interface Props
  extends Omit<ScrollViewProps, 'horizontal' | 'scrollEnabled' | 'onLayout' | 'onContentSizeChange'> {
  ref?: Ref<ScrollView>;
}

/**
 * A strip that scrolls sideways. In a page that is swiped, Android gives it no swipe unless it is nested, and
 * then every one: so it scrolls only where something of it is hidden.
 */
export function SideScroll({ ref, ...props }: Props) {
  const own = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => own.current!, []);
  const [length, setLength] = useState(0);
  const [width, setWidth] = useState(0);
  const fits = length > 0 && length <= width;
  useEffect(() => {
    // Android leaves one that has become shorter where it was scrolled to.
    if (fits) own.current?.scrollTo({ x: 0, animated: false });
  }, [fits]);
  return (
    <ScrollView
      ref={own}
      horizontal
      nestedScrollEnabled
      scrollEnabled={length > width}
      onContentSizeChange={setLength}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...props}
    />
  );
}
