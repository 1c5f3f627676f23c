/*
 * Lists the items of a menu as rows for a single choice. There is no working copy: a press hands
 * its item on at once. The choice is a list, of which only the first entry is compared to mark the
 * chosen row.
 */
import { entriesOf } from '../../common/commonUtils';
import { TouchItem } from '../../lists/OptionList/Item';
import { CStyleSheet, ScrollView, View } from '../../primitivesIndex';
import { hasKey } from '../beans/items';
import type { ItemMenu } from '../beans/MultiFilterBean';
import type { Item } from '../beans/types';
import type { PanelProps } from './panel';

/** Rows. A press on one chooses it and closes the panel. */
export function FlatFilter(props: PanelProps<ItemMenu, readonly Item[]>) {
  const { data, activeSelect, onConfirmPress, onChange, style } = props;
  const menu = entriesOf(data?.menu);
  return (
    <View style={[styles.panel, style]}>
      <ScrollView>
        {menu.map((item, index) => (
          <TouchItem
            key={item.key}
            label={item.label}
            chosed={hasKey(activeSelect?.[0], item.key)}
            showLine={index < menu.length - 1}
            onPress={() => {
              // The choice goes out before `onChange` is called. A press on the chosen row
              // confirms it again and doesn't clear it.
              onConfirmPress?.([item]);
              onChange?.();
            }}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Lets a long menu shrink to the room its parent has and scroll there.
 */
const styles = CStyleSheet.create({ panel: { flexShrink: 1 } });
