/*
 * Draws coupons as ticket-shaped chips in a wrapping row. `CouponTags` lays out the row and turns
 * a press on a chip into a call with the coupon and its index; `CouponTag` draws one chip and can
 * be used alone. Colours from the coupon's own record go last in the style lists, so they win over
 * those of the caller and the theme.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import type { TagRecord } from '../../display/Tag/Tag';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type TagsProps, tagTextSize } from './FoldingTags';

/** Coupons in a row that wraps. */
export function CouponTags<Coupon extends TagRecord>(props: TagsProps<Coupon>) {
  const { data, style, theme, onPress, tagStyle, tagTextStyle } = props;
  const coupons = entriesOf(data);
  // Without coupons the row goes away entirely, including the margins the caller passes in
  // `style`.
  if (coupons.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {coupons.map((coupon, index) => (
        <CouponTag
          key={index}
          data={coupon}
          style={[styles.place, { marginRight: index < coupons.length - 1 ? 8 : 0 }, tagStyle]}
          textStyle={[tagTextSize(theme), tagTextStyle]}
          onPress={onPress && (() => onPress(coupon, data!.indexOf(coupon)))}
        />
      ))}
    </View>
  );
}

interface Props<Coupon> {
  data: Coupon;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  onPress?: (coupon: Coupon) => void;
}

/** A chip in the shape of a ticket. */
export function CouponTag<Coupon extends TagRecord>({ data, style, textStyle, onPress }: Props<Coupon>) {
  const { bg_color, border_color, font_color } = data.style ?? {};
  // The chip and both notches share this colour, because the rings of the notches continue the
  // chip's outline.
  const border = border_color ? { borderColor: border_color } : null;
  const chip = (
    <View style={[styles.chip, style, bg_color ? { backgroundColor: bg_color } : null, border]}>
      <View style={[styles.notch, { left: -6 }, border]} />
      <View style={[styles.notch, { right: -6 }, border]} />
      <View style={[styles.cover, { left: -8 }]} />
      <View style={[styles.cover, { right: -8 }]} />
      <Text style={[styles.text, textStyle, font_color ? { color: font_color } : null]}>{data.name}</Text>
    </View>
  );
  // Without `onPress` the chip stays a plain view, so it isn't announced as a button. `CouponTags`
  // therefore passes undefined on instead of wrapping it in a function.
  return onPress ? (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress(data)}>
      {chip}
    </TouchableOpacity>
  ) : (
    chip
  );
}

/**
 * A notch is a ring 10 wide that starts 6 left of the chip's inner edge, so it spans −6 to 4. The
 * cover spans −8 to −1 and ends where the chip's border, 1 wide, begins, which leaves only the
 * inner arc visible. Both are filled with `$container_bg_color`, so the chip has to stand on that
 * background. Vertically, 1 + 10 + 1 fills the 12 between the borders.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start' },
  place: { height: 14, marginBottom: 10, paddingHorizontal: 7 },
  chip: {
    height: 14,
    paddingHorizontal: 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$warning_color',
  },
  notch: {
    position: 'absolute',
    top: 1,
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: '$warning_color',
    borderRadius: 6,
    backgroundColor: '$container_bg_color',
  },
  text: { color: '$warning_color', lineHeight: 12 },
  // Hides the outer half of a notch's ring.
  cover: { position: 'absolute', top: 1, width: 7, height: 10, backgroundColor: '$container_bg_color' },
});
