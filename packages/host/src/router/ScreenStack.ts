import { host } from '../modules';
import type { LifeCycle } from './lifeCycle';
import { type FoundRoute, findRoute } from './routes';
import type { History, NativeConfig, Params, PushOptions, RouteTable } from './types';

export interface StackedScreen extends FoundRoute {
  key: number;
  routeName: string;
  params: Params;
  config: NativeConfig;
  /** Slides in when it opens and out when it closes. */
  animated: boolean;
  closing: boolean;
  preventBack: boolean;
  handle: { current: LifeCycle | null };
}

let lastKey = 0;

/** The screens of one container, the top one last. Screens below stay mounted. */
export class ScreenStack implements History {
  screens: readonly StackedScreen[] = [];
  private readonly listeners = new Set<() => void>();
  /** The name that is sliding in: a second tap on the same control must not open it twice. */
  private opening: string | undefined;
  private shown: StackedScreen | undefined;

  constructor(
    private readonly routes: RouteTable,
    first: { routeName: string; params?: Params },
  ) {
    const screen = this.make(first.routeName, first.params);
    if (screen) this.screens = [screen];
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  snapshot = () => this.screens;

  get top(): StackedScreen | undefined {
    return this.open.at(-1);
  }

  private get open(): StackedScreen[] {
    return this.screens.filter(screen => !screen.closing);
  }

  private make(routeName: string, params: object = {}, options: PushOptions = {}): StackedScreen | undefined {
    const route = findRoute(this.routes, routeName);
    if (!route) return undefined;
    lastKey += 1;
    const ofParams = (params as { _AndroidView?: NativeConfig })._AndroidView;
    return {
      ...route,
      key: lastKey,
      routeName,
      params: params as Params,
      config: { ...route.android, ...options.nativeConfig, ...ofParams },
      animated: false,
      closing: false,
      preventBack: false,
      handle: { current: null },
    };
  }

  private set(screens: readonly StackedScreen[]) {
    this.screens = screens;
    for (const listener of this.listeners) listener();
  }

  /** Opens a screen of the own table, or asks the host for the component that holds it. */
  private show(
    routeName: string,
    params: object | undefined,
    options: PushOptions | string,
    replace: boolean,
  ) {
    const given = typeof options === 'string' ? { componentName: options } : options;
    const screen = this.make(routeName, params, given);
    if (screen) {
      if (!replace && this.opening === routeName) return;
      const below = replace ? this.open.slice(0, -1) : this.screens;
      if (!replace) this.opening = routeName;
      this.set([...below, { ...screen, animated: !replace }]);
    } else if (given.componentName && !this.isOwn(given)) {
      host.ZVRNContainer.open({
        componentName: given.componentName,
        bundleName: given.bundleName,
        routeName,
        params: (params ?? {}) as Params,
        nativeConfig: { ...given.nativeConfig },
        replace,
      });
    } else if (__DEV__) {
      console.warn(`No screen is registered under "${routeName}"`);
    }
  }

  /** Some callers name the component they already stand in. */
  private isOwn = ({ bundleName }: PushOptions) => !bundleName;

  push: History['push'] = (route, params, options = {}) => this.show(route, params, options, false);
  replace: History['replace'] = (route, params, options = {}) => this.show(route, params, options, true);

  goBack: History['goBack'] = result => this.go(-1, result);

  go: History['go'] = (steps, result) => {
    const { open } = this;
    const remaining = open.length + steps;
    if (steps >= 0) return;
    if (remaining < 1) {
      host.ZVRNContainer.close(result);
      return;
    }
    this.closeAbove(remaining, result);
  };

  goBackTo: History['goBackTo'] = route => {
    const at = this.open.findLastIndex(screen => screen.routeName === route);
    if (at >= 0) this.closeAbove(at + 1);
  };

  goToRoot: History['goToRoot'] = () => this.closeAbove(1);
  quit: History['quit'] = () => host.ZVRNContainer.close();

  setPreventBack: History['setPreventBack'] = prevent => {
    if (this.top) this.top.preventBack = prevent;
  };

  /** The phone's own back button or gesture. */
  systemBack = () => {
    if (!this.top?.preventBack) this.goBack();
    return true;
  };

  /** Keeps the lowest `count` screens; the top one slides away, those between go at once. */
  private closeAbove(count: number, result?: unknown) {
    const { open } = this;
    if (open.length <= count) return;
    const top = open.at(-1)!;
    if (result !== undefined) open[count - 1]?.handle.current?.componentReceiveResult?.(result as never);
    this.opening = undefined;
    this.set([...open.slice(0, count), { ...top, closing: true }]);
  }

  /** Called when a screen's slide has ended. */
  settled(key: number) {
    this.opening = undefined;
    if (this.screens.some(screen => screen.key === key && screen.closing)) {
      this.set(this.screens.filter(screen => screen.key !== key));
    }
  }

  /** Tells the screens what the last change did to them. Called by each screen once the change is drawn. */
  reportAppearance(key: number) {
    const { shown, top } = this;
    if (top?.key !== key || shown?.key === key) return;
    const returned = shown !== undefined && shown.key > top.key;
    this.shown = top;
    if (shown && this.open.some(screen => screen.key === shown.key)) {
      shown.handle.current?.componentDidDisappear?.();
    }
    this.appear(returned);
  }

  /** The container itself shows again, after one above it closed. */
  returnTo(result: unknown) {
    if (result !== undefined && result !== null)
      this.top?.handle.current?.componentReceiveResult?.(result as never);
    this.appear(true);
  }

  /** Another container covers this one. */
  cover() {
    this.top?.handle.current?.componentDidDisappear?.();
  }

  private appear(returned: boolean) {
    const { top } = this;
    top?.handle.current?.componentDidAppear?.();
    top?.handle.current?.componentDidActive?.(top.routeName, returned);
  }
}
