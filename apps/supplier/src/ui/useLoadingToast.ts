import { loadingToast } from '@zv/toasts';
import { useCallback, useEffect, useState } from 'react';

function makeSignal() {
  let give = () => {};
  const given = new Promise<void>(resolve => {
    give = resolve;
  });
  return { give, given };
}

/**
 * The loading indicator for what a screen asks a server for: `loading(fetchBills(page))`. It goes with the screen, so
 * that nobody who has left waits for the answer. What is sent to a server keeps `loadingToast.during`.
 */
export function useLoadingToast() {
  const [left] = useState(makeSignal);
  useEffect(() => left.give, []);
  return useCallback(<Answer>(work: Promise<Answer>, text?: string): Promise<Answer> => {
    loadingToast.during(Promise.race([work, left.given]), text, { holdsBack: false }).catch(() => {});
    return work;
  }, []);
}
