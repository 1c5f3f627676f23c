import { entriesOf } from '../../common/commonUtils';
import { AbsFilterBean } from './AbsFilterBean';
import { countOf, defaultsOf, describe, keysOf } from './items';
import type { BeanProps, Item, ItemsByKey } from './types';

export interface ItemGroup {
  key: string;
  label?: string;
  multi?: boolean | null;
  menu?: readonly Item[];
}

/**
 * Groups of items to choose from. The choice is not part of the server's parameters: the host reads it
 * itself.
 */
export class BaseFilterBean extends AbsFilterBean<readonly ItemGroup[], ItemsByKey> {
  constructor(props: BeanProps<readonly ItemGroup[], ItemsByKey>) {
    super(props, 'baseFilter');
  }

  getInitializeData({ data, active }: BeanProps<readonly ItemGroup[], ItemsByKey>) {
    return { data: entriesOf(data), active: active ?? {} };
  }

  get activeCount() {
    return countOf(this.active);
  }

  get activeHeaderDesc() {
    return describe(this.active);
  }

  get defaultActive(): ItemsByKey {
    const filled = this.data.filter(({ menu }) => menu?.length);
    return Object.fromEntries(filled.map(({ key, menu }) => [key, defaultsOf(menu)]));
  }

  override get handledActiveItems() {
    return Object.entries(this.active).map(([key, items]) => ({ key, selected: keysOf(items) }));
  }

  readonly deepestActive = null;
}
