import type { RefObject } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

export type TouchListener = (event: GestureResponderEvent) => void;
type Touches = Pick<ViewProps, 'onTouchStart' | 'onTouchMove' | 'onTouchEnd' | 'onTouchCancel'>;
interface PointerProps {
  onPointerDown?: (event: React.PointerEvent<Element>) => void;
  onPointerUp?: (event: React.PointerEvent<Element>) => void;
}

/**
 * Touches that an outer view keeps from the listeners. They must not be stopped, because the responder system
 * needs them.
 */
const kept = new WeakSet<object>();

/** Adds the touch's position to the event. A browser reports it only for each finger. */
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

/** Calls a listener before those of the inner views, and lets it keep the touch from them. */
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
    // The view's own listener handles a release on it.
    if (view.isConnected && !view.contains(event.target as Node)) latest.current.onTouchEnd?.(touch(event));
  };
  addEventListener('pointermove', move);
  addEventListener('pointerup', end);
}

/**
 * A view's touch listeners for a browser. The mouse counts as a touch, but not the mouse events after a real
 * touch.
 */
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
