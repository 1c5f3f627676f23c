// The module that third-party packages get as `react-native` in the browser: the plain web toolkit, and a few
// exports that some of them need.
import type { ReactElement } from 'react';
import * as web from 'react-native-web';

export * from 'react-native-web';

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: () => ({}),
};

type CreateElement = (type: string, props?: Record<string, unknown>) => ReactElement;

/** Removes touch handlers that the page's own elements don't know. Their click handler is enough. */
export const unstable_createElement: CreateElement = (type, props = {}) => {
  const known = Object.entries(props).filter(([name]) => !/^on(Responder|StartShould)/.test(name));
  return (web as unknown as { unstable_createElement: CreateElement }).unstable_createElement(
    type,
    Object.fromEntries(known),
  );
};
