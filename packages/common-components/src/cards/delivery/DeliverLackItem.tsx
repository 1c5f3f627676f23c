/*
 * Draws a tinted box with a title, a description and an arrow, all in one theme colour, and makes
 * the whole of it pressable. Nothing is drawn for a missing or empty record, so a parent can pass
 * its field on unchecked. `style` changes the inner tinted box, while the margins around it belong
 * to the `wrap` part.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { TouchBox } from '../../layout/TouchBox/TouchBox';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  /**
   * `arrow` counts as true when missing or `null`; only an explicit `false` or 0 hides it.
   */
  data?: { title?: string | null; desc?: string | null; arrow?: boolean | number | null } | null;
  /**
   * Called without the press event. When it is left out, the touchable gets `undefined` and not an
   * empty wrapper.
   */
  onPress?: () => void;
  /** The style of the tinted box. */
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

/** Says which goods are short. */
export function DeliverLackItem({ data, onPress, style, styles }: Props) {
  // Runs before the check for an empty record, as a hook may not be skipped in some renders.
  const { wrap, innerWrap, title, desc } = useNamedParts(looks, styles);
  if (!data || isEmpty(data)) return null;
  return (
    <TouchBox
      accessibilityRole="button"
      activeOpacity={0.7}
      style={wrap}
      onPress={onPress && (() => onPress())}
    >
      <View style={[innerWrap, style]}>
        <View style={{ flexShrink: 1 }}>
          <Text style={title}>{data.title}</Text>
          <Text style={desc}>{data.desc}</Text>
        </View>
        {(data.arrow ?? true) ? (
          <CommonIcon
            name="ic_arrow_right"
            size={16}
            color="$supplementary_colorTwo"
            style={{ marginLeft: 4, marginRight: -4 }}
          />
        ) : null}
      </View>
    </TouchBox>
  );
}

/**
 * `wrap` keeps the box 16 away from the card's sides; `innerWrap` carries the tint and puts the
 * arrow at the far end. The text column may shrink, so long texts wrap instead of pushing the
 * arrow out.
 */
const looks = CStyleSheet.create({
  wrap: { marginTop: 8, paddingHorizontal: 16 },
  innerWrap: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '$supplementary_colorTwo|0.15',
  },
  title: {
    marginBottom: 4,
    color: '$supplementary_colorTwo',
    fontSize: '$font_size_sm',
    fontWeight: 'bold',
  },
  desc: { color: '$supplementary_colorTwo', fontSize: '$font_size_sm' },
});
