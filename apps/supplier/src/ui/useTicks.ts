import { useEffect, useState } from 'react';

/** The clock at each second's tick, in Unix seconds; nothing before the first. A phone that slept reads it anew. */
export function useTicks(): number | undefined {
  const [now, setNow] = useState<number>();
  useEffect(() => {
    const timer = setInterval(() => setNow(Math.floor(Date.now() / 1000)), 1000);
    return () => clearInterval(timer);
  }, []);
  return now;
}
