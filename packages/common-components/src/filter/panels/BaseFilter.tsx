/*
 * Draws a titled check-box list for each group and gathers the chosen items under the groups'
 * keys. The lists read from and write to the working copy of useWorkingCopy, whose `press` handler
 * goes to the frame around them.
 */
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { ItemGroup } from '../beans/BaseFilterBean';
import type { ItemsByKey } from '../beans/types';
import { ItemCheckBox } from '../categories/ItemCheckBox';
import { PanelFrame, PanelScroll } from './PanelFrame';
import { type PanelProps, useWorkingCopy } from './panel';

/** Groups of items, one under the other. */
export function BaseFilter(props: PanelProps<readonly ItemGroup[], ItemsByKey>) {
  // A change spreads the old map and replaces one group's entry, so the other groups keep theirs.
  // Two groups with the same key would share one choice.
  const { working, change, press } = useWorkingCopy(props, {});
  return (
    <PanelFrame style={props.style} onPress={press}>
      <PanelScroll>
        {entriesOf(props.data).map(({ key, label, multi, menu }) => (
          <View key={key}>
            <Text style={styles.title}>{`${label ?? ''}${multi ? '(多选)' : ''}`}</Text>
            <ItemCheckBox
              menu={menu}
              multiple={multi}
              chosen={working[key]}
              onChange={items => change({ ...working, [key]: items })}
            />
          </View>
        ))}
      </PanelScroll>
    </PanelFrame>
  );
}

const styles = CStyleSheet.create({
  title: {
    marginLeft: 12,
    marginTop: 12,
    marginBottom: 4,
    fontSize: '$font_size_hint',
    color: '$text_color_secondary',
  },
});
