import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Asked after an `await`: whether the screen still stands, and is shown where it says so. Who has left sends nothing
 * any more, and a late answer opens nothing over what he reads now.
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
