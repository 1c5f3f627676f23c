import { entriesOf } from '../../common/commonUtils';
import { AllCategoryBean, DateBean } from './AllCategoryBean';
import { BaseFilterBean } from './BaseFilterBean';
import type {
  FilterChoices,
  FilterMap,
  FilterRecord,
  FilterType,
  HeaderEntry,
  HeaderStatus,
} from './filterTypes';
import { mapValues, withKeys } from './items';
import { joinDeepest } from './JoinedBean';
import { LevelOneBean } from './LevelOneBean';
import { LevelTwoBean } from './LevelTwoBean';
import { MultiFilterBean } from './MultiFilterBean';
import { SelectFilterBean, type Toggled } from './SelectFilterBean';
import { SortFilterBean } from './SortFilterBean';
import type { Bean, BeanProps, Category, CategoryType, ClickParams, ServerParams } from './types';

type BeanClass = new (props: BeanProps<never, never>) => Bean;

const beans = new Map<string, BeanClass>(
  Object.entries({
    base_filter: BaseFilterBean,
    sort_filter: SortFilterBean,
    select_filter: SelectFilterBean,
    multi_filter: MultiFilterBean,
    flat_filter: MultiFilterBean,
    level_two: LevelTwoBean,
    level_one: LevelOneBean,
    level_zero: AllCategoryBean,
    date_filter: DateBean,
  }),
);

/** These Beans have no texts for usage tracking, and would log that at each choice. */
const untracked = new Set<FilterType>(['base_filter', 'select_filter', 'multi_filter', 'flat_filter']);

const categoryTypes = ['sort', 'default', 'date', 'step', 'drag'] as const;

type CategoryKeys = Record<CategoryType, string[]>;

export interface FilterBeanProps {
  data?: readonly FilterRecord[] | FilterMap | null;
  active?: FilterChoices | null;
  /** A choice as the server's parameters, filter by filter. */
  deepestActive?: { [filterKey: string]: ServerParams } | null;
  /** A choice as the server's parameters, all in one. */
  serverActive?: ServerParams | null;
  headerStatus?: HeaderStatus | null;
}

/** The lists of categories that a filter holds. */
function categoryListsOf(filter?: FilterRecord): (readonly Category[])[] {
  if (filter?.type === 'level_two') return withKeys(filter.data).map(({ category }) => category ?? []);
  if (filter?.type === 'level_one') return [filter.data ?? []];
  return filter?.type === 'level_zero' && filter.data ? [[filter.data]] : [];
}

const withoutEmpty = <Value>(record: { [key: string]: Value | null }) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null)) as {
    [key: string]: Value;
  };

/** The model of a filter bar: its filters and what is chosen in them. Records that it has handed out never change. */
export class FilterBean {
  readonly data: FilterMap;
  private choices: FilterChoices = {};
  private status: HeaderStatus;
  private cachedBeans: { [filterKey: string]: Bean } | undefined;
  private cachedKeys: CategoryKeys | undefined;

  /**
   * If a choice is given in several formats, `serverActive` wins. Without any, each filter begins with its
   * default.
   */
  constructor({ data, active, deepestActive, serverActive, headerStatus }: FilterBeanProps = {}) {
    this.data = Array.isArray(data)
      ? Object.fromEntries(entriesOf<FilterRecord>(data).map(filter => [filter.key, filter]))
      : ((data ?? {}) as FilterMap);
    if (serverActive) this.choices = this.getActiveFromServerActive(serverActive);
    else if (deepestActive) this.choices = this.getActiveFromDeepestActive(deepestActive);
    else this.choices = active ?? this.defaultActive;
    this.resetCache();
    this.status = headerStatus ?? this.defaultHeaderStatus;
  }

  getActiveDesc(filterKey: string): string {
    return this.handleBean[filterKey]?.activeHeaderDesc ?? '';
  }

  getActiveSelect(filterKey: string): unknown {
    return this.choices[filterKey];
  }

  getHandledActiveSelect(filterKey: string) {
    return {
      key: filterKey,
      filterType: this.data[filterKey]?.type,
      data: this.handleBean[filterKey]?.handledActiveItems,
    };
  }

  initLevelOneCategoryKeys(categories: readonly Category[]): void {
    for (const type of categoryTypes) {
      this.allCategoryKeysMap[type].push(...this.getLevelOneCategoryKeys(categories, type));
    }
  }

  getActiveFromServerActive(params: ServerParams): FilterChoices {
    return withoutEmpty(mapValues(this.handleBean, bean => bean.getActiveFromDeepestActive(params)));
  }

  getActiveFromDeepestActive(params: { [filterKey: string]: ServerParams }): FilterChoices {
    return withoutEmpty(
      mapValues(this.handleBean, (bean, key) => bean.getActiveFromDeepestActive(params[key]!)),
    );
  }

