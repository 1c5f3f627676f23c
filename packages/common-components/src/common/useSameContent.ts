import { useMemo } from 'react';

/**
 * The given value, or the last one while both say the same: what a host writes inside its own function is a new record at
 * each drawing.
 */
export function useSameContent<Value>(given: Value): Value {
  const text = useMemo(() => JSON.stringify(given), [given]);
  return useMemo(() => given, [text]);
}
