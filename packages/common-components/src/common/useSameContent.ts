import { useMemo } from 'react';

/** Keeps the old value while its content is the same. A host may create an equal record at each render. */
export function useSameContent<Value>(given: Value): Value {
  const text = useMemo(() => JSON.stringify(given), [given]);
  return useMemo(() => given, [text]);
}
