/*
 * Shows a two-column chooser: a press at the left picks the sub-category, and its items appear at
 * the right. The local state `pressed` decides the current sub-category, and an effect asks
 * useQueriedItems to load its items where they need a request. The chosen items stay with the
 * caller: a press on an item goes through pressSubItem, and the result is sent to `onChange`. The
 * right column shows a spinner while loading, then the items or the host's `renderEmpty`.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextStyle } from 'react-native';
import { DEVICE_HEIGHT } from '../../device';
import { ActivityIndicator, CStyleSheet, ScrollView, View } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';
import { hasKey } from '../beans/items';
import { SortBean } from '../beans/SortBean';
import type { SortCategory, SortChoice } from '../beans/types';
import { useFilerContext } from '../filterContext';
import type { CategoryProps } from './categoryProps';
import { pressSubItem } from './choices';
import { LeftMenu } from './LeftMenu';
import { OptionRow } from './OptionRow';
import { useQueriedItems } from './useQueriedItems';

type Parts = Record<keyof typeof looks, Themed<TextStyle>>;

/** Sub-categories at the left, and the items of one of them at the right. */
export function SortCategoryView(props: CategoryProps<SortCategory, SortChoice>) {
  const { config, renderEmpty } = useFilerContext();
  const { data, active } = new SortBean({ data: props.data, active: props.activeSelect });
  // Begins at the first key among the choices, even if its list is empty. The key is wrapped in an
  // object because each press then makes a new reference; with a bare key, React would see no
  // change at a second press on the same entry and the effect wouldn't run.
  const [pressed, setPressed] = useState({ key: Object.keys(active.active)[0] });
  const queried = useQueriedItems();
  const parts = useFirstStyles(config?.sort?.styles);
  // Its length also limits the height of the box: three entries allow 156, and half the device
  // height is the ceiling.
  const menu = data.menu ?? [];
  // `Object.keys` gives texts, so both sides are compared as strings: a sub-category whose key is
  // the number 3 is found by '3'. If the pressed key isn't in the menu, the first entry is
  // current.
  const current = menu.find(({ key }) => String(key) === String(pressed.key)) ?? menu[0];

  // `pressed` also changes when the user presses the current entry again, which repeats a failed request.
  useEffect(() => {
    // Calling this often is harmless, since `load` returns at once for items that need no query,
    // are known or are on their way. It also catches a failed request itself, so the promise can
    // be dropped.
    if (current) void queried.load(current);
  }, [pressed, current?.key]);

  // Has to stay below the hooks, which React needs in the same number and order at each render.
  if (!current) return null;
  const items = queried.itemsOf(current);
  const chosen = active.active[current.key] ?? [];
  return (
    <View
      style={[
        parts.outBox,
        { maxHeight: Math.min(52 * menu.length, DEVICE_HEIGHT / 2) },
        props.style,
        config?.sort?.style,
      ]}
    >
      <ScrollView nestedScrollEnabled style={parts.leftMenuBox}>
        {menu.map(sub => (
          <LeftMenu
            key={sub.key}
            label={sub.label}
            isCur={sub === current}
            count={active.active[sub.key]?.length}
            onPress={() => setPressed({ key: sub.key })}
          />
        ))}
      </ScrollView>
      {queried.isLoading(current) ? (
        <View style={[parts.rightMenuBox, parts.indicatorBox]}>
          <ActivityIndicator size="large" color="$text_color_hint" />
        </View>
      ) : items.length === 0 && renderEmpty ? (
        <View style={parts.rightMenuBox}>{renderEmpty({ type: 'sort' })}</View>
      ) : (
        <ScrollView nestedScrollEnabled style={parts.rightMenuBox}>
          {items.map(item => {
            // Matched by key, because a queried item may be another object than the one in the
            // choice.
            const isChosen = chosen.some(other => hasKey(other, item.key));
            return (
              <OptionRow
                key={item.key}
                showsRing
                label={item.label}
                isChosen={isChosen}
                style={parts.rightItemBox}
                textStyle={[parts.textItem, isChosen ? parts.textActiveRight : parts.textUnActiveRight]}
                onPress={() => props.onChange?.({ active: pressSubItem(data, active.active, current, item) })}
              />
            );
          })}
        </ScrollView>
      )}
    </View>
  );
}

/** Only the first styles from the host are used. */
function useFirstStyles(styles: object | undefined): Parts {
  const merged = useRef<Parts>(undefined);
  // Merges once and keeps the result, so a host that passes a new object at each render causes no
  // new merge. Styles that arrive after the first render are still taken, as `looks` itself is
  // never stored in the ref.
  if (styles) merged.current ??= mergeStyles<Parts>(looks, styles);
  return merged.current ?? looks;
}

/**
 * The empty entries change nothing by themselves. They give the host's styles a part to merge
 * into, and `Parts` takes its keys from here.
 */
const looks = CStyleSheet.create({
  outBox: {
    flexDirection: 'row',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  leftMenuBox: { width: '35%', flexGrow: 0, backgroundColor: '$page_bg_color' },
  rightMenuBox: { width: '65%', flexGrow: 0, backgroundColor: '$container_bg_color' },
  indicatorBox: { alignItems: 'center', justifyContent: 'center' },
  rightItemBox: {},
  textItem: {},
  textActiveRight: {},
  textUnActiveRight: {},
});
