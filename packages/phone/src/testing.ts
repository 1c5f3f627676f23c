import { act, fireEvent } from '@testing-library/react-native';
import { BackHandler, type HostInstance, View } from 'react-native';
import { isMistaken } from './touches';

/** The second tap comes before any promise of the first has settled. */
export async function tapTwice(button: Parameters<typeof fireEvent.press>[0]) {
  for (const _tap of ['first', 'second']) fireEvent.press(button);
  await act(async () => {});
}

/** A fake element to touch, with the methods that elements have on a phone and in a browser. */
export function thing(textContent: string, parts: readonly HostInstance[] = []) {
  const element = {
    textContent,
    contains: (other: HostInstance) => other === element || parts.some(part => part.contains(other)),
    getBoundingClientRect: () => ({ width: 40 }),
  } as unknown as HostInstance;
  for (const part of parts) Object.assign(part, { parentElement: element });
  return element;
}

/** Puts an element into every view, which has no `contains` in tests. */
export function putInViews(element: HostInstance) {
  Object.assign(View.prototype, { contains: (other: unknown) => other === element });
}

let touches = 0;

/** Touches this place now, and returns whether the touch counts. */
export function touchCounts(pageX = 100, pageY = 100, target?: HostInstance): boolean {
  // Two touches need different times, even while the test's clock doesn't move.
  touches += 1;
  const nativeEvent = { pageX, pageY, timestamp: performance.now() + touches / 1000 };
  return !isMistaken({ target, nativeEvent } as never);
}

/**
 * Returns a function that presses the phone's back key. It calls the newest listener first, and returns
 * whether a listener handled the press.
 */
export function listenToBackKey(): () => boolean {
  type Handler = Parameters<typeof BackHandler.addEventListener>[1];
  let handlers: Handler[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, handler) => {
    handlers = [handler, ...handlers];
    return {
      remove() {
        handlers = handlers.filter(other => other !== handler);
      },
    };
  });
  return () => {
    let isHeld = false;
    act(() => {
      isHeld = handlers.some(handler => handler(undefined as never));
    });
    return isHeld;
  };
}
