/*
 * Keeps the adapter with the tree and the chosen path, and the active tab. A choice or an answer
 * makes a new adapter, and the effect that follows scrolls to the last page and requests the first
 * missing level. Levels deeper in an initial path thus load one after another, as each answer
 * starts the effect again. The refs hold what asynchronous code must read when it runs, since the
 * values of its own render may be old by then.
 */
import { type ComponentRef, useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { logUtils } from '../../common/logUtils';
import { useGivenState } from '../../common/useGivenState';
import { useSameContent } from '../../common/useSameContent';
import { DEVICE_WIDTH } from '../../device';
import type { ScrollView } from '../../primitivesIndex';
import { type CascadeEntry, type CascadeValue, FlatPickerAdapter } from './FlatPickerAdapter';
import type { QueryItems } from './getInitializedConfig';

export type ReportPath = (path: readonly CascadeValue[], entries: (CascadeEntry | undefined)[]) => void;

export interface FlatPickerOptions {
  /** The tree. Requested levels are written into it. */
  data?: CascadeEntry[];
  initialValue?: readonly CascadeValue[];
  /** The label of the next level's tab, or the titles of all levels. */
  tabTitle?: string | readonly string[];
  /**
   * Read by `show` only. The scroll to the end after a choice doesn't use it.
   */
  scrollAnimated?: boolean;
  onPickerChange?: (value: CascadeValue, entry: CascadeEntry, level: number) => void;
  onChange?: ReportPath;
  /** Requests the children of an entry with `needQuery`. */
  getQueryItems?: QueryItems;
}

const noEntries: CascadeEntry[] = [];
const noValue: CascadeValue[] = [];
/** Always the last tab, however many there are. */
const lastTab = Infinity;

/** The chosen path, the levels that are still requested, and the tab that is shown. */
export function useFlatPicker(options: FlatPickerOptions) {
  const { getQueryItems } = options;
  const data = useSameContent(options.data ?? noEntries);
  const initialValue = useSameContent(options.initialValue ?? noValue);
  // A new object here starts the state again from the initial value, so it must not be rebuilt for
  // equal content, or a render by the caller would undo the user's choice.
  const given = useMemo(() => ({ data, initialValue }), [data, initialValue]);
  const [{ adapter, activeTab }, setState] = useGivenState(given, () => ({
    adapter: new FlatPickerAdapter({ data, value: initialValue, defaultTabLabel: options.tabTitle }),
    activeTab: lastTab,
  }));
  // The getter can log a message about a path that doesn't fit the tree. Without the memo, that
  // would repeat on every render.
  const tabs = useMemo(() => adapter.tabs, [adapter]);
  const { pager, scrollLater } = useLateScroll();
  const isDragged = useRef(false);
  // The user may have chosen another entry when an answer arrives.
  const latest = useRef(adapter);
  latest.current = adapter;
  // Entries whose request is under way. Leaving an entry and choosing it again before its answer
  // runs the effect anew, and this set prevents a second request.
  const asked = useRef(new Set<CascadeEntry>());

  // An answer that arrives while the user looks at an earlier tab doesn't move the page, because
  // `activeTab` is then a number and not `lastTab`.
  useEffect(() => {
    if (activeTab === lastTab) scrollLater(view => view.scrollToEnd());
    const parents = adapter.itemsForRender.map((_list, level) => adapter.getLeft(level));
    const missing = parents.find(entry => entry?.needQuery);
    if (missing) ask(missing);
  }, [adapter]);

  async function ask(entry: CascadeEntry) {
    if (!getQueryItems) {
      logUtils.formatError('FlatPicker', '请实现getQueryItems方法');
      return;
    }
    if (asked.current.has(entry)) return;
    asked.current.add(entry);
    try {
      const children = await getQueryItems(entry);
      // Starts from the state at the time of the answer, so a choice made in the meantime is kept.
      // The children go into the entry even if the path has left it.
      setState(old => ({ ...old, adapter: old.adapter.updateData(entry, children) }));
    } catch (error) {
      // The entry keeps `needQuery`, and `show` makes no new adapter, so a failure doesn't start
      // the request again by itself.
      logUtils.formatError('FlatPicker', error);
      // Shows the entry again, where another press repeats the request.
      if (latest.current.curLeft === entry) show(latest.current.value.length - 1);
    } finally {
      // Needed after a failure too, or a repeated press would end at the check above.
      asked.current.delete(entry);
    }
  }

  function show(tab: number) {
    setState(old => ({ ...old, activeTab: tab }));
    scrollLater(view => view.scrollTo({ x: tab * DEVICE_WIDTH, animated: options.scrollAnimated ?? true }));
  }

  function choose(entry: CascadeEntry, level: number, isChosen: boolean) {
    // A chosen entry that still needs its children goes on: the new adapter has the same path, but
    // it makes the effect ask again.
    if (isChosen && !entry.needQuery) return;
    // Drops the levels below the choice: 鸡蛋 at level 0 turns 蔬菜/根茎 into 鸡蛋.
    const next = adapter.updateValue([...adapter.value.slice(0, level), entry.value]);
    if (!isChosen) {
      options.onPickerChange?.(entry.value, entry, level);
      options.onChange?.(next.value, next.valueObjects);
    }
    // The last tab is the next level after an entry with children, and the entry's own level after
    // a leaf. It stays right when an answer adds or removes a level.
    setState({ adapter: next, activeTab: lastTab });
  }

  const pagerProps = {
    ref: pager,
    onScrollBeginDrag() {
      isDragged.current = true;
    },
    onMomentumScrollEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const page = Math.round(nativeEvent.contentOffset.x / DEVICE_WIDTH);
      // Only a drag by the user sets the tab from the page. A scroll started by code has its tab
      // in the state already.
      if (isDragged.current) setState(old => ({ ...old, activeTab: page }));
      isDragged.current = false;
    },
  };
  // Turns `lastTab` into a real index: with two tabs, the smaller of Infinity and 1 is 1.
  return { adapter, tabs, activeTab: Math.min(activeTab, tabs.length - 1), show, choose, pagerProps };
}

type Pager = ComponentRef<typeof ScrollView>;

/** Scrolls after a short wait, because a new page must be laid out first. */
function useLateScroll() {
  const pager = useRef<Pager>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a waiting scroll when the picker goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  // A new call replaces the one that waits, so of several calls within 100 ms just the last one
  // scrolls.
  function scrollLater(scroll: (view: Pager) => void) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => pager.current && scroll(pager.current), 100);
  }
  return { pager, scrollLater };
}
