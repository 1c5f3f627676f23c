// What a filter offers, and what of it has been chosen.

export type Key = string | number;
export type Figure = number | string | null;

export interface Item {
  key: Key;
  label?: string;
  /** Chosen when the filter is first shown. */
  isDefault?: boolean;
  /** Choosing it clears the others. */
  unique?: boolean;
}

interface CategoryBase {
  /** Without a key, the category's index is used. */
  key?: string;
  label?: string;
  /** With `null` from a server, the user must take back a choice before making another one. */
  multi?: boolean | null;
  required?: boolean;
  /** Only one of the categories with the same `mutexKey` in a list can have a choice. */
  mutexKey?: string;
}

export interface DefaultCategory extends CategoryBase {
  type?: 'default' | '';
  menu?: readonly Item[];
}

export interface StepCategory extends CategoryBase {
  type: 'step';
  menu?: readonly Item[];
  startKey?: Key;
  endKey?: Key;
}

export interface DragCategory extends CategoryBase {
  type: 'drag';
  min?: Figure;
  max?: Figure;
  unit?: string;
  /** Whether the range may be left open below `min` and above `max`. */
  releaseMin?: boolean;
  releaseMax?: boolean;
  minLabel?: string;
  maxLabel?: string;
  start?: Figure;
  end?: Figure;
  stepLength?: Figure;
  toFixed?: Figure;
  startMax?: Figure;
  endMin?: Figure;
}

export interface SubCategory {
  key?: string;
  label?: string;
  menu?: readonly Item[];
  /** The items are requested when the sub-category is first shown. */
  needQuery?: boolean;
  unique?: boolean;
}

export interface SortCategory extends CategoryBase {
  type: 'sort';
  menu?: readonly SubCategory[];
}

export interface DateCategory extends CategoryBase {
  type: 'date';
  dates?: string[];
}

export type Category = DefaultCategory | StepCategory | DragCategory | SortCategory | DateCategory;
export type CategoryType = 'sort' | 'default' | 'date' | 'step' | 'drag';

export interface Group {
  key?: string;
  label?: string;
  canFold?: boolean;
  isFold?: boolean;
  category?: readonly Category[];
}

export type Steps = { startItem?: Item | null; endItem?: Item | null };
export interface DragRange {
  start?: Figure;
  end?: Figure;
  /** Whether the range is open at that end. */
  releaseMin?: boolean;
  releaseMax?: boolean;
  unit?: string;
}
export type ItemsByKey = { [key: string]: readonly Item[] | undefined };
export type SortChoice = { active?: ItemsByKey };
/** What is chosen in each category of a list. */
export type CategoryChoices = { [categoryKey: string]: unknown };
export type GroupChoice = { isFold?: boolean; active?: CategoryChoices };
export type GroupChoices = { [groupKey: string]: GroupChoice | undefined };

/** The parameters of a server request. */
export type ServerParams = { [param: string]: readonly unknown[] };
/** A choice in words, for usage tracking. */
export type ClickParams = { [param: string]: string };

export interface BeanProps<Data = unknown, Active = unknown> {
  data?: Data | null;
  active?: Active | null;
}

/** The data and the choice of a filter or a category, in every format that callers need. */
export interface Bean<Data = unknown, Active = unknown> {
  readonly data: Data;
  readonly active: Active;
  readonly activeCount: number;
  readonly activeHeaderDesc: string;
  readonly defaultActive: unknown;
  /** The choice as parameters for the server, such as `{ cityId: [1, 2] }`. */
  readonly deepestActive: ServerParams | null;
  readonly clickParams: ClickParams | null;
  /** The choice as keys only. For a category: `{ type: 'default', key: 'cityId', active: [1, 2] }`. */
  readonly handledActiveItems: unknown;
  /** The choice that these server parameters describe, if there is one. */
  getActiveFromDeepestActive(params: ServerParams): unknown;
}

export type Keyed<Data> = Data & { key: string };
