import { userActed } from '@zv/phone';
import { Keyboard } from 'react-native';
import { host } from '../modules';
import type { LifeCycle } from './lifeCycle';
import { type FoundRoute, findRoute } from './routes';
import type { AnyOpening, History, NativeConfig, Params, PushOptions, RouteTable } from './types';

export interface StackedScreen extends FoundRoute {
  key: number;
  routeName: string;
  params: Params;
  config: NativeConfig;
  /** Whether it slides in or out just now. */
  slide?: 'in' | 'out';
  handle: { current: LifeCycle | null };
  /** The `history` that the screen gets as a prop. */
  history: History;
}

let lastKey = 0;

/** In milliseconds. A host that hasn't answered by then can be asked again. */
const longest = 10_000;

function warnOfUnknown(routeName: string) {
  if (__DEV__) console.warn(`No screen is registered under "${routeName}"`);
}

/** The screens of one container, the top one last. Screens below stay mounted. */
export class ScreenStack implements History {
  screens: readonly StackedScreen[] = [];
  private readonly listeners = new Set<() => void>();
  /** The screen that has been told that it appeared, and not yet that it disappeared. */
  private shown: StackedScreen | undefined;
  private lastShown = 0;
  /** The screens that block the phone's back key, and what each runs instead. */
  private readonly preventingBack = new Map<number, (() => void) | undefined>();
  /**
   * Requests that the host is still working on: a second tap must not send them again. Each has the timer that
   * stops waiting for the host.
   */
  private readonly asked = new Map<string, ReturnType<typeof setTimeout>>();
  private isReplaced = false;

