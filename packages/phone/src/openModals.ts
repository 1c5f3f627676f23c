import { useEffect } from 'react';

let open = 0;

/** Whether a platform modal is open. The screen that renders it gets every touch in it too. */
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
