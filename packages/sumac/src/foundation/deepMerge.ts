import { isValidElement } from 'react';

/** Whether a value is plain data. Elements, animated values, dates and the like must not be merged. */
const isRecord = (value: unknown): value is Record<string, unknown> => {
  if (typeof value !== 'object' || value === null || isValidElement(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T;
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, copy(part)])) as T;
}

/** Records merge key by key, lists are joined, anything else is replaced. The result shares no data with either. */
export function deepMerge<T>(base: T, overrides: unknown): T {
  if (Array.isArray(base) && Array.isArray(overrides)) return copy([...base, ...overrides]) as T;
  if (!isRecord(base) || !isRecord(overrides)) return copy(overrides) as T;
  const merged: Record<string, unknown> = copy(base);
  for (const [key, value] of Object.entries(overrides)) {
    merged[key] = Object.hasOwn(base, key) ? deepMerge(base[key], value) : copy(value);
  }
  return merged as T;
}
