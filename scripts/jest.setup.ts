// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.

// Animations run on timers in place of the native driver, so that tests see their real length.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

// The platform's own timers, the steps of an animation and the further rows of a list, update outside `act`;
// none of them is what a test waits for.
const ownTimers = /^(Animated|VirtualizedList)/;
const { error } = console;
console.error = (message: unknown, ...details: unknown[]) => {
  const isOwn = String(message).includes('not wrapped in act') && ownTimers.test(String(details[0]));
  if (!isOwn) error(message, ...details);
};

export {};
