/*
 * Draws the underline from two animated values, its width and its distance from the left. They
 * start at the first props, and later props become the targets they run to together.
 */
import { useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useMount, useUpdate } from '../foundation/hooks';
import { trace } from '../foundation/trace';
import type { UnderlineBox } from './tabBoxes';

interface UnderlineProps extends UnderlineBox {
  animated: boolean;
  style: StyleProp<ViewStyle>;
}

const easing = Easing.out(Easing.cubic);

/** Slides when `offset` or `width` changes. */
export function Underline({ width, offset, animated, style }: UnderlineProps) {
  // Kept in state so that renders reuse the same values; new ones would make the underline jump to
  // its target instead of sliding.
  const [at] = useState(() => ({ width: new Animated.Value(width), offset: new Animated.Value(offset) }));
  useMount(() => trace('...iOffset', offset));
  useUpdate(() => {
    // A width can't be animated by the native driver.
    const run = { duration: animated ? 300 : 0, easing, useNativeDriver: false };
    Animated.parallel([
      Animated.timing(at.offset, { toValue: offset, ...run }),
      Animated.timing(at.width, { toValue: width, ...run }),
    ]).start();
  }, [width, offset]);
  return <Animated.View style={[style, { width: at.width, transform: [{ translateX: at.offset }] }]} />;
}
