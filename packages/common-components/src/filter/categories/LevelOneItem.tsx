/*
 * Draws one group: a head with the title and a fold button, then the group's categories through
 * LevelOneView. It keeps no state of its own. The fold flag and the choices both come from
 * `activeSelect`, and a change to either goes to `onChange` as a new choice for the whole group,
 * which has to come back in as `activeSelect` before the view changes.
 */
import type { ViewProps } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Group, GroupChoice } from '../beans/types';
import type { CategoryProps } from './categoryProps';
import { LevelOneView } from './LevelOneView';

interface Props extends CategoryProps<Group, GroupChoice>, Omit<ViewProps, 'style'> {
  /**
   * Drops the whole head, fold button included, so the categories are then drawn even when
   * `isFold` is true.
   */
  hideTitle?: boolean;
}

/** A group of categories under its title, which may fold it. */
export function LevelOneItem({ data, activeSelect, hideTitle, onChange, ...box }: Props) {
  // A group that has no choice yet, null or undefined, counts as unfolded with nothing chosen.
  const { isFold = false, active = {} } = activeSelect ?? {};
  return (
    <View {...box}>
      {!hideTitle && (
        <View style={styles.head}>
          {!isEmpty(data.label) && <Text style={styles.title}>{data.label}</Text>}
          {data.canFold && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={isFold ? '展开' : '收起'}
              hitSlop={20}
              onPress={() => onChange?.({ ...activeSelect, active, isFold: !isFold })}
            >
              <CommonIcon name={isFold ? 'ic_spread' : 'ic_fold'} size={8} color="$text_color_hint" />
            </TouchableOpacity>
          )}
        </View>
      )}
      {(hideTitle || !isFold) && (
        <LevelOneView
          data={data.category}
          activeSelect={active}
          onChange={choices => onChange?.({ ...activeSelect, active: choices })}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    marginBottom: 16,
  },
  title: { fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
});