  constructor(
    private readonly routes: RouteTable,
    first: { routeName: string; params?: Params },
  ) {
    const screen = this.make(first.routeName, first.params);
    if (screen) this.screens = [screen];
    else warnOfUnknown(first.routeName);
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
    return this.screens.filter(screen => screen.slide !== 'out');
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
      handle: { current: null },
      history: this.historyOf(lastKey),
    };
  }

  /** A closed screen can't open or close others, for example when it gets a late answer. */
  private historyOf(key: number): History {
    const whileOpen =
      <Args extends unknown[]>(move: (...args: Args) => void) =>
      (...args: Args) => {
        if (this.open.some(screen => screen.key === key)) move(...args);
      };
    return {
      push: whileOpen(this.push),
      replace: whileOpen(this.replace),
      goBack: whileOpen(this.goBack),
      goBackTo: whileOpen(this.goBackTo),
      go: whileOpen(this.go),
      goToRoot: whileOpen(this.goToRoot),
      quit: whileOpen(this.quit),
      setPreventBack: (...args) => this.preventBackOf(key, ...args),
    };
  }

  private set(screens: readonly StackedScreen[]) {
    this.screens = screens;
    for (const listener of this.listeners) listener();
  }

  /** Changes which screen is on top. A keyboard belongs to the screen that it opened for. */
  private move(screens: readonly StackedScreen[]) {
    Keyboard.dismiss();
    this.set(screens);
  }

  /** Opens a screen of this route table, or asks the host to open the component that has it. */
  private show(routeName: string, [params = {}, options = {}]: AnyOpening, replace: boolean) {
    const given = typeof options === 'string' ? { componentName: options } : options;
    const screen = this.make(routeName, params, given);
    if (screen && replace) {
      this.disappear();
      this.move([...this.open.slice(0, -1), screen]);
    } else if (screen) {
      // A second tap on the same control, before the first one's screen covers it.
      if (this.top?.slide === 'in' && this.top.routeName === routeName) return;
      this.move([...this.screens, { ...screen, slide: 'in' }]);
    } else if (given.bundleName && given.componentName) {
      const { bundleName, componentName, nativeConfig = {} } = given;
      const target = {
        bundleName,
        componentName,
        routeName,
        params: params as Params,
        nativeConfig,
        replace,
      };
      void this.ask(routeName, async () => {
        await host.ZVRNContainer.open(target);
        this.isReplaced = replace;
        this.disappear();
      });
    } else {
      warnOfUnknown(routeName);
    }
  }

  get isHostBusy(): boolean {
    return this.asked.size > 0;
  }

  private async ask(what: string, work: () => Promise<void>) {
    if (this.isReplaced || this.asked.has(what)) return;
    const end = () => {
      clearTimeout(this.asked.get(what));
      this.asked.delete(what);
    };
    const giveUp = () => {
      end();
      this.isReplaced = false;
      // The next screen would have hidden the login's loading indicator.
      host.ZVLogin.dismissLoading();
    };
    this.asked.set(what, setTimeout(giveUp, longest));
    try {
      await work();
      // A replaced container waits until it closes, since the host may not have shown the other one.
      if (!this.isReplaced) end();
    } catch (failure) {
      // The host has told the user, and the current screen stays open.
      if (__DEV__) console.warn(failure);
      giveUp();
    }
  }

  push: History['push'] = (route, ...opening) => this.show(route, opening, false);
  replace: History['replace'] = (route, ...opening) => this.show(route, opening, true);

  goBack: History['goBack'] = result => this.go(-1, result);

  go: History['go'] = (steps, result) => {
    if (steps >= 0) return;
    const remaining = this.open.length + steps;
    if (remaining > 0) this.closeAbove(remaining, result);
    else this.close(result);
  };

  goBackTo: History['goBackTo'] = route => {
    const at = this.open.findLastIndex(screen => screen.routeName === route);
    if (at >= 0) this.closeAbove(at + 1);
  };

  goToRoot: History['goToRoot'] = () => this.closeAbove(1);
  quit: History['quit'] = () => this.close();
  setPreventBack: History['setPreventBack'] = (...args) => this.preventBackOf(this.top?.key, ...args);

  private preventBackOf(key: number | undefined, prevent: boolean, whenTried?: () => void) {
    if (key === undefined) return;
    if (prevent) this.preventingBack.set(key, whenTried);
    else this.preventingBack.delete(key);
  }

  /** The phone's own back button or gesture. */
  systemBack = () => {
    const key = this.top?.key;
    if (key === undefined) return true;
    userActed();
    if (this.preventingBack.has(key)) this.preventingBack.get(key)?.();
    else this.goBack();
    return true;
  };

  /** Whether a swipe can close the screen: another must be below it, and the back key must do something. */
  canDrawAway = (key: number) =>
    this.top?.key === key &&
    this.open.length > 1 &&
    (!this.preventingBack.has(key) || this.preventingBack.get(key) !== undefined);

  /** The screen hasn't disappeared yet: newer Androids only send the app to the background. */
  private close(result?: unknown) {
    void this.ask('close', async () => host.ZVRNContainer.close(result));
  }

  /** Keeps the lowest `count` screens. The top one slides out, those between are removed at once. */
  private closeAbove(count: number, result?: unknown) {
    const { open } = this;
    if (open.length <= count) return;
    this.disappear();
    this.receive(open[count - 1]!, result);
    this.move([...open.slice(0, count), { ...open.at(-1)!, slide: 'out' }]);
  }

  /** Called when a screen's slide has ended. */
  settled(key: number, slide: StackedScreen['slide']) {
    const screen = this.screens.find(candidate => candidate.key === key);
    // The screen was closed while it slid in, and slides out now.
    if (screen?.slide !== slide) return;
    const others = (kept: StackedScreen) => (kept === screen ? { ...kept, slide: undefined } : kept);
    this.set(slide === 'out' ? this.screens.filter(kept => kept !== screen) : this.screens.map(others));
  }

  /** Tells the screens that they appeared or disappeared. Each screen calls it once a change is drawn. */
  reportAppearance(key: number) {
    if (this.top?.key !== key || this.shown?.key === key) return;
    this.disappear();
    this.appear(this.lastShown > key);
  }

  /** Called when a screen's content is unmounted. What replaces it, such as an error page, appears anew. */
  forgetAppearance(key: number) {
    if (this.shown?.key === key) this.shown = undefined;
  }

  /** The container itself shows again, after one above it closed. */
  returnTo(result: unknown) {
    if (this.top) this.receive(this.top, result);
    this.appear(true);
  }

  /** Called when the app returns after a long time in the background: the screen's data may be old. */
  wake() {
    // Not while another container covers this one, or before the top screen has appeared.
    if (this.shown?.key === this.top?.key) this.appear(true, { wasAway: true });
  }

  private appear(returned: boolean, params?: { wasAway: true }) {
    const { top } = this;
    if (!top) return;
    this.shown = top;
    this.lastShown = top.key;
    top.handle.current?.componentDidAppear?.(params);
    top.handle.current?.componentDidActive?.(top.routeName, returned);
  }

  private disappear() {
    const { shown } = this;
    this.shown = undefined;
    shown?.handle.current?.componentDidDisappear?.();
  }

  /** Called when the container has closed. */
  closed() {
    this.disappear();
    for (const silence of this.asked.values()) clearTimeout(silence);
  }

  private receive(screen: StackedScreen, result: unknown) {
    if (result !== undefined && result !== null)
      screen.handle.current?.componentReceiveResult?.(result as never);
  }
}
