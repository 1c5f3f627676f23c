import type { ScaledSize } from 'react-native';
import { Dimensions as web } from 'react-native-web';

/** The phone fills its own page, so its screen is as large as the page, not as the computer's screen. */
export const Dimensions: typeof web = {
  set: () => undefined,
  get: () => web.get('window'),
  addEventListener: (name, listener) =>
    web.addEventListener(name, ({ window }: { window: ScaledSize }) => listener({ window, screen: window })),
};
