/*
 * Draws one row for a type of tasks: an optional mark, the name with its progress, and an arrow.
 * The whole row is one button, and a press passes the item back.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TaskChip } from './TaskChip';
import { doneOf, type TaskTypeRecord } from './taskTypes';

interface Props<Item> {
  /**
   * A must_done of 0 draws no mark; the ternary keeps the bare number from being rendered outside
   * a Text.
   */
  item: Item;
  onPress?: (item: Item) => void;
  /**
   * Applied after the row's own style, so it wins; TaskTips sets the gap between rows with it.
   */
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A type of tasks, and how many of them are done. */
export const TaskTip = <Item extends TaskTypeRecord>({ item, onPress, style }: Props<Item>) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={() => onPress?.(item)}>
    {item.must_done ? <TaskChip>必做</TaskChip> : null}
    <Text style={styles.text}>{`${item.task_type_name_cn ?? ''}(${doneOf(item)})`}</Text>
    <CommonIcon name="ic_arrow_right" size={10} color="$text_color_sub" />
  </TouchableOpacity>
);

const styles = CStyleSheet.create({
  row: {
    width: '100%',
    minHeight: 38,
    paddingHorizontal: 12,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: '$borderRadius_m',
    backgroundColor: '$supplementary_colorThree | 0.15',
  },
  text: { flex: 1, color: '$text_color', fontSize: '$font_size' },
});
