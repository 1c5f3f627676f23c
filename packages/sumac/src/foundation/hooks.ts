import {
  type DependencyList,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Animated } from 'react-native';
import { fadeIn, fadeOut, slideIn, slideOut } from './animations';

export { useWindowDimensions } from 'react-native';

/** Runs once after the first render; what the action returns is ignored. */
export function useMount(action: () => unknown): void {
  const done = useRef(false);
  useEffect(() => {
    if (done.current) return;
    done.current = true;
    action();
  }, []);
}

/** Runs the action of the first render when the component is unmounted. */
export function useUnmount(action: () => unknown): void {
  const first = useRef(action);
  useEffect(() => () => void first.current(), []);
}

/** Whether the component is still mounted, for callbacks that may come after it. */
export function useMounted(): { readonly current: boolean } {
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return mounted;
}

/** Whether a watched value changed since the last run; never at the first, also when effects run twice. */
function useChanged(): (watched?: DependencyList) => boolean {
  const last = useRef<{ watched?: DependencyList } | null>(null);
  const renders = useRef(0);
  renders.current += 1;
  const seen = useRef(0);
  return watched => {
    const before = last.current;
    const rerendered = seen.current !== renders.current;
    last.current = { watched };
    seen.current = renders.current;
    if (!before || !rerendered) return false;
    return (
      !watched || !before.watched || watched.some((value, at) => !Object.is(value, before.watched?.[at]))
    );
  };
}

/** Runs the action after each render in which a watched value changed, but not after the first. */
export function useUpdate(action: () => unknown, watched?: DependencyList): void {
  const changed = useChanged();
  useEffect(() => {
    if (changed(watched)) action();
  });
}

/** As `useUpdate`, before the screen is painted. */
export function useLayoutUpdate(action: () => unknown, watched?: DependencyList): void {
  const changed = useChanged();
  useLayoutEffect(() => {
    if (changed(watched)) action();
  });
}

const runs = { fade: { show: fadeIn, hide: fadeOut }, slide: { show: slideIn, hide: slideOut } };

/** A value that `toggle` animates to 1 or back to 0. Its promise resolves when that ends or is stopped. */
export function useAnimate(type: 'fade' | 'slide', duration = 400) {
  const animateValue = useRef(new Animated.Value(0));
  const toggle = useCallback(
    async (show: boolean) => {
      const animation = runs[type][show ? 'show' : 'hide'](animateValue.current, duration);
      await new Promise<void>(resolve => animation.start(() => resolve()));
    },
    [type, duration],
  );
  return { animateValue, toggle };
}

type VisibleCallback = (visible: boolean) => void;

/** Content that slides in when shown and stays until it has slid out. */
export function useSlideAnimate() {
  const slideValue = useRef(new Animated.Value(0));
  const [visible, show] = useState(false);
  const opening = useRef(0);
  /** The opening that is being closed, so that a second touch doesn't close it again. */
  const ended = useRef<number | undefined>(undefined);
  const onShown = useRef<VisibleCallback | undefined>(undefined);
  const [request, requestSlideIn] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (visible && request > 0)
      slideIn(slideValue.current).start(({ finished }) => finished && onShown.current?.(true));
  }, [visible, request]);

  const setVisible = useCallback((next: boolean, callback?: VisibleCallback) => {
    if (next) {
      opening.current += 1;
      onShown.current = callback;
      show(true);
      requestSlideIn();
      return;
    }
    const closes = opening.current;
    if (ended.current === closes) return;
    ended.current = closes;
    slideOut(slideValue.current).start(() => {
      callback?.(false);
      // It stays if it was opened again during the slide-out.
      if (opening.current === closes) show(false);
    });
  }, []);

  return { slideValue, visible, setVisible };
}

export function useForceUpdate(): () => void {
  return useReducer((count: number) => count + 1, 0)[1];
}

/** The value of the render before; null at the first. */
export function usePrevProps<T>(value: T): T | null {
  const previous = useRef<T | null>(null);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

/**
 * Calls the function once the wait has passed without a further call. A waiting call also runs after the
 * component is unmounted, so that the last typed text is not lost.
 */
export function useDebounce<A extends unknown[]>(action: (...args: A) => void, wait: number) {
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  return (...args: A) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      action(...args);
    }, wait);
  };
}

export interface WeekDay {
  label: string;
  /** 0 is Sunday. */
  value: number;
}

const weekDays: WeekDay[] = ['日', '一', '二', '三', '四', '五', '六'].map((label, value) => ({
  label,
  value,
}));

/** The week's days, beginning with the given one. */
export function useWeekDays(firstDayOfWeek = 0): WeekDay[] {
  return useMemo(
    () => [...weekDays.slice(firstDayOfWeek), ...weekDays.slice(0, firstDayOfWeek)],
    [firstDayOfWeek],
  );
}
