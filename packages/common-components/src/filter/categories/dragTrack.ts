import { decimalsOf } from '../../common/commonUtils';
import { figureOf } from '../beans/items';
import type { DragCategory, DragRange } from '../beans/types';

/** The track of a slider. An open end lies one step beyond its bound. */
export function trackOf(data: DragCategory) {
  const [min, max] = [figureOf(data.min) ?? 0, figureOf(data.max) ?? 100];
  const [toFixed, stepLength] = [figureOf(data.toFixed) ?? 0, figureOf(data.stepLength) || 1];
  const { releaseMin, releaseMax } = data;
  const low = releaseMin ? min - stepLength : min;
  const high = releaseMax ? max + stepLength : max;

  /** The value for a thumb's position, rounded to a whole step. */
  function snap(value: number): number {
    if (value < min) return low;
    if (value > max) return high;
    // The last whole step may end before `max`.
    if (value === max) return max;
    const steps = Number(((value - min) / stepLength).toFixed(toFixed));
    const decimals = Math.max(decimalsOf(min), decimalsOf(stepLength) + toFixed);
    return Math.min(max, Number((steps * stepLength + min).toFixed(decimals)));
  }

  // The slider needs at least as many decimals as the values of its thumbs.
  const precision = Math.max(toFixed, ...[min, max, stepLength].map(decimalsOf));
  return { min, max, low, high, precision, snap };
}

/** The text at a thumb. */
export function labelAt(value: number, data: DragCategory): string {
  const { min, max, snap } = trackOf(data);
  const { minLabel, maxLabel } = data;
  const unit = data.unit ?? '';
  const snapped = snap(value);
  if (snapped < min) return minLabel || `<${min}${unit}`;
  if (snapped > max) return maxLabel || `>${max}${unit}`;
  return `${snapped}${unit}`;
}

/** The positions of the thumbs for a choice. */
export function thumbsOf(data: DragCategory, range?: DragRange | null) {
  const { low, high } = trackOf(data);
  return {
    start: range?.releaseMin ? low : (figureOf(range?.start) ?? low),
    end: range?.releaseMax ? high : (figureOf(range?.end) ?? high),
  };
}

/** The choice that the thumbs were left at. */
export function rangeOf(data: DragCategory, thumbs: { start: number; end: number }): DragRange {
  const { min, max, snap } = trackOf(data);
  const [start, end] = [snap(thumbs.start), snap(thumbs.end)];
  const bounded = (value: number) => Math.max(min, Math.min(max, value));
  return {
    start: bounded(start),
    end: bounded(end),
    releaseMax: end > max,
    releaseMin: start < min,
    unit: data.unit,
  };
}
