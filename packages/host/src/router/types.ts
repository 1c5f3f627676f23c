import type { ComponentType } from 'react';

export interface NativeConfig {
  /** The screen draws behind Android's status bar and leaves room for it itself. */
  fullScreen?: boolean;
  /** Dark signs in Android's status bar. */
  isTextBlack?: boolean;
}

export interface PushOptions {
  componentName?: string;
  bundleName?: string;
  nativeConfig?: NativeConfig;
}

export type Params = Record<string, unknown>;

/** How screens open and close one another. */
export interface History {
  /** Opens a route on top. The options may be the component's name alone. */
  push(route: string, params?: object, options?: PushOptions | string, ...rest: unknown[]): void;
  /** As `push`, but the current screen closes. */
  replace(route: string, params?: object, options?: PushOptions | string): void;
  /** Closes the current screen; a result reaches the one below. */
  goBack(result?: unknown): void;
  /** Closes every screen above the named one. */
  goBackTo(route: string): void;
  /** `go(-2)` closes two screens. */
  go(steps: number, result?: unknown): void;
  goToRoot(): void;
  /** Closes the container with all its screens. */
  quit(): void;
  /** While true, the phone's own way back does not close the current screen; `whenTried` runs in its place. */
  setPreventBack(prevent: boolean, whenTried?: () => void): void;
}

// biome-ignore lint/suspicious/noExplicitAny: screens read their own params
export type Screen = ComponentType<any>;

/** What the router gives to what stands in place of a screen that broke. */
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
