import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * For checks after an `await`: whether the component is still mounted and `isShown`. After the user has left,
 * nothing more may be sent, and no late answer may open anything over the next screen.
 */
export function useIsOpen(isShown = true): () => boolean {
  const isOpen = useRef(false);
  useLayoutEffect(() => {
    isOpen.current = isShown;
    return () => {
      isOpen.current = false;
    };
  }, [isShown]);
  return useCallback(() => isOpen.current, []);
}
