import { configure } from '@testing-library/react-native/build/config';
import { act } from 'react';

// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.

// What a test waits for takes its time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// Animations run on timers in place of the native driver, so that tests see their real length.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// What a timer changes, in the app or in an animation, is drawn at once, as after a touch. While a test waits for
// something to appear, React draws by itself.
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
