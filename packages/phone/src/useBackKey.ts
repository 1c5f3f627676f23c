import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { userActed } from './touches';

/** The phone's back key closes what lies open over a screen, and leaves the screen itself. */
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
