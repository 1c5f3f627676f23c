export { ZVAppRegistry } from './appRegistry';
export * from './modules';
export { BridgeManager } from './router/BridgeManager';
export { history, shownRoute } from './router/history';
export { lazyScreen } from './router/lazyScreen';
export { type LifeCycle, type ScreenProps, useLifeCycle, withLifeCycle } from './router/lifeCycle';
export { Route, Router } from './router/Router';
export type {
  BrokenScreenProps,
  History,
  NativeConfig,
  PushOptions,
  RouteEntry,
  RouteTable,
  Screen,
} from './router/types';
export { storage } from './storage';
export { textInputDefaults } from './textInputDefaults';
