/*
 * Holds the status bar's look as module state that components can subscribe to. The look is a
 * base, changed by the setters, overlaid with a stack of partial looks from mounted elements or
 * direct pushes. Both kinds of update go through `change`, which merges them again and tells the
 * listeners.
 */
import { useEffect, useSyncExternalStore } from 'react';
import type { ColorValue, StatusBar as NativeStatusBar, StatusBarProps, StatusBarStyle } from 'react-native';
import { Platform } from './platform';

export interface StatusBarLook {
  barStyle: StatusBarStyle;
  backgroundColor: ColorValue;
  hidden: boolean;
}

/** iPhones without a home key are more than twice as tall as they are wide. */
export const hasNotch = Platform.OS === 'ios' && innerHeight > 2 * innerWidth;

/** The height of the status bar. The app's own content continues behind it. */
export const statusBarHeight = hasNotch ? 44 : Platform.OS === 'ios' ? 20 : 24;

let base: StatusBarLook = { barStyle: 'default', backgroundColor: 'transparent', hidden: false };
let entries: readonly { look: Partial<StatusBarLook> }[] = [];
let shown = base;
const listeners = new Set<() => void>();

/**
 * Later entries overwrite earlier ones field by field. The merged object is built here and not on
 * reading, because `useSyncExternalStore` needs the same object until something changes.
 */
function change(nextBase: StatusBarLook, nextEntries = entries) {
  base = nextBase;
  entries = nextEntries;
  shown = Object.assign({}, base, ...entries.map(entry => entry.look));
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useStatusBarLook = () => useSyncExternalStore(subscribe, () => shown);

/**
 * Leaves out what isn't given, since an undefined field would overwrite the value below it.
 * `hidden: false` is kept, so it can undo a lower `true`.
 */
const lookOf = ({ barStyle, backgroundColor, hidden }: StatusBarProps): Partial<StatusBarLook> => ({
  ...(barStyle && { barStyle }),
  ...(backgroundColor && { backgroundColor }),
  ...(hidden !== undefined && { hidden }),
});

/** While mounted it decides the bar's look; the newest one wins. */
function StatusBarElement(props: StatusBarProps) {
  const { barStyle, backgroundColor, hidden } = props;
  // A changed prop removes the old entry and pushes a new one, which puts this element on top of
  // the stack.
  useEffect(() => {
    const entry = StatusBar.pushStackEntry(props);
    return () => StatusBar.popStackEntry(entry);
  }, [barStyle, backgroundColor, hidden]);
  return null;
}

export const StatusBar = Object.assign(StatusBarElement, {
  currentHeight: Platform.OS === 'android' ? statusBarHeight : undefined,
  // The setters change only the base, so a field that an entry also sets stays covered until that
  // entry is gone.
  setBarStyle: (barStyle: StatusBarStyle) => change({ ...base, barStyle }),
  setBackgroundColor: (backgroundColor: ColorValue) => change({ ...base, backgroundColor }),
  setHidden: (hidden: boolean) => change({ ...base, hidden }),
  setNetworkActivityIndicatorVisible: () => undefined,
  setTranslucent: () => undefined,
  pushStackEntry(props: StatusBarProps) {
    const entry = { look: lookOf(props) };
    change(base, [...entries, entry]);
    return entry;
  },
  popStackEntry: (entry: object) =>
    change(
      base,
      entries.filter(other => other !== entry),
    ),
  // Keeps the place in the stack. Entries are matched by identity, so the caller must use the
  // returned one from now on.
  replaceStackEntry(entry: object, props: StatusBarProps) {
    const next = { look: lookOf(props) };
    change(
      base,
      entries.map(other => (other === entry ? next : other)),
    );
    return next;
  },
}) as unknown as typeof NativeStatusBar;
