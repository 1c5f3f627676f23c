import { useCallback, useRef, useState } from 'react';

/**
 * Guards a submit: taps that come while it runs do nothing. `busy` says so to the button. A failed request
 * has already been told to the user by the server's client, so the failure ends here.
 */
export function useSubmit<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) {
  const latest = useRef(work);
  latest.current = work;
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const submit = useCallback(async (...args: Args): Promise<void> => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await latest.current(...args);
    } catch {
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);
  return [submit, busy] as const;
}
