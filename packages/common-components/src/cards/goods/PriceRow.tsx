/*
 * Draws a price, optionally with tags in front of it and a note behind it. The tags go through
 * `FoldingTags` with folding turned off, so they stay in one line without an arrow. The note is
 * nested in the price's text, so both wrap as one paragraph and share the limit on lines.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import type { TagRecord } from '../../display/Tag/Tag';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import type { Themed } from '../../theme/resolve';
import { FoldingTags } from './FoldingTags';

export interface PriceRecord {
  label?: string | null;
  color?: string | null;
  desc?: string | null;
  descColor?: string | null;
  /** The maximum number of lines. */
  lines?: number | null;
  tags?: readonly TagRecord[] | null;
}

/**
 * Lets the goods card accept replacements for these parts and pass them through to each row.
 */
export type PriceStyles = NamedParts<typeof looks>;

interface Props {
  data?: PriceRecord | null;
  hidePriceTag?: boolean;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: PriceStyles;
}

/** A price with its tags and a note. */
export function PriceRow({ data, hidePriceTag, style, ...props }: Props) {
  const { priceBox, textPrice, testDesc } = useNamedParts(looks, props.styles);
  const { theme } = useTheme();
  // Comes after the hooks, which have to run in the same order even when there is no price.
  if (!data) return null;
  // `lines` may be null, but the text expects undefined for no limit, so it is converted below.
  const { label, color, desc, descColor, lines, tags } = data;
  return (
    <View style={[priceBox, style]}>
      {entriesOf(tags).length > 0 && !hidePriceTag && (
        <View style={{ height: 20, justifyContent: 'center' }}>
          <FoldingTags data={tags} theme={theme} foldable={false} style={{ marginRight: 4 }} />
        </View>
      )}
      <Text numberOfLines={lines ?? undefined} style={[textPrice, color ? { color } : null]}>
        {label}
        {!isEmpty(desc) && (
          <Text style={[testDesc, descColor ? { color: descColor } : null]}>{`  ${desc}`}</Text>
        )}
      </Text>
    </View>
  );
}

/**
 * The line height of 20 matches the box around the tags, so tags 14 high sit level with the first
 * line, with 3 above and below. The note sets its weight back to normal because nested text
 * inherits the bold of the price.
 */
const looks = CStyleSheet.create({
  priceBox: { flexDirection: 'row' },
  textPrice: {
    flexShrink: 1,
    marginRight: 4,
    color: '$text_color',
    fontSize: '$font_size',
    fontWeight: 'bold',
    lineHeight: 20,
  },
  testDesc: { color: '$text_color_sub', fontSize: '$font_size_hint', fontWeight: 'normal', lineHeight: 20 },
});
