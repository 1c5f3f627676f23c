import { isEmpty } from '../../common/commonUtils';
import { CategoryBean } from './CategoryBean';
import { defaultsOf, itemsOf, keysOf, labelsOf } from './items';
import type { BeanProps, DefaultCategory, Item, ServerParams } from './types';

/** One or several items of a menu. */
export class BaseBean extends CategoryBean<DefaultCategory, readonly Item[]> {
  constructor({ data, active }: BeanProps<DefaultCategory, readonly Item[]>) {
    const none = { data: { key: '', type: 'default', menu: [] } as const, active: [] };
    super({ data, active: Array.isArray(active) ? active : null }, none);
  }

  get activeCount() {
    return this.active.length;
  }

  get activeHeaderDesc() {
    return labelsOf(this.active, '/');
  }

  get defaultActive() {
    return defaultsOf(this.data.menu);
  }

  get handledActiveItems() {
    return { type: 'default', key: this.key, active: keysOf(this.active) };
  }

  get deepestActive(): ServerParams {
    return this.active.length > 0 ? { [this.key]: keysOf(this.active) } : {};
  }

  getActiveFromDeepestActive(params: ServerParams) {
    return isEmpty(params) ? null : itemsOf(this.data.menu, params[this.key]);
  }
}
