/*
 * Shows the first few types of tasks as rows, with a line below them when there are more. The data
 * becomes a list, is cut to showCount, and each item is drawn by a TaskTip that reports presses
 * with the item. The line only calls onMorePress; showing the others is up to the caller.
 */
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { TaskTip } from './TaskTip';
import type { TaskTypeRecord } from './taskTypes';

interface Props<Item> {
  data?: readonly Item[] | null;
  /** The maximum number of rows. A line below them leads to the others. */
  showCount?: number;
  moreText?: string;
  onPress?: (item: Item) => void;
  onMorePress?: () => void;
  styles?: NamedParts<typeof looks>;
}

/** The types of today's tasks. */
export function TaskTips<Item extends TaskTypeRecord>(props: Props<Item>) {
  const { showCount = 3, moreText = '查看全部任务', onPress, onMorePress } = props;
  const styles = useNamedParts(looks, props.styles);
  // Null or something that is no list, such as an error object, becomes an empty list here, and
  // then nothing is drawn.
  const data = entriesOf(props.data);
  // This return has to stay below useNamedParts, since hooks must run in every render.
  if (data.length === 0) return null;
  // With showCount 3, four types give three rows and the line, while three types give no line.
  const shown = data.slice(0, showCount);
  return (
    <View>
      <View style={styles.taskContent}>
        {shown.map((item, index) => (
          <TaskTip
            key={index}
            item={item}
            style={{ marginBottom: index < shown.length - 1 ? 8 : 0 }}
            onPress={onPress}
          />
        ))}
      </View>
      {data.length > showCount && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={{ top: 8, bottom: 6 }}
          style={styles.moreContent}
          onPress={() => onMorePress?.()}
        >
          <View style={styles.moreBox}>
            <Text style={styles.moreText}>{moreText}</Text>
            <CommonIcon name="ic_arrow_down" color="$text_color_sub" style={{ marginLeft: 4 }} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
}

const looks = CStyleSheet.create({
  taskContent: { padding: 16, paddingBottom: 0 },
  moreContent: {
    height: 30,
    marginTop: 16,
    justifyContent: 'flex-end',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '#e5e5e5',
  },
  moreBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  moreText: { color: '$text_color_sub', fontSize: '$font_size' },
});
