/*
 * Puts together the filter bar, the modal that holds the open filter's panel, and the context that
 * panels read. `useFilterBar` supplies the state: which key is open and a bean with the data,
 * choices and header statuses. Presses in the header go to its `press`, and a panel's confirmed
 * choice or reset goes back through `choose` and `reset` under the open key. `usePanelPlace`
 * supplies the position, and the header is drawn twice from the same props, on the page and inside
 * the modal.
 */
import { type ComponentType, useMemo, useRef } from 'react';
import { GuideWrapper } from '../guide/GuideWrapper';
import { GUIDE_COMPONENTS_TYPES } from '../guide/guideNode';
import { View } from '../primitivesIndex';
import { FilterBean, type FilterBeanProps } from './beans/FilterBean';
import { type FilterLooks, FilterStyleBean } from './beans/FilterStyleBean';
import type { FilterRecord, FilterType } from './beans/filterTypes';
import { selectionAtFirst } from './beans/selection';
import { type FilterConfig, type FilterContextValue, FilterProvider } from './filterContext';
import { BaseFilter } from './panels/BaseFilter';
import { FilterHeader, type FilterHeaderProps } from './panels/FilterHeader';
import { FlatFilter } from './panels/FlatFilter';
import { LevelOne } from './panels/LevelOne';
import { LevelTwo } from './panels/LevelTwo';
import { LevelZero } from './panels/LevelZero';
import { MultiFilter } from './panels/MultiFilter';
import { PanelModal } from './panels/PanelModal';
import type { PanelProps } from './panels/panel';
import { SortFilter } from './panels/SortFilter';
import { type FilterBarProps, useFilterBar } from './useFilterBar';
import { useHeaderScroll } from './useHeaderScroll';
import { usePanelPlace } from './usePanelPlace';

interface Props
  extends FilterBarProps,
    FilterLooks,
    Pick<FilterContextValue, 'getQueryItems' | 'renderEmpty'>,
    Pick<FilterHeaderProps, 'renderHeaderItemsStyle'> {
  /** How the views of each filter look. */
  config?: { [filterKey: string]: FilterConfig | undefined };
}

/** A toggle has no panel, and the calendar opens a sheet instead. */
const panels: { [Type in FilterType]?: ComponentType<PanelProps<never, never>> } = {
  base_filter: BaseFilter,
  sort_filter: SortFilter,
  flat_filter: FlatFilter,
  multi_filter: MultiFilter,
  level_zero: LevelZero,
  level_one: LevelOne,
  level_two: LevelTwo,
};

/** A bar of filters, most of which open a panel of choices. `onSelect` gets the choices in the whole bar. */
export function Filter(props: Props) {
  const { headerType, config, onChange, getQueryItems, renderEmpty, renderHeaderItemsStyle } = props;
  const place = usePanelPlace(props.modalMode);
  const { bean, openKey, press, close, choose, reset } = useFilterBar(props, place.prepare);
  // Undefined when no filter is open, and also when the open key no longer has a record in `data`.
  const open: FilterRecord | undefined = bean.data[openKey];
  // Toggles and the calendar have to be left out here, or the modal would open with nothing in it.
  // An open calendar still counts as `open`, so its entry in the header is marked.
  const isPanelOpen = Boolean(open) && !['date_filter', 'select_filter'].includes(open!.type);
  const scroll = useHeaderScroll(isPanelOpen);
  // The props object stays the same when only the bar's own state changes, so opening a panel
  // doesn't build the styles anew; a render by the host does.
  const looks = useMemo(() => new FilterStyleBean({ props }), [props]);
  // The last tab of each filter, by filter key. It lives here because a panel is unmounted when
  // another filter opens. It is a ref, so changing a tab doesn't render the whole bar.
  const tabs = useRef<{ [filterKey: string]: number }>({});
  // Has to stay below all the hooks: React needs the same hooks in the same order at every render,
  // also when `data` becomes empty or filled.
  if (bean.isEmpty) return null;

  const { headerStatus } = bean;
  // Shared by both headers so that they can't differ. The open entry's status is replaced in
  // copies, which leaves the bean's own `headerStatus` as it was.
  const header = {
    type: headerType,
    data: open
      ? { ...headerStatus, [openKey]: { ...headerStatus[openKey]!, status: 'open' as const } }
      : headerStatus,
    itemStyle: looks._headerItemStyle,
    renderHeaderItemsStyle,
    onItemPress: press,
  };
  // `config`, `displayType` and the remembered tab belong to the open filter alone, so the context
  // changes its meaning with `openKey`.
  const context: FilterContextValue = {
    getQueryItems,
    renderEmpty,
    config: config?.[openKey],
    displayType: open?.displayType,
    localConfig: {
      activeLLevelTwoTabIndex: tabs.current[openKey],
      changeLevelTwoActiveTabIndex: index => {
        tabs.current[openKey] = index;
      },
    },
  };
  // Undefined for types without a panel. Where it is drawn, `openKey` is its React key: two
  // filters of the same type would otherwise share one instance, and the unconfirmed choices of
  // the first would appear in the second.
  const Panel = open && panels[open.type];

  return (
    <GuideWrapper elementType={GUIDE_COMPONENTS_TYPES.filter} guideNodeBgStyle={guideGround}>
      <FilterProvider value={context}>
        <View style={looks.styles.wrapperStyle}>
          <FilterHeader
            {...header}
            {...scroll.page}
            wrapperRef={place.header}
            style={looks._getFilterHeaderStyle(false, 0)}
          />
          <PanelModal
            {...place.modal}
            visible={isPanelOpen}
            maskStyle={looks.styles.modalBg}
            header={
              <FilterHeader
                {...header}
                {...scroll.copy}
                style={looks._getFilterHeaderStyle(true, place.left)}
              />
            }
            onClose={close}
          >
            {Panel && (
              <Panel
                key={openKey}
                data={open.data as never}
                activeSelect={bean.getActiveSelect(openKey) as never}
                displayType={open.displayType}
                style={{ maxHeight: place.maxHeight }}
                onConfirmPress={choice => choose(openKey, choice)}
                onReset={() => reset(openKey)}
                onChange={onChange}
              />
            )}
          </PanelModal>
        </View>
      </FilterProvider>
    </GuideWrapper>
  );
}

/** What `onSelect` would get if the user had changed nothing. */
Filter.getDefaultActive = (data: FilterBeanProps['data']) => selectionAtFirst(new FilterBean({ data }));

const guideGround = { backgroundColor: '$page_bg_color' } as const;
