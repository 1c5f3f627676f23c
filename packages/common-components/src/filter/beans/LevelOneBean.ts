import { deepMerge } from '@zvrn/sumac/deepMerge';
import { AllCategoryBean } from './AllCategoryBean';
import { mapValues, withKeys } from './items';
import { JoinedBean } from './JoinedBean';
import type { Bean, BeanProps, Category, CategoryChoices, Keyed, ServerParams } from './types';

/** A list of categories. */
export class LevelOneBean extends JoinedBean<AllCategoryBean> implements Bean {
  readonly data: Keyed<Category>[];
  readonly active: CategoryChoices;

  constructor({ data, active }: BeanProps<readonly Category[], CategoryChoices>) {
    super();
    this.data = this.initData(data);
    const keys = new Set(this.data.map(({ key }) => String(key)));
    const known = Object.entries(active ?? {}).filter(([key]) => keys.has(key));
    this.active = deepMerge({}, Object.fromEntries(known));
  }

  initData(data?: readonly Category[] | null): Keyed<Category>[] {
    return withKeys(data);
  }

  getDeepActive(key: string): unknown {
    return this.active[key] ?? null;
  }

  get handleBean() {
    const beans = this.data.map(data => new AllCategoryBean({ data, active: this.getDeepActive(data.key) }));
    // A category of an unknown type has no Bean.
    return Object.fromEntries(beans.filter(bean => bean.handleBean).map(bean => [bean.data!.key!, bean]));
  }

  get defaultActive(): CategoryChoices {
    return mapValues(this.handleBean, bean => bean.defaultActive);
  }

  get handledActiveItems() {
    return Object.values(this.handleBean).map(bean => bean.handledActiveItems);
  }

  getActiveFromDeepestActive(params: ServerParams): CategoryChoices {
    const rebuilt = mapValues(this.handleBean, bean => bean.getActiveFromDeepestActive(params));
    return Object.fromEntries(Object.entries(rebuilt).filter(([, active]) => active !== null));
  }
}
