import { type RefObject, useEffect, useLayoutEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { useCovering } from './layers';
import { movedByItself } from './touches';

/** The event that moves a screen reader to a view. Android's name for it is missing in the types. */
const opening = Platform.OS === 'ios' ? 'focus' : ('windowStateChange' as 'focus');

/** In milliseconds. The opening animation has ended by then. */
const arrival = 500;

/**
 * Each dialog, sheet and page draws it while it is open. Screen readers then skip everything below, and start
 * reading at the view `on`. The app takes no touches for a moment when one opens or closes without a tap.
 */
export function InFront({ on }: { on?: RefObject<View | null> }) {
  const isHidden = useCovering();
  useLayoutEffect(() => {
    movedByItself();
    return movedByItself;
  }, []);
  useEffect(() => {
    // The phone moves its screen reader by itself only to a new window.
    const timer = setTimeout(() => {
      if (on?.current && !isHidden()) AccessibilityInfo.sendAccessibilityEvent(on.current, opening);
    }, arrival);
    return () => clearTimeout(timer);
  }, [on, isHidden]);
  return null;
}
