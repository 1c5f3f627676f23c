import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '../theme/resolve';
import type { DisplayType } from './beans/filterTypes';
import type { Item, SubCategory } from './beans/types';

/** How a host has the views of one filter look. */
export interface FilterConfig {
  checkBox?: { columns?: number };
  sort?: { style?: StyleProp<Themed<ViewStyle>>; styles?: { [part: string]: object | undefined } };
}

export interface FilterContextValue {
  /** Gives the items of a sub-category that are only asked for when it is shown. */
  getQueryItems?: (query: { item: SubCategory; type: 'sort' }) => Promise<readonly Item[] | null | undefined>;
  /** In place of a list without items. */
  renderEmpty?: (list: { type: 'sort' }) => ReactNode;
  config?: FilterConfig;
  displayType?: DisplayType;
  /** What a filter remembers from one opening to the next. */
  localConfig?: {
    activeLLevelTwoTabIndex?: number;
    changeLevelTwoActiveTabIndex: (index: number) => void;
  };
}

/** What the filter bar tells the views of the open filter. */
export const filterContext = createContext<FilterContextValue>({});
export const { Provider: FilterProvider, Consumer: FilterConsumer } = filterContext;
export const useFilerContext = () => useContext(filterContext);
