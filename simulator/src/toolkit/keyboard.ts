import type { KeyboardEvent, KeyboardEventName, Keyboard as NativeKeyboard } from 'react-native';
import { Keyboard as web } from 'react-native-web';
import { motionsAround } from './scroll/ScrollMotion';

type Listener = (event: KeyboardEvent) => void;

const listeners = new Map<KeyboardEventName, Set<Listener>>();
let visible = false;

const isTextField = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea') && !target.matches('[readonly]');

/** The part of the page that a real on-screen keyboard covers; nothing where the computer's own is used. */
function metrics() {
  const { innerHeight: page, innerWidth: width } = window;
  const height = Math.max(0, page - Math.round(window.visualViewport?.height ?? page));
  return { screenX: 0, screenY: page - height, width, height };
}

function tell(change: 'Show' | 'Hide') {
  const event = { duration: 0, easing: 'keyboard', endCoordinates: metrics() } as KeyboardEvent;
  for (const name of [`keyboardWill${change}`, `keyboardDid${change}`] as const) {
    for (const listener of listeners.get(name) ?? []) listener(event);
  }
}

function show(shown: boolean) {
  if (visible === shown) return;
  visible = shown;
  tell(shown ? 'Show' : 'Hide');
}

document.addEventListener('focusin', event => show(isTextField(event.target)));
// Going from one field to the next leaves the keyboard up.
document.addEventListener('focusout', event => {
  if (!isTextField(event.relatedTarget)) show(false);
});

// A browser blurs a field at every press beside it. On a phone, only a scroll view does that, and only if it
// doesn't let taps through.
document.addEventListener('mousedown', event => {
  if (!visible || isTextField(event.target)) return;
  const keepsKeyboard = motionsAround(event.target as Element).every(
    ({ props: { keyboardShouldPersistTaps = 'never' } }) =>
      /always|handled/.test(String(keyboardShouldPersistTaps)),
  );
  if (keepsKeyboard) event.preventDefault();
});

export const Keyboard = {
  isVisible: () => visible,
  metrics: () => (visible ? metrics() : undefined),
  dismiss: () => web.dismiss(),
  scheduleLayoutAnimation: () => undefined,
  removeAllListeners: (name: KeyboardEventName) => void listeners.delete(name),
  addListener(name: KeyboardEventName, listener: Listener) {
    const ofName = listeners.get(name) ?? new Set();
    listeners.set(name, ofName.add(listener));
    return { remove: () => void ofName.delete(listener) };
  },
} as unknown as typeof NativeKeyboard;
