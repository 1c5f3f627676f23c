import { useCallback, useRef } from 'react';

/**
 * For requests of which only the latest counts: `latest(fetchPorts(day), setPorts)`. The answer or failure
 * of a request that a newer one has overtaken changes nothing.
 */
export function useLatest() {
  const newest = useRef(0);
  return useCallback(async <Answer>(request: Promise<Answer>, apply: (answer: Answer) => void) => {
    newest.current += 1;
    const own = newest.current;
    try {
      const answer = await request;
      if (own === newest.current) apply(answer);
    } catch (failure) {
      if (own === newest.current) throw failure;
    }
  }, []);
}
