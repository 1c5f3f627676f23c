/*
 * Draws one target as a card: a header with title, tags and an optional link to details, and below
 * it the figures, a progress bar and a time text. The card holds no state; it reads a record, lays
 * the caller's named styles over its own and reports a press on the link. The badge follows the
 * status and the bar follows the progress, so the two are independent of each other.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { paleColour } from '../parts/paleColour';
import { pictures } from '../parts/pictures';
import { filledWidth } from './progress';

export interface TargetRecord {
  /**
   * Kept to one line and cut off when it is too long.
   */
  titleName?: string | null;
  /**
   * Without tags the title may shrink as far as the row demands; with them it takes up to 60% of
   * the width.
   */
  tagList?: readonly string[] | null;
  /**
   * May be a number, so it is tested with a conditional that yields null. With && a 0 would itself
   * be rendered, outside a Text, which React Native rejects.
   */
  showMore?: boolean | number | null;
  name?: string | null;
  /**
   * Takes the target's colour when process is exactly 1; at 0.99 or 1.2 it keeps its usual colour.
   */
  current?: number | string | null;
  total?: number | string | null;
  /**
   * Follows the total directly, without a space.
   */
  unitName?: string | null;
  /** 1 is 100%. */
  process?: number | string | null;
  /** Six digits after a "#". */
  color?: string | null;
  timeInfo?: string | null;
  /** 3: reached. */
  status?: number | string | null;
  /**
   * Matters only for a reached target; when missing or empty, a built-in picture takes its place.
   */
  reachIcon?: string | null;
}

export interface TargetCardProps {
  data?: TargetRecord | null;
  /**
   * Called without arguments, so the press event doesn't leak out. A caller with several cards has
   * to bind the target itself.
   */
  onClickMore?: () => void;
  /**
   * Comes after the card's own box style and so wins over it.
   */
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * Keyed by the names in looks, which makes those names part of the component's interface:
   * renaming one breaks callers that style it.
   */
  styles?: NamedParts<typeof looks>;
}

/** A target and its progress. */
export function TargetCard({ onClickMore, style, ...props }: TargetCardProps) {
  // Null data still draws the card, with its texts empty and its bar at the smallest width.
  const data = props.data ?? {};
  const styles = useNamedParts(looks, props.styles);
  // One colour serves the tags, the filled bar, its paler track and the value of a target that is
  // just met. Without it the named styles apply unchanged. The progress goes through filledWidth,
  // where 0.5 gives 0.9 × 50 + 10, so 55%, and 0 gives a fixed width of 12.
  const { process, color } = data;
  const tags = entriesOf(data.tagList);
  return (
    <View style={[styles.boxView, style]}>
      {Number(data.status) === 3 && (
        <FastImage source={{ uri: data.reachIcon || pictures.targetReached }} style={styles.reachIcon} />
      )}
      <View style={styles.headerView}>
        <View style={styles.headerLeft}>
          <Text numberOfLines={1} style={[tags.length > 0 ? besideTags : { flexShrink: 1 }, styles.title]}>
            {data.titleName}
          </Text>
          <View style={styles.tagBox}>
            {tags.map((tag, index) => (
              <View key={index} style={[styles.tagView, color ? { backgroundColor: color } : null]}>
                <Text style={styles.tagText}>{tag}</Text>
              </View>
            ))}
          </View>
        </View>
        {data.showMore ? (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={14}
            style={styles.moreBox}
            onPress={() => onClickMore?.()}
          >
            <Text style={styles.moreText}>查看详情</Text>
            <CommonIcon name="ic_arrow_right" size={12} color="$text_color_hint" style={styles.rightIcon} />
          </TouchableOpacity>
        ) : null}
      </View>
      <View style={styles.bottomView}>
        <Text style={styles.name}>{data.name}</Text>
        <View style={styles.valueView}>
          <Text style={[styles.currentText, process === 1 && color ? { color } : null]}>{data.current}</Text>
          <Text style={styles.totalText}>
            {data.total}
            {data.unitName}
          </Text>
        </View>
        <View style={styles.cProgressStyle}>
          <View style={styles.row2Box}>
            <View style={[styles.barBox, color ? { backgroundColor: paleColour(color) } : null]}>
              <View
                style={[
                  styles.bar,
                  { width: filledWidth(process) },
                  color ? { backgroundColor: color } : null,
                ]}
              />
            </View>
          </View>
        </View>
        <Text style={styles.timeText}>{data.timeInfo}</Text>
      </View>
    </View>
  );
}

/** The tags wrap before a title of usual length is cut off. */
const besideTags = { flexShrink: 0, maxWidth: '60%' } as const;

/**
 * The badge is positioned absolutely and comes first in the card, so the header and the figures
 * are painted over it. barBox has no height of its own and takes the 12 of the bar inside it,
 * which is also the bar's smallest width.
 */
const looks = CStyleSheet.create({
  boxView: { marginHorizontal: 12, borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  reachIcon: { position: 'absolute', top: 42, right: 84, width: 92, height: 68 },
  headerView: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: '$border_color',
  },
  headerLeft: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { color: '$text_color', fontSize: '$font_size' },
  tagBox: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  tagView: {
    flexShrink: 1,
    marginLeft: 8,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: '$borderRadius_s',
  },
  tagText: { color: '$text_color_revert', fontSize: '$font_size_hint' },
  moreBox: { marginLeft: 8, flexDirection: 'row', alignItems: 'center' },
  moreText: { color: '$text_color_hint', fontSize: '$font_size_tag' },
  rightIcon: { marginLeft: 2 },
  bottomView: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  name: { color: '$text_color', fontSize: '$font_size_hint' },
  valueView: {
    marginTop: 8,
    flexDirection: 'row',
    // The figures wrap when they don't fit beside each other.
    flexWrap: 'wrap',
    columnGap: 8,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  currentText: { color: '$text_color', fontSize: '$font_size_xl' },
  totalText: { color: '$text_color_secondary', fontSize: '$font_size_hint' },
  cProgressStyle: { marginTop: 8 },
  row2Box: { flexDirection: 'row' },
  barBox: { flex: 1, borderRadius: '$borderRadius_l' },
  bar: { height: 12, borderRadius: '$borderRadius_l' },
  timeText: { marginTop: 12, color: '$text_color_secondary', fontSize: '$font_size_hint' },
});
