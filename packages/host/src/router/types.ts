import type { ComponentType } from 'react';

export interface NativeConfig {
  /** The screen draws behind Android's status bar and leaves room for it itself. */
  fullScreen?: boolean;
  /** Dark icons in Android's status bar. */
  isTextBlack?: boolean;
}

export interface PushOptions {
  componentName?: string;
  bundleName?: string;
  nativeConfig?: NativeConfig;
}

export type Params = Record<string, unknown>;

/** The params of each route. A screen that takes some declares them in its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: the screens fill it
export interface ScreenParams {}

type ParamsOf<Route> = (Route extends keyof ScreenParams ? ScreenParams[Route] : object) & {
  _AndroidView?: NativeConfig;
};

/** The arguments after a route's name. A text as options is short for `{ componentName: text }`. */
export type AnyOpening = [params?: object, options?: PushOptions | string, ...rest: unknown[]];

/** The same for one route: params that it needs can't be left out. */
type Opening<Route> =
  Partial<ParamsOf<Route>> extends ParamsOf<Route>
    ? [params?: ParamsOf<Route>, options?: PushOptions | string, ...rest: unknown[]]
    : [params: ParamsOf<Route>, options?: PushOptions | string, ...rest: unknown[]];

/** How screens open and close one another. */
export interface History {
  /** Opens a route on top. */
  push<Route extends string>(route: Route, ...opening: Opening<Route>): void;
  /** As `push`, but the current screen closes. */
  replace<Route extends string>(route: Route, ...opening: Opening<Route>): void;
  /** Closes the current screen; a result reaches the one below. */
  goBack(result?: unknown): void;
  /** Closes every screen above the named one. */
  goBackTo(route: string): void;
  /** `go(-2)` closes two screens. */
  go(steps: number, result?: unknown): void;
  goToRoot(): void;
  /** Closes the container with all its screens. */
  quit(): void;
  /** While true, the phone's back key doesn't close the current screen but calls `whenTried`. */
  setPreventBack(prevent: boolean, whenTried?: () => void): void;
}

// biome-ignore lint/suspicious/noExplicitAny: screens read their own params
export type Screen = ComponentType<any>;

/** The props of the page that replaces a broken screen. */
export interface BrokenScreenProps {
  /** Opens the screen anew. */
  retry: () => void;
  history: History;
  /** Whether the container has no screen below it to go back to. */
  isLowest: boolean;
}

export type RouteEntry = Screen | { component: Screen; android?: NativeConfig };

/** `_globalConfig` is the one key that is no route. */
export type RouteTable = Record<string, RouteEntry | Record<string, never>>;
