// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.

// Animations run on timers in place of the native driver, so that tests see their real length.
jest.mock('react-native/src/private/animated/NativeAnimatedHelper', () => {
  const helper = jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper');
  helper.default.shouldUseNativeDriver = () => false;
  return helper;
});

export {};
