import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '../theme/resolve';
import type { DisplayType } from './beans/filterTypes';
import type { Item, SubCategory } from './beans/types';

/** How the views of one filter look. */
export interface FilterConfig {
  checkBox?: { columns?: number };
  sort?: { style?: StyleProp<Themed<ViewStyle>>; styles?: { [part: string]: object | undefined } };
}

export interface FilterContextValue {
  /** Loads the items of a sub-category when it is shown. */
  getQueryItems?: (query: { item: SubCategory; type: 'sort' }) => Promise<readonly Item[] | null | undefined>;
  /** Drawn instead of an empty list. */
  renderEmpty?: (list: { type: 'sort' }) => ReactNode;
  config?: FilterConfig;
  displayType?: DisplayType;
  /** What a filter remembers from one opening to the next. */
  localConfig?: {
    activeLLevelTwoTabIndex?: number;
    changeLevelTwoActiveTabIndex: (index: number) => void;
  };
}

/** The settings that the filter bar passes to the views of the open filter. */
export const filterContext = createContext<FilterContextValue>({});
export const { Provider: FilterProvider, Consumer: FilterConsumer } = filterContext;
export const useFilerContext = () => useContext(filterContext);
