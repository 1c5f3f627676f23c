/*
 * Lets the user browse categories at the left and choose an item at the right with one press.
 * There is no working copy and no confirm button: the browsed category is local state, and a press
 * on an item reports both together as the choice.
 */
import { entriesOf } from '../../common/commonUtils';
import { useGivenState } from '../../common/useGivenState';
import { CStyleSheet, ScrollView, View } from '../../primitivesIndex';
import type { ItemGroup } from '../beans/BaseFilterBean';
import { hasKey } from '../beans/items';
import type { SortedBy } from '../beans/SortFilterBean';
import { LeftMenu } from '../categories/LeftMenu';
import { OptionRow } from '../categories/OptionRow';
import type { PanelProps } from './panel';

/** Categories at the left, and the items of one category at the right. A press on an item chooses it. */
export function SortFilter(props: PanelProps<readonly ItemGroup[], SortedBy>) {
  const { activeSelect, onConfirmPress, onChange, style } = props;
  const data = entriesOf(props.data);
  // An item is marked only if its category matches too: with item 1 chosen in category A, an item
  // 1 in category B stays unmarked.
  const { category: chosen, item } = activeSelect ?? {};
  const [currentKey, setCurrentKey] = useGivenState(activeSelect, () => chosen?.key);
  // With no choice, or with a key that the data don't contain, the first category is shown. Empty
  // data leave nothing to show, hence the null below.
  const current = data.find(({ key }) => key === currentKey) ?? data[0];
  if (!current) return null;
  return (
    <View style={[styles.panel, style]}>
      <ScrollView style={[styles.column, styles.categories]}>
        {data.map(category => (
          <LeftMenu
            key={category.key}
            label={category.label}
            isCur={category === current}
            onPress={() => setCurrentKey(category.key)}
          />
        ))}
      </ScrollView>
      <ScrollView style={[styles.column, styles.items]}>
        {entriesOf(current.menu).map(option => (
          <OptionRow
            key={option.key}
            label={option.label}
            isChosen={chosen?.key === current.key && hasKey(item, option.key)}
            onPress={() => {
              // The choice is handed over first, and `onChange` is called after it.
              onConfirmPress?.({ category: current, item: option });
              onChange?.();
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = CStyleSheet.create({
  panel: { flexShrink: 1, flexDirection: 'row' },
  column: { width: '50%' },
  categories: { backgroundColor: '$crm_content_bg_color' },
  items: { backgroundColor: '$container_bg_color' },
});
