import { Animated, Easing } from 'react-native';

/** Makers of the kit's show and hide animations: each gives a timed run that is not started yet. */
const run =
  (toValue: 0 | 1, easing: (value: number) => number) =>
  (value: Animated.Value, duration = 400) =>
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: true });

const easeOut = Easing.out(Easing.cubic);

export const fadeIn = run(1, Easing.linear);
export const fadeOut = run(0, Easing.linear);
export const slideIn = run(1, easeOut);
export const slideOut = run(0, easeOut);
