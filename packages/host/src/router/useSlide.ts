import { isModalOpen } from '@zv/phone';
import { useEffect, useRef } from 'react';
import { Animated, Dimensions, Easing, PanResponder, Platform } from 'react-native';
import type { ScreenStack, StackedScreen } from './ScreenStack';

const slideTime = 260;
/** How near the left edge a swipe must start to close a screen. */
const edge = 24;

const pageWidth = () => Dimensions.get('window').width;

/**
 * Slides a screen in from the right and out again. On iOS a swipe from the left edge closes it; Android
 * reports its own gesture as the back button.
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
        // A short but quick swipe closes the screen too: `vx` is its speed in points per millisecond.
        if (dx + vx * 200 > pageWidth() / 2) stack.systemBack();
        // A screen that is still open slides back: the swipe was too short, or the screen prevented it.
        if (stack.top?.key === key) slideTo(0);
      },
      onPanResponderTerminate: () => slideTo(0),
    }),
  ).current;

  return { place, touches: finger.panHandlers };
}
