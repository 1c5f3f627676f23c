/** A copy that shares no record or list with the value. Records of special kinds become plain ones. */
export function deepClone<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(deepClone) as T;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, deepClone(inner)])) as T;
}
