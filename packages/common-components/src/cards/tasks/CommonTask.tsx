/*
 * Draws one type of tasks as a pressable row: chips and a name above a line about progress, with a
 * button at the right. The row and the button share one handler that returns the item to the
 * caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { Button } from '../../forms/Button/Button';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { TaskChip } from './TaskChip';
import { doneOf, type TaskTypeRecord } from './taskTypes';

interface Props<Item> {
  /**
   * Handed back unchanged, so a caller's extra fields survive.
   */
  item: Item;
  /** A fine line under the row. */
  border?: boolean;
  /** The row and its button do the same. */
  onPress?: (item: Item) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A type of tasks in a row of its own, with a button. */
export function CommonTask<Item extends TaskTypeRecord>({ item, border, onPress, style }: Props<Item>) {
  // Drops the press event and passes the item instead; without onPress a press does nothing.
  const press = () => onPress?.(item);
  // The caller's style comes last and wins. A custom_desc replaces the whole progress text,
  // including 已完成, and a missing or empty button_type falls back to "ghost-normal".
  return (
    <TouchableOpacity activeOpacity={0.7} style={[styles.row, border && styles.line, style]} onPress={press}>
      <View style={{ flex: 1 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          {item.must_done ? <TaskChip>必做</TaskChip> : null}
          {item.task_type ? <TaskChip colour="$primary_color">{item.task_type}</TaskChip> : null}
          <Text style={styles.name}>{item.task_type_name_cn}</Text>
        </View>
        <Text style={styles.done}>
          {isEmpty(item.custom_desc) ? `已完成${doneOf(item)}` : item.custom_desc}
        </Text>
      </View>
      <Button
        type={item.button_type || 'ghost-normal'}
        hitSlop={8}
        style={{ width: 80, height: 28 }}
        onPress={press}
      >
        {item.button_desc}
      </Button>
    </TouchableOpacity>
  );
}

/**
 * The row grows beyond 70 when a long name wraps; the name may shrink so that the chips keep their
 * room.
 */
const styles = CStyleSheet.create({
  row: { width: '100%', minHeight: 70, padding: 16, flexDirection: 'row', alignItems: 'center' },
  line: { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: '#eeeeee' },
  name: { flexShrink: 1, marginRight: 4, color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  done: { marginTop: 12, color: '$text_color_sub', fontSize: '$font_size_hint' },
});
