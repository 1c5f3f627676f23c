import { isModalOpen } from '@zv/phone';
import { useEffect, useRef } from 'react';
import { Animated, Dimensions, Easing, PanResponder, Platform } from 'react-native';
import type { ScreenStack, StackedScreen } from './ScreenStack';

const slideTime = 260;
/** Where a finger must start to draw a screen away. */
const edge = 24;

const pageWidth = () => Dimensions.get('window').width;

/**
 * Moves a screen in and out from the right. On iOS a finger can draw it away from the left edge, as
 * people are used to; Android's own gesture comes as its back button.
 */
export function useSlide(stack: ScreenStack, { key, slide }: StackedScreen) {
  const place = useRef(new Animated.Value(slide === 'in' ? pageWidth() : 0)).current;

  const slideTo = (toValue: number, whenThere?: () => void) =>
    Animated.timing(place, {
      toValue,
      duration: slideTime,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start(whenThere);

  useEffect(() => {
    if (slide) slideTo(slide === 'out' ? pageWidth() : 0, () => stack.settled(key, slide));
  }, [slide, key, stack]);

  const finger = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { moveX, dx, dy }) =>
        Platform.OS === 'ios' &&
        moveX - dx < edge &&
        dx > 8 &&
        dx > 2 * Math.abs(dy) &&
        !isModalOpen() &&
        stack.canDrawAway(key),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => place.setValue(Math.max(0, dx)),
      onPanResponderRelease: (_, { dx, vx }) => {
        // `vx` is in points a millisecond: a quick flick is as good as half the way.
        if (dx + vx * 200 > pageWidth() / 2) stack.systemBack();
        // It stays too when it holds the way back.
        if (stack.top?.key === key) slideTo(0);
      },
      onPanResponderTerminate: () => slideTo(0),
    }),
  ).current;

  return { place, touches: finger.panHandlers };
}
