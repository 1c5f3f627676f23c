import type { Range, Thumbs } from './scale';

/** The range of values over which the steps are spread. */
export const MIN = 0;
export const MAX = 1000;

const lastOf = (count: number) => Math.max(0, count - 1);
const stepOf = (count: number) => MAX / Math.max(1, count - 1);

/** The step nearest to a value. */
export const positionOf = (value: number, count: number): number =>
  Math.max(0, Math.min(Math.round(value / stepOf(count)), lastOf(count)));

/** The initial values. Without an end, or with 0, the range ends at the last step. */
export const rangeOf = (count: number, startPosition = 0, endPosition = 0): Range => ({
  start: startPosition * stepOf(count),
  end: (endPosition || lastOf(count)) * stepOf(count),
});

/** The range after a release: on the nearest step that the other thumb leaves free, or unchanged. */
export function snapped(range: Range, thumb: keyof Thumbs, released: number, count: number): Range {
  const [own, other, beside] =
    thumb === 'left' ? (['start', 'end', -1] as const) : (['end', 'start', 1] as const);
  const nearest = positionOf(released, count);
  const next = nearest === positionOf(range[other], count) ? nearest + beside : nearest;
  return next < 0 || next > lastOf(count) ? { ...range } : { ...range, [own]: next * stepOf(count) };
}
