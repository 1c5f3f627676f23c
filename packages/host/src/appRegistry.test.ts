/*
 * Checks the name that `ZVAppRegistry` hands to React Native: prefixed with the business line in
 * development, bare otherwise.
 */
import { AppRegistry } from 'react-native';
import { ZVAppRegistry } from './appRegistry';

test.each([
  [true, 'supplier---*>>>SupplierNew'],
  [false, 'SupplierNew'],
])('in development (%s) the component is registered as %s', (isDevelopment, name) => {
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue(name);
  const was = __DEV__;
  // `registerComponent` reads `__DEV__` at each call, so setting it here is enough.
  Object.assign(globalThis, { __DEV__: isDevelopment });
  const provider = jest.fn();
  ZVAppRegistry.registerComponent('supplier', 'SupplierNew', provider);
  Object.assign(globalThis, { __DEV__: was });
  expect(register).toHaveBeenLastCalledWith(name, provider, undefined);
});
