import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type Decimal, yuan } from '../../../core/format/decimals';

interface Props {
  value: Decimal;
  /** The font sizes of the yuan, and of the cents with their point. */
  sizes: [yuan: number, cents: number];
  style?: StyleProp<TextStyle>;
}

/** An amount whose yuan are larger than its cents. */
export function SplitAmount({ value, sizes: [large, small], style }: Props) {
  const [whole, cents] = yuan(value).split('.');
  return (
    <Text style={[styles.figures, style, { fontSize: large }]}>
      {whole}
      <Text style={{ fontSize: small }}>.{cents}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
