export { ZVAppRegistry } from './appRegistry';
export * from './modules';
export { BridgeManager } from './router/BridgeManager';
export { history } from './router/history';
export { type LifeCycle, type ScreenProps, useLifeCycle, withLifeCycle } from './router/lifeCycle';
export { Route, Router } from './router/Router';
export { lazyScreen } from './router/routes';
export type { History, NativeConfig, PushOptions, RouteEntry, RouteTable, Screen } from './router/types';
