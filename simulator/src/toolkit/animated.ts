// The animations alone: the toolkit's own `Animated` brings every list component with it.
import web from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js';
import { View } from './view';

/** A browser has no native driver; asking for one only earns a warning. */
function inScript<Arguments extends unknown[], Result>(animate: (...given: Arguments) => Result) {
  return (...given: Arguments) => {
    const config = given[1] as object | undefined;
    return animate(...([given[0], { ...config, useNativeDriver: false }] as unknown as Arguments));
  };
}

/** The web toolkit's animations on our own views; `createAnimatedComponent` makes any other component move. */
export const Animated = {
  ...web,
  timing: inScript(web.timing),
  spring: inScript(web.spring),
  decay: inScript(web.decay),
  event: inScript(web.event),
  View: web.createAnimatedComponent(View),
};
