import { act, fireEvent } from '@testing-library/react-native';
import { BackHandler, type HostInstance } from 'react-native';
import { isMistaken } from './touches';

/** The second tap is on its way before the first has covered anything. */
export async function tapTwice(button: Parameters<typeof fireEvent.press>[0]) {
  for (const _tap of ['first', 'second']) fireEvent.press(button);
  await act(async () => {});
}

/** What lies under a finger, as a phone and a browser give it. */
export function thing(textContent: string, parts: readonly HostInstance[] = []) {
  const element = {
    textContent,
    contains: (other: HostInstance) => other === element || parts.some(part => part.contains(other)),
    getBoundingClientRect: () => ({ width: 40 }),
  } as unknown as HostInstance;
  for (const part of parts) Object.assign(part, { parentElement: element });
  return element;
}

let touches = 0;

/** Whether a touch that begins now reaches what lies under it. */
export function touchCounts(pageX = 100, pageY = 100, target?: HostInstance): boolean {
  // Even two in one moment of a test's clock are two touches.
  touches += 1;
  const nativeEvent = { pageX, pageY, timestamp: performance.now() + touches / 1000 };
  return !isMistaken({ target, nativeEvent } as never);
}

/**
 * Gives a press of the phone's back key, which who began to listen last hears first. It tells whether anybody
 * held it.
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
