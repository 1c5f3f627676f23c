import type { ItemGroup } from './BaseFilterBean';
import type { ItemMenu } from './MultiFilterBean';
import type { Category, Group } from './types';

interface FilterBase {
  key: string;
  label?: string;
  /** How a filter of groups shows them. */
  displayType?: DisplayType;
}

export interface DateFilterData {
  /** The parameter's name. */
  key: string;
  /** The days to begin with. */
  dates?: string[];
  minDate?: string;
  maxDate?: string;
  /** A single day, or a range of at most `maxRange` days. */
  dateType?: 'day' | 'range';
  maxRange?: number;
}

export type DisplayType = 'tab' | 'navigate' | 'flat';

export type FilterRecord = FilterBase &
  (
    | { type: 'base_filter' | 'sort_filter'; data?: readonly ItemGroup[] }
    | { type: 'select_filter' | 'multi_filter' | 'flat_filter'; data?: ItemMenu }
    | { type: 'level_two'; data?: readonly Group[] }
    | { type: 'level_one'; data?: readonly Category[] }
    | { type: 'level_zero'; data?: Category }
    | { type: 'date_filter'; data?: DateFilterData }
  );

export type FilterType = FilterRecord['type'];

export type FilterMap = { [filterKey: string]: FilterRecord };

/** What is chosen in each filter. */
export type FilterChoices = { [filterKey: string]: unknown };

export interface HeaderEntry {
  title: string;
  /** The choice in words. */
  name: string;
  status: 'close' | 'open' | 'sortDown' | 'sortUp';
  type: FilterType;
  activeCount: number;
}

export type HeaderStatus = { [filterKey: string]: HeaderEntry };
