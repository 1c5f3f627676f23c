import { type RefObject, useEffect, useLayoutEffect, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Keyboard } from '../keyboard';

/** Between the keyboard and the field that is typed in. */
const gap = 12;

/**
 * How much of a scroll view the keyboard covers, if the view makes room for it: by an inset on iOS, and with the
 * whole window on Android. The field that is typed in comes into view.
 */
export function useKeyboardInset(
  scroll: RefObject<(ScrollView & HTMLElement) | null>,
  makesRoom = false,
): number {
  const [covered, setCovered] = useState(0);
  const [field, setField] = useState<Element | null>(null);

  useEffect(() => {
    if (!makesRoom) return;
    const follow = () => {
      const view = scroll.current;
      // A view that goes away takes the focus from its field before it stops listening.
      if (!view) return;
      const top = Keyboard.metrics()?.screenY ?? Number.POSITIVE_INFINITY;
      const isInside = view.contains(document.activeElement);
      setCovered(isInside ? Math.max(0, view.getBoundingClientRect().bottom - top) : 0);
      setField(isInside ? document.activeElement : null);
    };
    const events = [
      Keyboard.addListener('keyboardDidShow', follow),
      Keyboard.addListener('keyboardDidHide', follow),
    ];
    // The next field is typed in with the keyboard still up.
    document.addEventListener('focusin', follow);
    return () => {
      for (const event of events) event.remove();
      document.removeEventListener('focusin', follow);
    };
  }, [makesRoom]);

  useLayoutEffect(() => {
    const view = scroll.current;
    if (!view || !field || covered === 0) return;
    const hidden =
      field.getBoundingClientRect().bottom + gap - (view.getBoundingClientRect().bottom - covered);
    if (hidden > 0) view.scrollTo({ y: view.scrollTop + hidden, animated: false });
  }, [field, covered]);
  return covered;
}
