import { type Ref, useImperativeHandle, useRef } from 'react';
import type { History, Params, Screen, ScreenParams } from './types';

/** What the router calls on a screen's `ref`, where the screen offers it. */
export interface LifeCycle {
  /**
   * Called each time the screen is shown. `params` has `switchTab` when the tab bar shows it, and `wasAway`
   * when the app returns after a long time in the background.
   */
  componentDidAppear?(params?: Record<string, unknown>): void;
  componentDidDisappear?(): void;
  /** Gets what the screen above gave to `goBack`, before `componentDidAppear` is called. */
  componentReceiveResult?(result: never): void;
  /** Called after `componentDidAppear`. `returned` is false when the screen has just been opened. */
  componentDidActive?(routeName: string, returned?: boolean): void;
}

/** `ScreenProps<'Route'>` for a screen that declares its params, plain `ScreenProps` for the others. */
export interface ScreenProps<Route extends keyof ScreenParams = never> {
  history: History;
  params: [Route] extends [never] ? Params : ScreenParams[Route];
  ref?: Ref<LifeCycle>;
}

/** Offers a function component's life-cycle methods on its `ref`. The latest render's methods are called. */
export function useLifeCycle(ref: Ref<LifeCycle> | undefined, methods: LifeCycle): void {
  const latest = useRef(methods);
  latest.current = methods;
  useImperativeHandle(
    ref,
    () => ({
      componentDidAppear: params => latest.current.componentDidAppear?.(params),
      componentDidDisappear: () => latest.current.componentDidDisappear?.(),
      componentReceiveResult: (result: never) => latest.current.componentReceiveResult?.(result),
      componentDidActive: (routeName, returned) => latest.current.componentDidActive?.(routeName, returned),
    }),
    [],
  );
}

/** Marks a screen that uses the life cycle, and changes nothing: the router only needs its `ref`. */
export const withLifeCycle = <S extends Screen>(screen: S): S => screen;
