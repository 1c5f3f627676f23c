// What outside packages get as `react-native` in the browser: the plain web toolkit, and the native
// registry that some of them ask for while loading.
export * from 'react-native-web';

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: () => ({}),
};
