import type { FilterBean } from './FilterBean';

const choiceOf = (bean: FilterBean) => ({
  selectFilter: bean.active,
  handledSelect: bean.handledActive,
  deepestActive: bean.deepestActive,
  clickParams: bean.clickParams,
  serverActive: bean.serverActive,
});

/** The choice of a whole bar in every form, after a change in one filter. */
export const selectionAfter = (bean: FilterBean, activeFilterKey: string, selectFilterItem: unknown) => ({
  ...choiceOf(bean),
  selectFilterItem,
  handledSelectItem: bean.getHandledActiveSelect(activeFilterKey),
  activeFilterKey,
});

export type FilterSelection = ReturnType<typeof selectionAfter>;

/** The same before any change. */
export const selectionAtFirst = (bean: FilterBean) => ({
  ...choiceOf(bean),
  selectFilterItem: {},
  handledSelectItem: {},
  activeFilterKey: '',
});
