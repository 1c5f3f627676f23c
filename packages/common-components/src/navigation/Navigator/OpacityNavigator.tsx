/*
 * Shows a tab bar over the page whose opacity follows the scroll position. `NavigatorBase` hands
 * over the page through `onRef`, and the handlers then read the bar's height from it and tell it
 * what to select or where to scroll. The ref must therefore be filled before a scroll or a press
 * arrives.
 */
import { isValidElement, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { NavigatorBase, type NavigatorBaseProps } from './NavigatorBase';
import type { NavigatorPage } from './NavigatorPage';

/** The bar floats over the page and fades in as the page scrolls. */
export function OpacityNavigator(props: NavigatorBaseProps) {
  const page = useRef<NavigatorPage>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  const shown = useRef(0);
  const [isVisible, setIsVisible] = useState(false);
  const height = () => page.current!.heights.tabs;

  function fade(y: number) {
    // The bar is opaque once the page has scrolled by the bar's own height: with a height of 44, y
    // = 22 gives 0.5 and y = 100 is capped at 1. A negative y from overscrolling gives 0.
    const share = Math.max(0, Math.min(1, y / height()));
    if (share !== shown.current) opacity.setValue(share);
    shown.current = share;
    setIsVisible(share > 0);
    if (!page.current!.isLed) page.current!.moveIndicator(y);
  }

  return (
    <NavigatorBase
      {...props}
      animationType="opacity"
      stickyHeaderIndices={[isValidElement(props.header) ? 1 : 0]}
      tabsWrap={[
        props.tabsWrap,
        // An invisible bar must not take touches.
        { position: 'absolute', left: 0, right: 0, opacity, pointerEvents: isVisible ? 'auto' : 'none' },
      ]}
      onRef={made => {
        page.current = made;
        props.onRef?.(made);
      }}
      animationOnScroll={fade}
      moveIndicatorOnScroll={y => page.current!.select(y < height() ? y : y + height())}
      animationOnTabPress={(_, index) => page.current!.scrollToSection(index, index === 0 ? 0 : height())}
    />
  );
}
