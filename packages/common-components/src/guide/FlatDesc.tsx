import type { StyleProp, ViewStyle } from 'react-native';
import { CStyleSheet, Text, View } from '../primitivesIndex';
import type { Themed } from '../theme/resolve';

interface Props {
  data?: string | readonly string[];
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Texts one below the other, without a card. */
export const FlatDesc = ({ data = [], style }: Props) => (
  <View style={style}>
    {[data].flat().map((text, index) => (
      <Text key={index} style={styles.text}>{`${text} `}</Text>
    ))}
  </View>
);

const styles = CStyleSheet.create({
  text: {
    margin: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 4,
    fontSize: '$font_size',
    color: '$text_color_revert | 0.8',
  },
});
