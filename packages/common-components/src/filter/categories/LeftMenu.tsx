/*
 * Draws a menu entry with a label and, if something is chosen under it, a count. The current entry
 * also gets its own background, text colour and a bar at the left. The caller's `styles` are
 * merged with `looks` part by part, whereas `style` applies to the whole entry.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { CountBadge } from './CountBadge';

interface Props {
  label?: string;
  /** How many are chosen under this entry. */
  count?: number;
  /**
   * Also tells screen readers that the tab is selected.
   */
  isCur?: boolean;
  /** Longer labels are cut to this many characters. */
  maxLength?: number;
  onPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * The allowed names come from `looks`, so a part added there can be styled by callers at once.
   */
  styles?: { [Part in keyof typeof looks]?: Themed<TextStyle> };
}

/** An entry of the menu at a panel's left, which leads to its part of the panel. */
export function LeftMenu({ count, isCur = false, maxLength, onPress, style, ...props }: Props) {
  const parts = useDeepMerge<Record<keyof typeof looks, object>>(looks, props.styles);
  const label = props.label ?? '';
  // With a `maxLength` of 5, a label of 5 characters stays whole, and one of 6 becomes its first 4
  // and "...".
  const isCut = maxLength !== undefined && label.length > maxLength;
  // The count goes through `Boolean`, because a bare 0 would be rendered as text outside a `Text`,
  // which React Native rejects.
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityState={{ selected: isCur }}
      activeOpacity={0.6}
      style={[parts.category, isCur && parts.curCategoryBox, style]}
      onPress={onPress}
    >
      {isCur && <View style={bar} />}
      <Text style={[labelLook, isCur ? parts.textActiveCategory : parts.textUnActiveCategory]}>
        {isCut ? `${label.slice(0, maxLength - 1)}...` : label}
      </Text>
      {Boolean(count) && <CountBadge count={count!} style={parts.countBox} textStyle={parts.textCount} />}
    </TouchableOpacity>
  );
}

/**
 * Placed absolutely, so the label doesn't shift when an entry becomes the current one.
 */
const bar = {
  position: 'absolute',
  left: 0,
  top: 0,
  bottom: 0,
  width: 4,
  backgroundColor: '$primary_color',
} as const;
/**
 * Lets a long label shrink instead of pushing the badge out of the row.
 */
const labelLook = { flexShrink: 1, fontSize: '$font_size' } as const;

/**
 * `textCount` is empty but must stay, since its name lets callers style the badge's text.
 */
const looks = CStyleSheet.create({
  category: {
    minHeight: 52,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
  },
  curCategoryBox: { backgroundColor: '$container_bg_color' },
  textActiveCategory: { color: '$primary_color' },
  textUnActiveCategory: { color: '$text_color' },
  countBox: { marginLeft: 4 },
  textCount: {},
});
