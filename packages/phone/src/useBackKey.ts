import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { userActed } from './touches';

/** While `isOpen`, the phone's back key calls `close`, for example of a dialog, and the screen stays. */
export function useBackKey(isOpen: boolean, close: () => void) {
  const latest = useRef(close);
  latest.current = close;
  useEffect(() => {
    if (!isOpen) return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      userActed();
      latest.current();
      return true;
    });
    return () => back.remove();
  }, [isOpen]);
}
