import { type Ref, useImperativeHandle, useRef } from 'react';
import type { History, Params, Screen, ScreenParams } from './types';

/** What the router calls on a screen's `ref`, where the screen offers it. */
export interface LifeCycle {
  /**
   * Shown, the first time included. The tab bar hands over a record with `switchTab`; after a while in the background it is one
   * with `wasAway`, and no other page has covered this one.
   */
  componentDidAppear?(params?: Record<string, unknown>): void;
  componentDidDisappear?(): void;
  /** What the screen above gave to `goBack`; it comes before the appearance it belongs to. */
  componentReceiveResult?(result: never): void;
  /** On top: `returned` when the screen above closed or the app came back, not when this one was opened. */
  componentDidActive?(routeName: string, returned?: boolean): void;
}

/** Of a screen that names its params, by its route; of one that takes none without. */
export interface ScreenProps<Route extends keyof ScreenParams = never> {
  history: History;
  params: [Route] extends [never] ? Params : ScreenParams[Route];
  ref?: Ref<LifeCycle>;
}

/** Offers a function component's life-cycle methods on its `ref`, always those of the latest render. */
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

/** Marks a screen that takes part in the life cycle. The router looks at the `ref` alone, so it stays as it is. */
export const withLifeCycle = <S extends Screen>(screen: S): S => screen;
