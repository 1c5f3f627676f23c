import { type RefObject, useEffect, useLayoutEffect, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Keyboard } from '../keyboard';

/** The distance between the keyboard and the focused field. */
const gap = 12;

/**
 * How much of a scroll view the keyboard covers, if the view leaves room for it: with an inset on iOS, and
 * with the whole window on Android. Also scrolls to the focused field.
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
      // When the view is removed, its field loses the focus before the listeners are removed.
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
    // The focus can move to another field while the keyboard stays open.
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
