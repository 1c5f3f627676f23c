/*
 * Draws each indicator group as a tab page with its items in a two-column grid. The tab view's
 * height follows from the row count of the group on show, so a change of tab goes through
 * `currentPage` and sizes the view anew. An item's info tap opens its explanation, while its other
 * tap goes to the parent through `onPress`.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LabelTabBar } from '../../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../../ui/tabs/ScrollableTabView';
import type { IndicatorGroup, IndicatorItem } from '../api';
import { explain, rowsOf } from '../indicators';
import type { Period } from '../periods';
import { ClassicItem } from '../widgets/Item';

interface Props {
  groups: IndicatorGroup[];
  period: Period;
  onPress: (item: IndicatorItem) => void;
}

/** High enough for the rows of the group on show. */
const minHeight = (group?: IndicatorGroup) => 120 * Math.ceil((group ? rowsOf([group]).length : 0) / 2) + 80;

/** A tab for each group, with its indicators two by two. */
export function IndicatorGroups({ groups, period, onPress }: Props) {
  const [currentPage, setCurrentPage] = useState(0);
  // Stands below the hook, because React needs the same hooks in each render.
  if (groups.length === 0) return null;
  /** Another period may have fewer groups. */
  const shown = groups[currentPage] ? currentPage : 0;
  // Five rows fill three lines, so the height is 120 * 3 + 80 = 440. The key remounts the tabs
  // when the number of groups changes, so that `initialPage` applies again.
  return (
    <View style={{ height: minHeight(groups[shown]) }}>
      <ScrollableTabView
        key={groups.length}
        initialPage={shown}
        drawnAhead={1}
        onChangeTab={setCurrentPage}
        renderTabBar={bar => (
          <LabelTabBar {...bar} activeColor={appTheme.$old_global_base} inactiveColor="#333333" />
        )}
        pages={groups.map(group => ({
          label: group.title,
          content: <Items items={rowsOf([group])} period={period} onPress={onPress} />,
        }))}
      />
    </View>
  );
}

/**
 * Of five items only index 4 is in the last row; of four, indexes 2 and 3 are. Titles are the
 * keys, so they must differ within a group.
 */
const Items = ({ items, period, onPress }: Omit<Props, 'groups'> & { items: IndicatorItem[] }) => (
  <View style={styles.grid}>
    {items.map((item, at) => (
      <ClassicItem
        key={item.title}
        item={item}
        periodType={period}
        style={styles.cell}
        left={at % 2 === 0}
        lastRow={at >= items.length - (items.length % 2 === 0 ? 2 : 1)}
        onInfoClick={() => explain(item)}
        onClick={() => onPress(item)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 20 },
  cell: { width: '50%' },
});
