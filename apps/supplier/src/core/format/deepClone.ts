/** A deep copy. Instances of classes become plain records. */
export function deepClone<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(deepClone) as T;
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, deepClone(inner)])) as T;
}
