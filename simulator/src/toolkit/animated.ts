// Imports only the animations, because the toolkit's own `Animated` also loads every list component.
import web from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js';
import { View } from './view';

/** A browser has no native driver, and asking for one logs a warning. */
function inScript<Arguments extends unknown[], Result>(animate: (...given: Arguments) => Result) {
  return (...given: Arguments) => {
    const config = given[1] as object | undefined;
    return animate(...([given[0], { ...config, useNativeDriver: false }] as unknown as Arguments));
  };
}

/** The web toolkit's animations for our own views. `createAnimatedComponent` animates any other component. */
export const Animated = {
  ...web,
  timing: inScript(web.timing),
  spring: inScript(web.spring),
  decay: inScript(web.decay),
  event: inScript(web.event),
  View: web.createAnimatedComponent(View),
};
