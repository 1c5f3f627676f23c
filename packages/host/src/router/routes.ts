/*
 * Looks up a route name in a table and brings the entry, a bare component or a record around one,
 * into one shape.
 */
import type { NativeConfig, RouteTable, Screen } from './types';

export interface FoundRoute {
  component: Screen;
  android: NativeConfig;
}

const isScreen = (value: unknown): value is Screen =>
  typeof value === 'function' || (typeof value === 'object' && value !== null && '$$typeof' in value);

/** The screen under a name, whichever of the three forms its entry has. */
export function findRoute(routes: RouteTable, name: string): FoundRoute | undefined {
  // Only own keys count: a name such as "toString" would otherwise find an inherited function,
  // which passes for a screen.
  const entry = Object.hasOwn(routes, name) ? routes[name] : undefined;
  if (isScreen(entry)) return { component: entry, android: {} };
  if (entry && 'component' in entry && isScreen(entry.component)) {
    return { component: entry.component, android: (entry.android as NativeConfig | undefined) ?? {} };
  }
  return undefined;
}
