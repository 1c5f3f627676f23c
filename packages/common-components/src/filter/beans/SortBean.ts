/*
 * Holds the choice within a category whose menu consists of sub-categories, as a record from
 * sub-category key to chosen items. The data get their missing keys first, and the given choice is
 * then filtered against them. The getters derive the count, header text, tracking texts and server
 * parameters from the stored record. The defaults and the way back from server parameters both run
 * through `gather`, which asks the sub-categories for matching items.
 */
import { changeable, entriesOf, isEmpty, transArrayToStringArray } from '../../common/commonUtils';
import { AbsFilterBean } from './AbsFilterBean';
import { countOf, defaultsOf, describe, itemsOf, keysOf, labelsOf, mapValues, withKeys } from './items';
import type {
  BeanProps,
  Item,
  ItemsByKey,
  Keyed,
  ServerParams,
  SortCategory,
  SortChoice,
  SubCategory,
} from './types';

type SortData = Omit<SortCategory, 'menu'> & { menu?: readonly Keyed<SubCategory>[] };

/** Items of several sub-categories, each of which is a parameter of its own. */
export class SortBean extends AbsFilterBean<SortData, Required<SortChoice>> {
  constructor(props: BeanProps<SortCategory, SortChoice>) {
    super(props as BeanProps<SortData, Required<SortChoice>>, 'SortCategory');
  }

  getInitializeData(props: BeanProps<SortCategory, SortChoice>) {
    // The data must come first: the choice is looked up by sub-category key, and a missing key is
    // filled in only here.
    const data = this.initData(props.data);
    return { data, active: this.getPureActive(data, props.active) };
  }

  /** Adds missing keys to the record itself, unless it is frozen. */
  initData(record?: SortCategory | null): SortData {
    if (!record) return { label: '', key: '', type: 'sort', menu: [] };
    // Without a menu the second argument is a falsy value, which `Object.assign` skips, so no
    // `menu` is written.
    return Object.assign(changeable(record), record.menu && { menu: withKeys(record.menu) });
  }

  /** Drops items that aren't in the menu. Items that are loaded later can't be checked here. */
  getPureActive(data: SortData, choice?: SortChoice | null): Required<SortChoice> {
    const known = Object.entries(choice?.active ?? {}).flatMap(([key, items]) => {
      // `Object.entries` gives its keys as texts, so a sub-category with the numeric key 7 is
      // found only through `String`.
      const sub = data.menu?.find(one => String(one.key) === key);
      if (!sub) return [];
      // Item keys are compared as texts too, so a chosen "2" passes for a menu item with the key
      // 2.
      const keys = new Set(transArrayToStringArray(keysOf(sub.menu)));
      return [
        [key, sub.needQuery ? items : entriesOf(items).filter(item => keys.has(String(item.key)))] as const,
      ];
    });
    return { active: Object.fromEntries(known) };
  }

  /** The sub-categories in which `pick` finds items. */
  private gather(pick: (sub: Keyed<SubCategory>) => Item[]): ItemsByKey {
    // Sub-categories without a match are left out altogether, so the result has no empty lists.
    const found = (this.data.menu ?? []).map(sub => [sub.key, pick(sub)] as const);
    return Object.fromEntries(found.filter(([, items]) => items.length > 0));
  }

  get activeCount() {
    return countOf(this.active.active);
  }

  get activeHeaderDesc() {
    return describe(this.active.active);
  }

  get defaultActive() {
    return { active: this.gather(({ menu }) => defaultsOf(menu)) };
  }

  get deepestActive(): ServerParams {
    // `getPureActive` keeps a sub-category even if all its items were dropped, so the choice can
    // hold lists without items.
    const chosen = Object.entries(this.active.active).filter(([, items]) => !isEmpty(items));
    return mapValues(Object.fromEntries(chosen), keysOf);
  }

  override get clickParams() {
    return mapValues(this.active.active, items => labelsOf(items, ','));
  }

  override get handledActiveItems() {
    const active = Object.entries(this.active.active).map(([key, items]) => ({ key, active: keysOf(items) }));
    return { type: 'sort', key: this.data.key, active };
  }

  override getActiveFromDeepestActive(params: ServerParams) {
    // Goes through the menu and not through the parameters, so a parameter that names no
    // sub-category is ignored.
    return isEmpty(params) ? null : { active: this.gather(({ key, menu }) => itemsOf(menu, params[key])) };
  }
}
