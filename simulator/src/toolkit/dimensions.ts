import type { ScaledSize } from 'react-native';
import { Dimensions as web } from 'react-native-web';

/** The phone fills its page, so its screen has the size of the page, not of the computer's screen. */
export const Dimensions: typeof web = {
  set: () => undefined,
  get: () => web.get('window'),
  addEventListener: (name, listener) =>
    web.addEventListener(name, ({ window }: { window: ScaledSize }) => listener({ window, screen: window })),
};
