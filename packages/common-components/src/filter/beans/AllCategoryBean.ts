/*
 * Picks the bean class that fits a category's `type` and passes every question on to it, so
 * callers can treat all categories alike. Without a fitting class each member gives a neutral
 * answer instead: 0, an empty text or null.
 */
import { BaseBean } from './BaseBean';
import { DateBean } from './DateBean';
import { DragBean } from './DragBean';
import { SortBean } from './SortBean';
import { StepBean } from './StepBean';
import type { Bean, BeanProps, Category, ServerParams } from './types';

export { BaseBean, DateBean, DragBean, SortBean, StepBean };

/**
 * With `never` as the parameters, classes with different data and choice types all fit into one
 * map.
 */
type BeanClass = new (props: BeanProps<never, never>) => Bean;

/**
 * A `Map` finds only the listed names; in a plain object a type such as 'constructor' would hit an
 * inherited member.
 */
const beans = new Map<string, BeanClass>(
  Object.entries({ default: BaseBean, step: StepBean, drag: DragBean, sort: SortBean, date: DateBean }),
);

/** A category of any type. An unknown type is ignored. */
export class AllCategoryBean implements Bean<Category | null | undefined, unknown> {
  readonly data: Category | null | undefined;
  readonly active: unknown;

  constructor({ data, active }: BeanProps<Category>) {
    this.data = data;
    this.active = active;
  }

  /**
   * Builds a new bean at each read, so nothing may be stored on it.
   */
  get handleBean(): Bean | null {
    // An absent category, or one with no `type` or an empty one, is handled by `BaseBean`; only a
    // name outside the map gives null.
    const TypeBean = beans.get(this.data?.type || 'default');
    return TypeBean ? new TypeBean({ data: this.data as never, active: this.active as never }) : null;
  }

  get activeCount() {
    return this.handleBean?.activeCount ?? 0;
  }

  get activeHeaderDesc() {
    return this.handleBean?.activeHeaderDesc ?? '';
  }

  get defaultActive() {
    return this.handleBean?.defaultActive ?? null;
  }

  get deepestActive() {
    return this.handleBean?.deepestActive ?? null;
  }

  get clickParams() {
    return this.handleBean?.clickParams ?? null;
  }

  get handledActiveItems() {
    return this.handleBean?.handledActiveItems ?? null;
  }

  getActiveFromDeepestActive(params: ServerParams) {
    return this.handleBean?.getActiveFromDeepestActive(params) ?? null;
  }
}
