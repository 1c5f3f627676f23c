import { AbsFilterBean } from './AbsFilterBean';
import { defaultsOf, keysOf, labelsOf } from './items';
import type { BeanProps, Item, ServerParams } from './types';

export interface ItemMenu {
  key?: string;
  multi?: boolean | null;
  menu?: readonly Item[];
}

/** Items of one menu. */
export class MultiFilterBean extends AbsFilterBean<ItemMenu, readonly Item[]> {
  constructor(props: BeanProps<ItemMenu, readonly Item[]>) {
    super(props, 'multiFilter');
  }

  getInitializeData({ data, active }: BeanProps<ItemMenu, readonly Item[]>) {
    return { data: data ?? { multi: false, menu: [] }, active: active ?? [] };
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

  override get handledActiveItems() {
    return keysOf(this.active);
  }

  get deepestActive(): ServerParams {
    return this.active.length > 0 ? { [this.data.key ?? '']: keysOf(this.active) } : {};
  }

  override getActiveFromDeepestActive() {
    return null;
  }
}