  getTargetCategoryServerActive(type: CategoryType): ServerParams {
    return this.ofCategories(this.serverActive, type);
  }

  getTargetCategoryClickParams(type: CategoryType): ClickParams {
    return this.ofCategories(Object.assign({}, ...Object.values(this.clickParams)), type);
  }

  private ofCategories<Value>(params: { [param: string]: Value }, type: CategoryType) {
    return Object.fromEntries(Object.entries(params).filter(([key]) => this.isTargetCategoryKey(key, type)));
  }

  getCategoryListInTab(filterKey: string, type: CategoryType): Category[] {
    const categories = categoryListsOf(this.data[filterKey]).flat();
    return categories.filter(category => category && this.isTargetCategory(category, type));
  }

  updateActive(filterKey: string, value: unknown): this {
    this.choose(filterKey, value);
    const entry = this.status[filterKey];
    const activeCount = this.handleBean[filterKey]?.activeCount ?? 0;
    if (entry) this.status = { ...this.status, [filterKey]: { ...entry, activeCount } };
    return this;
  }

  /** The header keeps showing the old choice until it is given a new status. */
  resetTargetTabActiveToDefault(filterKey: string): this {
    return this.choose(filterKey, this.handleBean[filterKey]?.defaultActive);
  }

  private choose(filterKey: string, value: unknown): this {
    this.choices = { ...this.choices, [filterKey]: value };
    this.resetCache();
    return this;
  }

  updateHeaderStatus(status: HeaderStatus): this {
    this.status = { ...status };
    return this;
  }

  clone(): FilterBean {
    return new FilterBean({ data: this.data, active: this.choices, headerStatus: this.status });
  }

  isTargetCategory(category: Category, type: CategoryType): boolean {
    return (category.type || 'default') === type;
  }

  isTargetCategoryKey(key: string, type: CategoryType): boolean {
    return this.allCategoryKeysMap[type].includes(key);
  }

  getLevelOneCategoryKeys(categories: readonly Category[] | undefined, type: CategoryType): string[] {
    return withKeys(categories)
      .filter(category => this.isTargetCategory(category, type))
      .map(({ key }) => key);
  }

  initAllCategoryKeys(): void {
    this.cachedKeys = { sort: [], default: [], date: [], step: [], drag: [] };
    for (const categories of Object.values(this.data).flatMap(categoryListsOf)) {
      this.initLevelOneCategoryKeys(categories);
    }
  }

  resetCache(): void {
    this.cachedBeans = undefined;
    this.cachedKeys = undefined;
  }

  get isEmpty(): boolean {
    return Object.keys(this.data).length === 0;
  }

  get active(): FilterChoices {
    return { ...this.choices };
  }

  get headerStatus(): HeaderStatus {
    return this.status;
  }

  get handledActive() {
    return Object.keys(this.handleBean).map(key => this.getHandledActiveSelect(key));
  }

  get defaultHeaderStatus(): HeaderStatus {
    return mapValues(this.data, ({ label, type }, key) => ({
      title: label ?? '',
      name: this.getActiveDesc(key),
      status: this.statusOf(key),
      type,
      activeCount: this.handleBean[key]?.activeCount ?? 0,
    }));
  }

  private statusOf(filterKey: string): HeaderEntry['status'] {
    if (this.data[filterKey]?.type !== 'select_filter') return 'close';
    const { itemIndex = -1 } = (this.choices[filterKey] ?? {}) as Partial<Toggled>;
    if (itemIndex < 0) return 'close';
    return itemIndex === 0 ? 'sortDown' : 'sortUp';
  }

  get defaultActive(): FilterChoices {
    return mapValues(this.handleBean, bean => bean.defaultActive);
  }

  get deepestActive(): { [filterKey: string]: ServerParams } {
    return withoutEmpty(mapValues(this.handleBean, bean => bean.deepestActive));
  }

  get serverActive(): ServerParams {
    return joinDeepest(this.handleBean);
  }

  get clickParams(): { [filterKey: string]: ClickParams } {
    const tracked = Object.entries(this.handleBean).filter(([key]) => !untracked.has(this.data[key]!.type));
    return withoutEmpty(mapValues(Object.fromEntries(tracked), bean => bean.clickParams));
  }

  get allCategoryKeysMap(): CategoryKeys {
    if (!this.cachedKeys) this.initAllCategoryKeys();
    return this.cachedKeys!;
  }

  /** A filter of a type that this version doesn't know has no Bean. */
  get handleBean(): { [filterKey: string]: Bean } {
    if (!this.cachedBeans) {
      const known = Object.entries(this.data).flatMap(([key, { type, data }]) => {
        const TypeBean = beans.get(type);
        return TypeBean
          ? [[key, new TypeBean({ data: data as never, active: this.choices[key] as never })] as const]
          : [];
      });
      this.cachedBeans = Object.fromEntries(known);
    }
    return this.cachedBeans;
  }
}
