import type { RefObject } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

export type TouchListener = (event: GestureResponderEvent) => void;
type Touches = Pick<ViewProps, 'onTouchStart' | 'onTouchMove' | 'onTouchEnd' | 'onTouchCancel'>;
interface PointerProps {
  onPointerDown?: (event: React.PointerEvent<Element>) => void;
  onPointerUp?: (event: React.PointerEvent<Element>) => void;
}

/** Touches that a view around keeps from those who listen. Stopped, they would not reach the responder system either. */
const kept = new WeakSet<object>();

/** A browser tells the place of each finger, a phone also that of the touch. */
const placed = (listener: TouchListener) => (event: GestureResponderEvent) => {
  const { nativeEvent } = event;
  if (kept.has(nativeEvent)) return;
  const finger = (nativeEvent as unknown as Partial<TouchEvent>).changedTouches?.[0];
  if (finger) {
    const told = { pageX: finger.pageX, pageY: finger.pageY, timestamp: event.timeStamp };
    for (const [name, value] of Object.entries(told)) {
      Object.defineProperty(nativeEvent, name, { value, configurable: true });
    }
  }
  listener(event);
};

/** Hears of a touch before all that it holds, and can keep it from them. */
export const first = (listener: TouchListener) =>
  placed(({ nativeEvent, target }) =>
    listener({
      nativeEvent,
      target,
      stopPropagation: () => kept.add(nativeEvent),
    } as unknown as GestureResponderEvent),
  );

/** A touch stays with the view that it began on, also where the mouse leaves it. */
function followMouse(view: Element, latest: RefObject<Touches>) {
  const touch = (event: PointerEvent) =>
    ({
      nativeEvent: event,
      target: view,
      currentTarget: view,
      preventDefault: () => event.preventDefault(),
      stopPropagation: () => event.stopPropagation(),
    }) as unknown as GestureResponderEvent;
  const move = (event: PointerEvent) => latest.current.onTouchMove?.(touch(event));
  const end = (event: PointerEvent) => {
    removeEventListener('pointermove', move);
    removeEventListener('pointerup', end);
    // The view itself hears of a release on it.
    if (view.isConnected && !view.contains(event.target as Node)) latest.current.onTouchEnd?.(touch(event));
  };
  addEventListener('pointermove', move);
  addEventListener('pointerup', end);
}

/** A view's touch listeners as a browser calls them: a mouse touches too, what follows a real finger as a mouse event doesn't. */
export function touchProps(latest: RefObject<Touches>): Touches & PointerProps {
  const { onTouchStart, onTouchMove, onTouchEnd, onTouchCancel } = latest.current;
  return {
    onTouchStart: onTouchStart && placed(onTouchStart),
    onTouchMove: onTouchMove && placed(onTouchMove),
    onTouchEnd: onTouchEnd && placed(onTouchEnd),
    onTouchCancel: onTouchCancel && placed(onTouchCancel),
    onPointerDown: event => {
      if (event.nativeEvent.pointerType !== 'mouse') return;
      onTouchStart?.(event as unknown as GestureResponderEvent);
      if (onTouchMove || onTouchEnd) followMouse(event.currentTarget, latest);
    },
    onPointerUp: event => {
      if (event.nativeEvent.pointerType === 'mouse') onTouchEnd?.(event as unknown as GestureResponderEvent);
    },
  };
}
