import type { RefObject } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

type TouchListener = (event: GestureResponderEvent) => void;
type Touches = Pick<ViewProps, 'onTouchStart' | 'onTouchMove' | 'onTouchEnd' | 'onTouchCancel'>;
interface PointerProps {
  onPointerDown?: (event: React.PointerEvent<Element>) => void;
  onPointerUp?: (event: React.PointerEvent<Element>) => void;
}

/** A browser tells the place of each finger, a phone also that of the touch. */
const placed = (listener: TouchListener) => (event: GestureResponderEvent) => {
  const finger = (event.nativeEvent as unknown as Partial<TouchEvent>).changedTouches?.[0];
  if (finger) {
    const place = { pageX: finger.pageX, pageY: finger.pageY };
    for (const [name, value] of Object.entries(place)) {
      Object.defineProperty(event.nativeEvent, name, { value, configurable: true });
    }
  }
  listener(event);
};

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
