/*
 * Draws the top of a store's card: a title with tags and buttons, a remark, a line of details and
 * more tags. The whole head is one press area, and the buttons and the remark have their own
 * inside it. Optional parts depend on `extra`, while `infoLine` picks the details from the type
 * and the record, and this component only lays them out.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Tags } from '../../display/Tag/Tags';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { ThinDivider } from '../parts/ThinDivider';
import { FollowButton, PlanAdd } from './HeadButtons';
import { infoLine } from './infoLine';
import type { AssistRecord, ExtraRecord, HeadRecord } from './storeTypes';

export interface StoreHeadEvents<Head> {
  /**
   * Receives the whole head record, unlike `onLongPress`, which gets the company's fields merged
   * into one object.
   */
  onPress?: (head: Head) => void;
  /** Called with everything that is known about the company. */
  onLongPress?: (company: NonNullable<HeadRecord['company_info']> & AssistRecord) => void;
  onFollowPress?: (event: GestureResponderEvent) => void;
  onRemarkPress?: (event: GestureResponderEvent) => void;
}

interface Props<Head> extends StoreHeadEvents<Head> {
  /** One letter, which decides whose name is shown: the merchant's, the driver's or the salesman's. */
  type?: string | null;
  data: Head;
  /**
   * For the follow button and the remark it counts whether the key is there, not its value. A
   * remark of null shows the prompt to add one; without the key there is no row.
   */
  extra?: ExtraRecord<unknown> | null;
  onPlanPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A store's name, its buttons, its contacts and its address. */
export function StoreHead<Head extends HeadRecord>(props: Props<Head>) {
  const { type, data, extra, onPlanPress, onFollowPress, onRemarkPress, style } = props;
  // Either info may be missing, since spreading undefined adds nothing. Where both have a field,
  // that of `assist_info` wins on a long press.
  const { company_info, assist_info, main_tag, assist_tag } = data;
  // An empty company name falls back to `data.name`. `is_attention` counts as followed when it is
  // 1 or "1". In the line of details, a divider stands before each text except the first and the
  // distance. Presses on the inner buttons don't reach the head, as the innermost touchable takes
  // the touch.
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={style}
      onPress={() => props.onPress?.(data)}
      onLongPress={() => props.onLongPress?.({ ...company_info, ...assist_info })}
    >
      <View style={styles.titleRow}>
        <View style={styles.titleBox}>
          <Text numberOfLines={1} style={styles.title}>
            {company_info?.company_name || data.name}
          </Text>
          <Tags data={main_tag} />
        </View>
        <View style={{ flexDirection: 'row' }}>
          <PlanAdd add={extra?.is_add_next_plan} style={{ marginLeft: 6 }} onPress={() => onPlanPress?.()} />
          {extra && 'is_attention' in extra && (
            <FollowButton
              followed={Number(extra.is_attention) === 1}
              style={{ marginLeft: 6 }}
              onPress={onFollowPress}
            />
          )}
        </View>
      </View>
      {extra && 'remark' in extra && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={6}
          style={styles.remarkRow}
          onPress={onRemarkPress}
        >
          <Text style={[styles.remark, isEmpty(extra.remark) && { color: '$text_color_sub' }]}>
            {isEmpty(extra.remark) ? '添加备注' : extra.remark}
          </Text>
          <CommonIcon name="ic_edit_second" size={15} color="$text_color_sub" />
        </TouchableOpacity>
      )}
      <View style={styles.infoRow}>
        {infoLine(type, data).map(({ text, color, isLong, isDistance }, index) => (
          <View key={index} style={[styles.info, isLong && styles.clipped, isDistance && styles.distance]}>
            {index > 0 && !isDistance && <ThinDivider style={{ backgroundColor: '$crm_separate_color2' }} />}
            <Text numberOfLines={1} style={[styles.infoText, { color }]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
      <Tags
        data={assist_tag}
        style={{ marginTop: 6, flexWrap: 'wrap', rowGap: 4 }}
        tagStyle={{ height: '$font_size_tag_line_height' }}
        tagTextStyle={{ fontSize: '$font_size_tag' }}
      />
    </TouchableOpacity>
  );
}

/**
 * In the line of details only the long texts give way, so the short ones stay whole. The distance
 * takes up the free space and aligns its text to the right edge. In the title row the box with
 * name and tags shrinks, and the buttons keep their size. The remark's row is only as wide as its
 * content, so a press beside it goes to the head.
 */
const styles = CStyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  titleBox: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  title: {
    // Shrinks to make room for the tags, down to three characters.
    flexShrink: 1,
    minWidth: 48,
    marginRight: 8,
    color: '$text_color',
    fontSize: '$font_size_md',
    fontWeight: 'bold',
  },
  remarkRow: { marginTop: 4, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center' },
  remark: { flexShrink: 1, marginRight: 6, color: '#595959', fontSize: 14 },
  infoRow: { marginTop: 6, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  info: { flexDirection: 'row', alignItems: 'center' },
  // Hides the divider too when there is no room for the text.
  clipped: { flexShrink: 1, overflow: 'hidden' },
  infoText: { flexShrink: 1, fontSize: '$font_size_hint' },
  distance: { flexGrow: 1, justifyContent: 'flex-end', marginLeft: 6 },
});
