import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { useCovering } from './layers';

/** Android's name for it is missing in the types. */
const opening = Platform.OS === 'ios' ? 'focus' : ('windowStateChange' as 'focus');

/** In milliseconds: what opens stands still by then. */
const arrival = 500;

/**
 * Stands in what has opened for as long as it is open: screen readers pass over what lies below its layer and begin `on`
 * the view. Phones tell them of new windows alone; in the one that they read they would stay with what is covered.
 */
export function ReaderFocus({ on }: { on?: RefObject<View | null> }) {
  const isHidden = useCovering();
  useEffect(() => {
    const timer = setTimeout(() => {
      if (on?.current && !isHidden()) AccessibilityInfo.sendAccessibilityEvent(on.current, opening);
    }, arrival);
    return () => clearTimeout(timer);
  }, [on, isHidden]);
  return null;
}
