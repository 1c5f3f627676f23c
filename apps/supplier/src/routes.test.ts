import { findRoute } from '../../../packages/host/src/router/routes';
import { routes } from './routes';

jest.mock('./core/usage/tracking', () => ({ tracking: {} }));

test('113 screens can be opened by name, 29 of them behind the status bar', () => {
  const names = Object.keys(routes).filter(name => findRoute(routes, name));
  expect(names).toHaveLength(113);
  expect(names.filter(name => findRoute(routes, name)?.android.fullScreen)).toHaveLength(29);
  expect(findRoute(routes, '_globalConfig')).toBeUndefined();
});
