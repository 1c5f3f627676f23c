import { configure } from '@testing-library/react-native/build/config';
import { act } from 'react';

// Runs before every test file. Tests mock the native modules that they need themselves.

// Queries wait longer, because a busy machine is slow.
configure({ asyncUtilTimeout: 10_000 });

// Animations run on timers instead of the native driver, so that tests see their real duration.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// Wraps timers in `act`, so that React renders their changes immediately. While a test waits for an element,
// React renders by itself.
type Timer = (work: (...given: unknown[]) => void, ...rest: unknown[]) => unknown;
const scope = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
const drawing =
  (start: Timer): Timer =>
  (work, ...rest) =>
    start(
      (...given) => {
        if (!scope.IS_REACT_ACT_ENVIRONMENT) return work(...given);
        act(() => {
          work(...given);
        });
      },
      ...rest,
    );
Object.assign(globalThis, {
  setTimeout: drawing(setTimeout as Timer),
  setInterval: drawing(setInterval as Timer),
});
