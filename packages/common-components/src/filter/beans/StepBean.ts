/*
 * Keeps a range as its two end items, either of which may be missing. Defaults and server
 * parameters become items through `stepsAt`, and `ends` goes the other way, from items to keys.
 * `isSet` decides whether there is a count, a header text or a parameter at all.
 */
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { CategoryBean } from './CategoryBean';
import type { BeanProps, ServerParams, StepCategory, Steps } from './types';

/** A range of steps; one end is enough. */
export class StepBean extends CategoryBean<StepCategory, Steps> {
  constructor(props: BeanProps<StepCategory, Steps>) {
    super(props, {
      data: { type: 'step', menu: [], startKey: '', endKey: '', key: '' },
      active: { startItem: null, endItem: null },
    });
  }

  private get isSet() {
    return Boolean(this.active.startItem || this.active.endItem);
  }

  private get ends() {
    return { start: this.active.startItem?.key ?? null, end: this.active.endItem?.key ?? null };
  }

  /** Unlike other items, steps compare keys strictly: "3" is not 3. */
  private stepsAt(startKey: unknown, endKey: unknown): Steps {
    // A key that isn't in the menu gives undefined, which `isSet` and `ends` treat like null.
    const stepAt = (wanted: unknown) => entriesOf(this.data.menu).find(({ key }) => key === wanted);
    return { startItem: stepAt(startKey), endItem: stepAt(endKey) };
  }

  get activeCount() {
    return this.isSet ? 1 : 0;
  }

  get activeHeaderDesc() {
    const { startItem, endItem } = this.active;
    return this.isSet ? `${startItem?.label ?? ''}到${endItem?.label ?? ''}` : '';
  }

  get defaultActive() {
    return this.stepsAt(this.data.startKey, this.data.endKey);
  }

  get handledActiveItems() {
    return { type: 'step', key: this.key, active: this.ends };
  }

  get deepestActive(): ServerParams {
    // Both positions are filled even if one end is missing, because the way back reads them by
    // index: only an end of 3 gives `[null, 3]`.
    return this.isSet ? { [this.key]: [this.ends.start, this.ends.end] } : {};
  }

  getActiveFromDeepestActive(params: ServerParams) {
    const ends = params?.[this.key];
    return isEmpty(ends) ? null : this.stepsAt(ends![0], ends![1]);
  }
}
