import { Animated, Easing } from 'react-native';

/** Creates the kit's show and hide animations. The caller starts them. */
const run =
  (toValue: 0 | 1, easing: (value: number) => number) =>
  (value: Animated.Value, duration = 400) =>
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: true });

const easeOut = Easing.out(Easing.cubic);

export const fadeIn = run(1, Easing.linear);
export const fadeOut = run(0, Easing.linear);
export const slideIn = run(1, easeOut);
export const slideOut = run(0, easeOut);
