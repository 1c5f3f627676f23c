import { useEffect } from 'react';

let open = 0;

/** A modal stands over all screens, and yet the one that holds it hears of every touch in it. */
export const isModalOpen = () => open > 0;

export function useCountedModal(visible: boolean) {
  useEffect(() => {
    if (!visible) return;
    open += 1;
    return () => {
      open -= 1;
    };
  }, [visible]);
}
