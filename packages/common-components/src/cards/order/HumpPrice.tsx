/*
 * Splits a price at its decimal point and draws the part before it in a size of its own.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { Text } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props extends ComponentProps<typeof Text> {
  price?: number | string | null;
  /** The style of the yuan. */
  importStyle?: StyleProp<Themed<TextStyle>>;
}

/** A price whose yuan stand out from its cents. */
export function HumpPrice({ price, style, importStyle, ...props }: Props) {
  if (isEmpty(price)) return null;
  // The digits stay as they arrive, without rounding: 12.345 gives '12' and '345', and 0.5 reads
  // 0.5. A price without a point has no second part and gets '00', so 8 reads 8.00.
  const [yuan, cents] = String(price).split('.');
  return (
    <Text {...props} style={[{ fontSize: '$font_size_tag' }, style]}>
      {'¥ '}
      <Text style={[{ fontSize: '$font_size_sm' }, importStyle]}>{yuan}</Text>
      {`.${cents || '00'}`}
    </Text>
  );
}
