/*
 * Lets the user go down a tree level by level, with tabs for the path above a pager that holds one
 * list for each level. The adapter in the state answers for the tree and the chosen path. A press
 * puts the adapter for the new path into the state, and the effect that follows scrolls to the
 * last list and asks for children that are still missing. Their answer goes into whatever adapter
 * is current by then, so choices made during the wait survive.
 */
import { type ComponentRef, useEffect, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { logUtils } from '../common/logUtils';
import { useGivenState } from '../common/useGivenState';
import type { NamedParts } from '../common/useNamedParts';
import { DEVICE_WIDTH } from '../device';
import { TouchItem } from '../OptionList/Item';
import { ActivityIndicator, FlatList, ScrollView, Text, TouchableOpacity, View } from '../primitivesIndex';
import { Tabs } from '../Tabs/Tabs';
import { mergeStyles, type Themed } from '../theme/resolve';
import { type CascadeEntry, type CascadeValue, FlatPickerAdapter } from './FlatPickerAdapter';
import { flatPickerStyles } from './flatPickerStyles';
import { getInitializedConfig, type QueryItems } from './getInitializedConfig';

type Report = (path: readonly CascadeValue[], entries: (CascadeEntry | undefined)[]) => void;

export interface FlatPickerViewProps {
  /** The tree; levels that have been asked for are written into it. */
  data?: CascadeEntry[];
  /**
   * The path chosen at the start, from the root downwards.
   */
  initialValue?: readonly CascadeValue[];
  /** The tab of the level to be chosen next, or the titles of all levels. */
  tabTitle?: string | readonly string[];
  okText?: string;
  /** Any path can be confirmed, not only one that ends in a leaf. */
  okEnable?: boolean;
  /**
   * Counts for a pressed tab and for the way back after a failed query. The scroll to the end
   * after a choice ignores it. True if left out.
   */
  scrollAnimated?: boolean;
  /**
   * Hears only of the pressed entry. `onChange` follows at once with the whole path.
   */
  onPickerChange?: (value: CascadeValue, entry: CascadeEntry, level: number) => void;
  onChange?: Report;
  onOk?: Report;
  /** Gives the children of an entry that `needQuery`. */
  getQueryItems?: QueryItems;
  style?: StyleProp<Themed<ViewStyle>>;
  /** Read once. */
  styles?: NamedParts<typeof flatPickerStyles>;
}

/**
 * A literal `[]` as a default would be a new array at each draw, and `given` would then change
 * each time too.
 */
const noEntries: CascadeEntry[] = [];
const noValue: CascadeValue[] = [];
/** Whatever tab is the last one by then. */
const lastTab = Infinity;

/** Leads through the levels of a tree, one list beside the other under the tabs of what has been chosen. */
export function FlatPickerView(props: FlatPickerViewProps) {
  const { data = noEntries, initialValue = noValue, okText = '确定', okEnable = false, style } = props;
  const [parts] = useState(() => mergeStyles(flatPickerStyles, props.styles));
  const given = useMemo(() => ({ data, initialValue }), [data, initialValue]);
  const [{ adapter, activeTab }, setState] = useGivenState(given, () => ({
    adapter: new FlatPickerAdapter({ data, value: initialValue, defaultTabLabel: props.tabTitle }),
    activeTab: lastTab,
  }));
  const tabs = useMemo(() => adapter.tabs, [adapter]);
  const lists = adapter.itemsForRender;
  const canConfirm = okEnable || adapter.isChooseAll;

  const { pager, scrollLater } = useLateScroll();
  const isDragged = useRef(false);
  // By the time of an answer something else may be chosen.
  const latest = useRef(adapter);
  latest.current = adapter;
  const asked = useRef(new Set<CascadeEntry>());

  // Runs for a new adapter, not for a mere change of tab. After a choice `activeTab` is still
  // `lastTab`, so the pager goes to the end. Once the user has gone to a tab it is a number, and
  // an arriving answer leaves the pager where it is.
  useEffect(() => {
    if (activeTab === lastTab) scrollLater(view => view.scrollToEnd());
    // The entry to the left of a level is the one whose children fill it. Only the first one
    // without children is asked for in each run.
    const missing = lists.map((_list, level) => adapter.getLeft(level)).find(entry => entry?.needQuery);
    if (missing) ask(missing);
  }, [adapter]);

  function show(tab: number) {
    setState(old => ({ ...old, activeTab: tab }));
    // The offset of a page: on a window 375 wide, tab 2 begins at 750.
    scrollLater(view => view.scrollTo({ x: tab * DEVICE_WIDTH, animated: props.scrollAnimated ?? true }));
  }

  async function ask(entry: CascadeEntry) {
    if (!props.getQueryItems) {
      logUtils.formatError('FlatPicker', '请实现getQueryItems方法');
      return;
    }
    // The effect can meet the same entry again while its request is under way. The set allows one
    // request at a time for each entry, and `finally` frees it even after a failure, or it could
    // never be asked for again.
    if (asked.current.has(entry)) return;
    asked.current.add(entry);
    try {
      const children = await props.getQueryItems(entry);
      setState(old => ({ ...old, adapter: old.adapter.updateData(entry, children) }));
    } catch (error) {
      // If a path of two values fails at its second entry, that entry stands on page 1, so
      // `show(1)` leads back to it.
      logUtils.formatError('FlatPicker', error);
      // Back to the entry, where another press asks again.
      if (latest.current.curLeft === entry) show(latest.current.value.length - 1);
    } finally {
      asked.current.delete(entry);
    }
  }

  function choose(entry: CascadeEntry, level: number, isChosen: boolean) {
    // A second press on a chosen entry matters only if its children are still missing, as after a
    // failed query. It then goes on without telling the callbacks, because the path stays the
    // same.
    if (isChosen && !entry.needQuery) return;
    // Everything below the pressed level is dropped: with the path [1, 2, 3], a press on 9 at
    // level 1 gives [1, 9].
    const next = adapter.updateValue([...adapter.value.slice(0, level), entry.value]);
    if (!isChosen) {
      props.onPickerChange?.(entry.value, entry, level);
      props.onChange?.(next.value, next.valueObjects);
    }
    setState({ adapter: next, activeTab: lastTab });
  }

  const drawList = (entries: CascadeEntry[], level: number) =>
    adapter.getLeft(level)?.needQuery ? (
      <View key={level} style={parts.activityIndicatorBox}>
        <ActivityIndicator color="$primary_color" />
      </View>
    ) : (
      <FlatList
        key={level}
        data={entries}
        keyExtractor={({ value }) => String(value)}
        style={{ width: DEVICE_WIDTH }}
        renderItem={({ item, index }) => (
          <TouchItem
            label={item.label}
            numberOfLines={3}
            showIconOnChose={false}
            showLine={index < entries.length - 1}
            chosed={item.value === adapter.value[level]}
            onPress={isChosen => choose(item, level, isChosen)}
          />
        )}
      />
    );

  return (
    <View style={[parts.outBox, style]}>
      <View style={parts.tabsBox}>
        <Tabs
          scrollEnable
          tabs={tabs}
          activeTab={Math.min(activeTab, tabs.length - 1)}
          style={parts.tabs}
          renderTabStyle={() => flatPickerStyles.defaultTabBox}
          onChange={(_tab, index) => show(index)}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ disabled: !canConfirm }}
          style={okArea}
          onPress={() => canConfirm && props.onOk?.(adapter.value, adapter.valueObjects)}
        >
          <Text style={canConfirm ? parts.textOK : parts.textUnOK}>{okText}</Text>
        </TouchableOpacity>
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={parts.horScrollBox}
        onScrollBeginDrag={() => {
          // Scrolls started by code can end with the same momentum event. Without this mark they
          // would replace `lastTab` by a page number.
          isDragged.current = true;
        }}
        onMomentumScrollEnd={({ nativeEvent }) => {
          // The offset can be slightly off a page's edge: 740 on a window 375 wide is 1.97 pages,
          // so page 2.
          const page = Math.round(nativeEvent.contentOffset.x / DEVICE_WIDTH);
          if (isDragged.current) setState(old => ({ ...old, activeTab: page }));
          isDragged.current = false;
        }}
      >
        {lists.map(drawList)}
      </ScrollView>
    </View>
  );
}

FlatPickerView.getInitializedConfig = getInitializedConfig;

type Pager = ComponentRef<typeof ScrollView>;

/** Scrolls once the page to be shown has been laid out. */
function useLateScroll() {
  const pager = useRef<Pager>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function scrollLater(scroll: (view: Pager) => void) {
    // Of several calls within 100 ms only the last one scrolls.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => pager.current && scroll(pager.current), 100);
  }
  return { pager, scrollLater };
}

const okArea = { height: 44, justifyContent: 'center' } as const;
