import { type RefObject, useEffect, useLayoutEffect } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { useCovering } from './layers';
import { movedByItself } from './touches';

/** Android's name for it is missing in the types. */
const opening = Platform.OS === 'ios' ? 'focus' : ('windowStateChange' as 'focus');

/** In milliseconds: the opening animation has ended by then. */
const arrival = 500;

/**
 * Each dialog, sheet and page draws it while it is open. Screen readers then skip what lies below and start
 * reading at the view `on`: phones move them to new windows only. Touches rest when the dialog opens or
 * closes without a tap.
 */
export function ReaderFocus({ on }: { on?: RefObject<View | null> }) {
  const isHidden = useCovering();
  useLayoutEffect(() => {
    movedByItself();
    return movedByItself;
  }, []);
  useEffect(() => {
    const timer = setTimeout(() => {
      if (on?.current && !isHidden()) AccessibilityInfo.sendAccessibilityEvent(on.current, opening);
    }, arrival);
    return () => clearTimeout(timer);
  }, [on, isHidden]);
  return null;
}
