// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.

// Animations run on timers in place of the native driver, so that tests see their real length.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// Each of their steps is an update outside `act`, and none of them is what a test waits for.
const { error } = console;
console.error = (message: unknown, ...details: unknown[]) => {
  const isAnimationStep =
    String(message).includes('not wrapped in act') && String(details[0]).startsWith('Animated');
  if (!isAnimationStep) error(message, ...details);
};

export {};
