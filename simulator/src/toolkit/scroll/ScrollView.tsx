import type { Ref } from 'react';
import { useCallback, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView as NativeScrollView, ScrollViewProps } from 'react-native';
import { StyleSheet, ScrollView as WebScrollView } from 'react-native-web';
import { Animated } from '../animated';
import { PullContext } from '../refreshControl';
import './finger';
import { ScrollMotion } from './ScrollMotion';
import { useKeyboardInset } from './useKeyboardInset';

type Handle = NativeScrollView & HTMLElement;
type ScrollTo = { x?: number; y?: number; animated?: boolean };

/** The web toolkit's scroll view, moved by `ScrollMotion` instead of the browser. */
export function ScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<NativeScrollView> }) {
  const {
    contentOffset,
    refreshControl,
    scrollEventThrottle,
    style,
    contentContainerStyle,
    automaticallyAdjustKeyboardInsets,
    // `ScrollMotion` handles these. The web toolkit would add its own snapping.
    pagingEnabled: _pagingEnabled,
    onScrollBeginDrag: _onScrollBeginDrag,
    onScrollEndDrag: _onScrollEndDrag,
    onMomentumScrollBegin: _onMomentumScrollBegin,
    onMomentumScrollEnd: _onMomentumScrollEnd,
    ...rest
  } = props;
  const [motion] = useState(() => new ScrollMotion());
  const handle = useRef<Handle>(null);

  useLayoutEffect(() => {
    motion.props = props;
  });
  useLayoutEffect(() => {
    motion.enabledByHand = undefined;
  }, [props.scrollEnabled]);
  const attach = useCallback(
    (node: Handle | null) => {
      handle.current = node;
      if (node) tellMotion(node, motion);
    },
    [motion],
  );
  useLayoutEffect(() => motion.attach(handle.current!), [motion]);
  useImperativeHandle(ref, () => handle.current!, []);

  const covered = useKeyboardInset(handle, automaticallyAdjustKeyboardInsets);
  const { x = 0, y = 0 } = contentOffset ?? {};
  useLayoutEffect(() => {
    if (x || y) handle.current?.scrollTo({ x, y, animated: false });
  }, [x, y]);

  return (
    <WebScrollView
      {...rest}
      ref={attach as Ref<NativeScrollView>}
      // Without a throttle the web toolkit reports a scroll's first and last event only.
      scrollEventThrottle={Math.max(1, scrollEventThrottle ?? 1)}
      style={[style, ownTouches, props.horizontal ? scrollsX : scrollsY]}
      contentContainerStyle={[
        contentContainerStyle,
        covered > 0 && roomUnder(contentContainerStyle, covered),
      ]}
      refreshControl={refreshControl && <PullContext value={motion}>{refreshControl}</PullContext>}
    />
  );
}

// Set here and not in `animated.ts`, because the first page needs no scroll view and loads faster without it.
Object.assign(Animated, { ScrollView: Animated.createAnimatedComponent(ScrollView) });

const ownTouches = { touchAction: 'none' } as object;

// On a phone `overflow: 'visible'` only lets the content show beyond the edges; in a browser it would end the scrolling.
const scrollsX = { overflowX: 'auto', overflowY: 'hidden' } as object;
const scrollsY = { overflowX: 'hidden', overflowY: 'auto' } as object;

function roomUnder(style: ScrollViewProps['contentContainerStyle'], covered: number) {
  const {
    padding,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(style) ?? {};
  return { paddingBottom: (Number(paddingBottom) || 0) + covered };
}

/** Tells `ScrollMotion` when the app scrolls, which ends a current movement. */
function tellMotion(node: Handle, motion: ScrollMotion) {
  const { scrollToEnd } = node;
  const scrollTo = node.scrollTo as (options?: ScrollTo) => void;
  node.scrollTo = ((options?: ScrollTo) => {
    motion.programmed(options?.animated !== false, { x: 0, y: 0, ...options });
    scrollTo.call(node, options);
  }) as Handle['scrollTo'];
  node.scrollToEnd = options => {
    motion.programmed(options?.animated !== false);
    scrollToEnd.call(node, options);
  };
}
