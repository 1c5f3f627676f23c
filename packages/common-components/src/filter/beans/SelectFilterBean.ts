import { entriesOf } from '../../common/commonUtils';
import { AbsFilterBean } from './AbsFilterBean';
import type { ItemMenu } from './MultiFilterBean';
import type { BeanProps, Item, ServerParams } from './types';

/** The place of the chosen item among the first two of the menu, from 0; -1 for none. */
export interface Toggled {
  itemIndex: number;
  item: Item | null;
}

/** Two sort orders. Each press switches to the other one. */
export class SelectFilterBean extends AbsFilterBean<ItemMenu, Toggled> {
  constructor(props: BeanProps<ItemMenu, Toggled>) {
    super(props, 'selectFilter');
  }

  getInitializeData({ data, active }: BeanProps<ItemMenu, Toggled>) {
    return { data: data ?? { key: '', menu: [] }, active: active ?? { itemIndex: -1, item: null } };
  }

  readonly activeCount = 0;

  get activeHeaderDesc() {
    return this.active.item?.label ?? '';
  }

  get defaultActive(): Toggled {
    const menu = entriesOf(this.data.menu);
    const itemIndex = menu.findLastIndex(({ isDefault }) => isDefault);
    return { itemIndex, item: menu[itemIndex] ?? null };
  }

  override get handledActiveItems() {
    return this.active.item?.key ?? null;
  }

  get deepestActive(): ServerParams {
    const { item } = this.active;
    return item ? { [this.data.key ?? '']: [item.key] } : {};
  }
}
