import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, useWindowDimensions } from 'react-native';

interface Options {
  /** How the box appears and disappears; the mask always fades. */
  animationType?: 'fade' | 'slide-up' | 'slide-down' | 'none';
  /** In milliseconds. */
  animationDuration?: number;
  /** False: no animation when the layer is visible from the start. */
  animateAppear?: boolean;
  /** Gets the new `visible` after the animation. */
  onAnimationEnd?: (visible: boolean) => void;
}

/** Animates a layer's box and mask when `visible` changes. It must be drawn for as long as `isMounted`. */
export function useModalMotion(visible: boolean, options: Options) {
  const { animationType = 'fade', animationDuration = 250, animateAppear = true } = options;
  const window = useWindowDimensions();
  const [isMounted, setMounted] = useState(visible);
  const [travel, setTravel] = useState(window.height);
  /** From 0 (hidden) to 1 (shown). */
  const [progress] = useState(() => new Animated.Value(0));
  const appeared = useRef(false);
  const latest = useRef(options);
  latest.current = options;
  if (visible && !isMounted) setMounted(true);

  useLayoutEffect(() => {
    if (!isMounted) return;
    const atOnce = animationType === 'none' || (!appeared.current && !animateAppear);
    appeared.current = true;
    const end = () => {
      if (!visible) setMounted(false);
      latest.current.onAnimationEnd?.(visible);
    };
    const toValue = visible ? 1 : 0;
    if (atOnce) {
      progress.setValue(toValue);
      end();
      return;
    }
    const run = Animated.timing(progress, {
      toValue,
      duration: animationDuration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    run.start(({ finished }) => finished && end());
    return () => run.stop();
  }, [visible, isMounted]);

  const slides = animationType === 'slide-up' || animationType === 'slide-down';
  const away = animationType === 'slide-up' ? travel : -travel;
  return {
    isMounted,
    progress,
    /** The animated style of the box. */
    moved: slides
      ? {
          transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] }) }],
        }
      : { opacity: progress },
    /** The box starts just outside the window. From further away it would come into view late. */
    measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
      setTravel(animationType === 'slide-up' ? window.height - layout.y : layout.y + layout.height);
    },
    /** Takes the layer away at once. */
    unmount: () => setMounted(false),
  };
}
