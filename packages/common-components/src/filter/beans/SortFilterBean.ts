/*
 * Keeps one chosen item together with the group it comes from. The server parameters, tracking
 * texts and handled keys need both and are null otherwise, while the count and the header text
 * depend on the item alone.
 */
import { entriesOf } from '../../common/commonUtils';
import { AbsFilterBean } from './AbsFilterBean';
import type { ItemGroup } from './BaseFilterBean';
import type { BeanProps, ClickParams, Item, ServerParams } from './types';

export interface SortedBy {
  category: ItemGroup | null;
  item: Item | null;
}

/** One item of all categories, by which a list is sorted. */
export class SortFilterBean extends AbsFilterBean<readonly ItemGroup[], SortedBy> {
  constructor(props: BeanProps<readonly ItemGroup[], SortedBy>) {
    super(props, 'sortFilter');
  }

  getInitializeData({ data, active }: BeanProps<readonly ItemGroup[], SortedBy>) {
    // A missing choice becomes a record of two nulls, so the getters can destructure it without a
    // check.
    return { data: entriesOf(data), active: active ?? { category: null, item: null } };
  }

  get activeCount() {
    return this.active.item ? 1 : 0;
  }

  get activeHeaderDesc() {
    const { category, item } = this.active;
    // A category "价格" with the item "升序" gives "按价格升序排序".
    return item ? `按${category?.label ?? ''}${item.label ?? ''}排序` : '';
  }

  get defaultActive(): SortedBy {
    const isDefault = (item: Item) => Boolean(item.isDefault);
    // If several groups have a default item, the last such group wins, but within it the first
    // default item. Without one, both fields are null.
    const category = this.data.findLast(({ menu }) => entriesOf(menu).some(isDefault)) ?? null;
    return { category, item: entriesOf(category?.menu).find(isDefault) ?? null };
  }

  override get handledActiveItems() {
    const { category, item } = this.active;
    return category && item ? { category: category.key, selected: item.key } : null;
  }

  get deepestActive(): ServerParams | null {
    const { category, item } = this.active;
    // The group's key names the parameter: group `price` with item 2 gives `{ price: [2] }`.
    return category && item ? { [category.key]: [item.key] } : null;
  }

  override get clickParams(): ClickParams | null {
    const { category, item } = this.active;
    return category && item ? { [category.key]: this.activeHeaderDesc } : null;
  }
}
