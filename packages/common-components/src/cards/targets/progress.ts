import type { DimensionValue } from 'react-native';

/** How far the bar of a target is filled: even the smallest progress can be seen. */
export function filledWidth(process: unknown): DimensionValue {
  const share = Math.min(1, Math.max(0, Number(process) || 0));
  const percent = Math.round(share * 10_000) / 100;
  return percent === 0 ? 12 : `${0.9 * percent + 10}%`;
}
