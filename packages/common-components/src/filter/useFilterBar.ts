import { useMemo, useRef, useState } from 'react';
import { entriesOf } from '../common/commonUtils';
import { useGivenState } from '../common/useGivenState';
import { useSameContent } from '../common/useSameContent';
import { popupCalendarList } from '../forms/Calendar/popupCalendar';
import { FilterBean, type FilterBeanProps } from './beans/FilterBean';
import type { DateFilterData, FilterChoices, HeaderEntry } from './beans/filterTypes';
import type { ItemMenu } from './beans/MultiFilterBean';
import type { Toggled } from './beans/SelectFilterBean';
import { type FilterSelection, selectionAfter } from './beans/selection';

export interface FilterBarProps extends Pick<FilterBeanProps, 'data' | 'deepestActive' | 'serverActive'> {
  /** Each new record resets the bar to it, even an equal one. Don't create it inside the render function. */
  activeSelect?: FilterChoices | null;
  /** With "default" a panel's reset button brings back the choice that its filter began with. */
  resetType?: 'default';
  onSelect?: (selection: FilterSelection) => void;
  onReset?: (reset: { activeFilterKey: string }) => void;
  /** Something in a panel has changed, or a toggle. */
  onChange?: () => void;
}

/** After a press on the header, further presses are ignored for this time. */
const pressInterval = 2000;

const withFreshHeader = (bean: FilterBean) => bean.updateHeaderStatus(bean.defaultHeaderStatus);

/** A bar's choice, and which of its filters is open. */
export function useFilterBar(props: FilterBarProps, beforeOpening: () => Promise<void> | undefined) {
  const { activeSelect, deepestActive, serverActive } = props;
  const data = useSameContent(props.data);
  const given = useMemo(() => ({}), [data, activeSelect]);
  const [bean, setBean] = useGivenState(
    given,
    () => new FilterBean({ data, active: activeSelect, deepestActive, serverActive }),
  );
  const [openKey, setOpenKey] = useState('');
  // A filter that is removed while it is open must be closed when it comes back.
  if (openKey && !bean.data[openKey]) setOpenKey('');
  const lastPress = useRef(-pressInterval);

  function close() {
    setOpenKey('');
    setBean(old => withFreshHeader(old.clone()));
  }

  function choose(key: string, value: unknown) {
    const changed = withFreshHeader(bean.clone().updateActive(key, value));
    setBean(changed);
    setOpenKey('');
    props.onSelect?.(selectionAfter(changed, key, value));
  }

  /** The header shows the reset after the panel is closed. */
  function reset(key: string) {
    if (props.resetType === 'default') setBean(old => old.clone().resetTargetTabActiveToDefault(key));
    props.onReset?.({ activeFilterKey: key });
  }

  function toggle(key: string) {
    const menu = entriesOf((bean.data[key]?.data as ItemMenu | undefined)?.menu);
    if (menu.length === 0) return;
    const { itemIndex: last = -1 } = (bean.getActiveSelect(key) ?? {}) as Partial<Toggled>;
    const itemIndex = (last + 1) % Math.min(2, menu.length);
    props.onChange?.();
    choose(key, { itemIndex, item: menu[itemIndex] });
  }

  // The calendar stays open during later renders, and must call the latest functions.
  const latest = useRef({ close, choose, reset });
  latest.current = { close, choose, reset };

  function openCalendar(key: string) {
    const { dateType, maxDate, minDate, maxRange } = (bean.data[key]?.data ?? {}) as Partial<DateFilterData>;
    popupCalendarList({
      maxDate,
      minDate,
      maxRange,
      chooseType: dateType,
      days: (bean.getActiveSelect(key) ?? []) as never[],
      onClose: () => latest.current.close(),
      onConfirmPress: days => latest.current.choose(key, days),
      onReset: () => latest.current.reset(key),
    });
  }

  async function press({ type }: HeaderEntry, key: string) {
    const now = performance.now();
    if (now - lastPress.current < pressInterval) return;
    lastPress.current = now;
    if (key === openKey || (type === 'select_filter' && openKey)) return close();
    if (type === 'select_filter') return toggle(key);
    if (type === 'date_filter') openCalendar(key);
    const preparing = beforeOpening();
    if (preparing) await preparing;
    setOpenKey(key);
  }

  return { bean, openKey, press, close, choose, reset };
}
