import { cutTargetEnd, isEmpty } from '../../common/commonUtils';
import { CategoryBean } from './CategoryBean';
import { figureOf } from './items';
import type { BeanProps, DragCategory, DragRange, ServerParams } from './types';

/** A range of numbers that may be open at its ends: for a server "0-" is "0 or less", "100+" is "100 or more". */
export class DragBean extends CategoryBean<DragCategory, DragRange> {
  constructor(props: BeanProps<DragCategory, DragRange>) {
    super(props, {
      data: { type: 'drag', label: '', key: '', max: 100 },
      active: { start: null, end: null, releaseMax: false, releaseMin: false },
    });
  }

  /** A missing end is at its bound. */
  private get ends() {
    const [min, max] = [figureOf(this.data.min) ?? 0, figureOf(this.data.max) ?? 100];
    return { min, max, start: figureOf(this.active.start) ?? min, end: figureOf(this.active.end) ?? max };
  }

  private get isUnset() {
    return isEmpty(this.active.start) && isEmpty(this.active.end);
  }

  private get restricts() {
    // Both ends at 0 is how a host clears the range.
    if (!figureOf(this.active.start) && !figureOf(this.active.end)) return false;
    const { min, max, start, end } = this.ends;
    const isLowerMoved = this.data.releaseMin ? !this.active.releaseMin : start !== min;
    const isUpperMoved = this.data.releaseMax ? !this.active.releaseMax : end !== max;
    return isLowerMoved || isUpperMoved;
  }

  get activeCount() {
    return this.restricts ? 1 : 0;
  }

  get activeHeaderDesc() {
    if (!this.restricts) return '';
    const { min, max, start, end } = this.ends;
    const { minLabel, maxLabel } = this.data;
    const unit = this.data.unit ?? '';
    const lower = this.active.releaseMin ? minLabel || `<${min}` : `${start}${unit}`;
    const upper = this.active.releaseMax ? maxLabel || `>${max}` : `${end}${unit}`;
    return `${lower}到${upper}`;
  }

  get defaultActive() {
    const { unit, releaseMin, releaseMax } = this.data;
    const [start, end] = [figureOf(this.data.start), figureOf(this.data.end)];
    const { min, max } = this.ends;
    return {
      start,
      end,
      releaseMax: Boolean(releaseMax) && (end === undefined || end >= max),
      releaseMin: Boolean(releaseMin) && (start === undefined || start <= min),
      unit,
    };
  }

  get handledActiveItems() {
    return { type: 'drag', key: this.key, active: this.active };
  }

  /** Sent even if both ends are at their bounds. */
  get deepestActive(): ServerParams | null {
    if (this.isUnset) return null;
    const { start, end } = this.ends;
    const { releaseMin, releaseMax } = this.active;
    return { [this.key]: [`${start}${releaseMin ? '-' : ''}`, `${end}${releaseMax ? '+' : ''}`] };
  }

  getActiveFromDeepestActive(params: ServerParams) {
    const ends = params?.[this.key];
    if (isEmpty(ends)) return null;
    const [lower, upper] = [String(ends![0] ?? ''), String(ends![1] ?? '')];
    return {
      start: Number(cutTargetEnd(lower, '-')),
      end: Number(cutTargetEnd(upper, '+')),
      releaseMin: lower.endsWith('-'),
      releaseMax: upper.endsWith('+'),
      unit: this.data.unit,
    };
  }
}
