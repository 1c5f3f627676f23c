import { useEffect, useState } from 'react';

/** The present time in Unix seconds, updated every second. `undefined` before the first tick. */
export function useTicks(): number | undefined {
  const [now, setNow] = useState<number>();
  useEffect(() => {
    const timer = setInterval(() => setNow(Math.floor(Date.now() / 1000)), 1000);
    return () => clearInterval(timer);
  }, []);
  return now;
}
