import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Tokens, useTokens } from '../theme';

/** Styles of the plain cell. A column's `render` may return them instead of content. */
export interface CellLook {
  cellStyle?: StyleProp<ViewStyle>;
  cellTextStyle?: StyleProp<TextStyle>;
  /** Its `borderColor` colours the corner. */
  rankStyle?: StyleProp<ViewStyle>;
  rankTextStyle?: StyleProp<TextStyle>;
}

const rankColours: (keyof Tokens)[] = [
  '$global_base',
  '$global_base_1',
  '$global_base_2',
  '$global_base_3',
  '$global_base_4',
];

interface RankCornerProps {
  index: number;
  look?: CellLook;
  corner: StyleProp<ViewStyle>;
  text: StyleProp<TextStyle>;
}

/** The number of a leading row in a coloured corner of its cell. */
export function RankCorner({ index, look, corner, text }: RankCornerProps) {
  const tokens = useTokens();
  const own = StyleSheet.flatten(look?.rankStyle)?.borderColor;
  const colour = own ?? (tokens[rankColours[index] ?? '$global_base_4'] as string);
  const ground = own
    ? (StyleSheet.flatten(look?.cellStyle)?.backgroundColor ?? 'transparent')
    : 'transparent';
  return (
    <View
      style={[
        corner,
        look?.rankStyle,
        {
          borderRightColor: colour,
          borderBottomColor: colour,
          borderTopColor: ground,
          borderLeftColor: ground,
        },
      ]}
    >
      <Text style={[text, look?.rankTextStyle]}>{index + 1}</Text>
    </View>
  );
}
