/*
 * Draws a number in a small rounded box, with the caller's styles last so that they override its
 * own.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  /**
   * A 0 is drawn too, so callers decide whether to show the badge; `LeftMenu` leaves it out then.
   */
  count: number;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
}

/** How many are chosen, beside a name. */
export const CountBadge = ({ count, style, textStyle }: Props) => (
  <View style={[styles.box, style]}>
    <Text style={[styles.count, textStyle]}>{count}</Text>
  </View>
);

/**
 * The height is fixed but the width is only a minimum, so longer numbers widen the box.
 */
const styles = CStyleSheet.create({
  box: {
    height: 12,
    minWidth: 12,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primary_color | 0.1',
  },
  count: { color: '$primary_color', fontSize: '$font_size_tag', includeFontPadding: false },
});
