/*
 * Draws each assessment item as a line of figures above a progress bar, one or two items to a row.
 * An item's status and the record's reward flag decide the colours, while the figures are printed
 * as they were sent. Numbers made from them serve the bar and the comparisons. A press reports the
 * item with its place in the list and the record's type.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { Progress } from '../../display/Progress/Progress';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface AssessmentItem {
  quota_name?: string;
  quota_unit?: string | null;
  assess_target?: number | string | null;
  assess_actual?: number | string | null;
  /** 40 and 50 are warnings. */
  assess_status?: number | string | null;
}

export interface AssessmentRecord<Item> {
  list?: readonly Item[] | null;
  data_type?: string;
  /**
   * Belongs to the whole record, so the same text ends the line of each item.
   */
  reward_desc?: string | null;
  /** 1: there is a reward. */
  has_reward?: number | string | null;
}

type Box = StyleProp<Themed<ViewStyle>>;
type Words = StyleProp<Themed<TextStyle>>;

interface Props<Item> {
  data?: AssessmentRecord<Item> | null;
  onCategoryPress?: (item: Item, index: number, dataType?: string) => void;
  style?: Box;
  styles?: {
    container?: Box;
    progressBox?: Box;
    titleBox?: Box;
    title?: Words;
    current?: Words;
    progress?: Box;
  };
}

/** How far a store has reached its assessment targets. */
export function Category<Item extends AssessmentItem>(props: Props<Item>) {
  const { data, onCategoryPress, style, styles = {} } = props;
  const list = entriesOf(data?.list);
  // Without items there is no container either, and so no empty margin.
  if (!data || list.length === 0) return null;
  return (
    <View style={[CategoryStyles.container, styles.container, style]}>
      {list.map((item, index) => {
        // A missing, unreadable or zero target becomes 1, so the bar isn't given a total of 0. The
        // text still shows what was sent.
        const target = Number(item.assess_target) || 1;
        const actual = Number(item.assess_actual) || 0;
        // `Number` makes "40" and 40 equal, and turns null into 0, which is no warning.
        const isWarned = [40, 50].includes(Number(item.assess_status));
        // With `has_reward` at "0" and no warning, the figures and the reward text take the plain
        // look.
        const isPlain = !isWarned && Number(data.has_reward) !== 1;
        const { bar, text, targetText } = isWarned ? colours.warned : colours.usual;
        // Stands before both figures: a unit of "¥" with 30 and 50 gives "¥30/¥50". The fallback
        // keeps the word "null" out of the text.
        const unit = item.quota_unit ?? '';
        // A single item takes the full width. Otherwise odd indexes are the right column, with a
        // wider gap on the left, and index 2 starts the second row, the first with a margin on
        // top.
        const place = {
          width: list.length === 1 ? '100%' : '50%',
          paddingLeft: index % 2 === 1 ? 16 : 12,
          marginTop: index > 1 ? 10 : 0,
        } as const;
        const figures = [CategoryStyles.current, { color: text }];
        // Comes last in the style lists, so it overrides the size, weight and colour that a caller
        // sets through `styles.current`.
        const plain = isPlain && CategoryStyles.plain;
        // The index is looked up in the list as sent, not in the filtered one. At 0 the bar gets a
        // width of 8, so that its rounded end can still be seen.
        return (
          <TouchableOpacity
            key={index}
            activeOpacity={1}
            style={[CategoryStyles.progressBox, place, styles.progressBox]}
            onPress={() => onCategoryPress?.(item, data.list!.indexOf(item), data.data_type)}
          >
            <View style={CategoryStyles.row}>
              <View style={[CategoryStyles.titleBox, styles.titleBox]}>
                <Text numberOfLines={1} style={[CategoryStyles.title, { color: text }, styles.title]}>
                  {item.quota_name}
                </Text>
                <Text numberOfLines={1} style={[figures, styles.current, plain]}>
                  {`${unit}${item.assess_actual ?? ''}`}
                  <Text style={{ color: targetText }}>{`/${unit}${item.assess_target ?? ''}`}</Text>
                </Text>
              </View>
              <Text style={[figures, plain]}>{data.reward_desc}</Text>
            </View>
            <Progress
              total={target}
              data={{
                value: actual,
                style: [CategoryStyles.bar, { backgroundColor: bar }, actual === 0 && { width: 8 }],
              }}
              style={[CategoryStyles.progress, styles.progress]}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const warning = '$supplementary_colorTwo';
const colours = {
  warned: { bar: warning, text: warning, targetText: warning },
  usual: { bar: '$primary_color', text: '$text_color', targetText: '$text_color_sub' },
} as const;

/**
 * Shared by the title and the figures. The plain look repeats it in order to undo a caller's size
 * and weight.
 */
const words = { fontSize: '$font_size_hint', fontWeight: 'bold' } as const;

export const CategoryStyles = CStyleSheet.create({
  container: { marginTop: 14, paddingBottom: 4, flexDirection: 'row', flexWrap: 'wrap' },
  progressBox: { paddingRight: 12 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  titleBox: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline' },
  title: { ...words, flexShrink: 1 },
  current: { ...words, marginLeft: 4 },
  plain: { ...words, color: '$text_color' },
  progress: {
    height: 8,
    marginTop: 6,
    borderRadius: '$borderRadius_m',
    backgroundColor: '$crm_content_bg_color',
  },
  bar: { height: 8, borderRadius: '$borderRadius_m' },
});
