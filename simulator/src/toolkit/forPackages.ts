// What outside packages get as `react-native` in the browser: the plain web toolkit, and what some of them
// ask for besides.
import type { ReactElement } from 'react';
import * as web from 'react-native-web';

export * from 'react-native-web';

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: () => ({}),
};

type CreateElement = (type: string, props?: Record<string, unknown>) => ReactElement;

/** Pressable drawings bring touch handlers that the page's own elements don't know; their click is enough. */
export const unstable_createElement: CreateElement = (type, props = {}) => {
  const known = Object.entries(props).filter(([name]) => !/^on(Responder|StartShould)/.test(name));
  return (web as unknown as { unstable_createElement: CreateElement }).unstable_createElement(
    type,
    Object.fromEntries(known),
  );
};
