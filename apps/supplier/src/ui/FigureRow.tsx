import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { blocks } from './theme/blocks';
import { color } from './theme/color';
import { colors } from './theme/colors';

interface Figure {
  label: string;
  value?: string | null;
  /** The total of the other figures. */
  isMain?: boolean;
}

interface Props {
  figures: Figure[];
  style?: StyleProp<ViewStyle>;
}

/** Amounts with their labels above, in equally wide columns, so that those of several cards line up. */
export function FigureRow({ figures, style }: Props) {
  const { width, fontScale } = useWindowDimensions();
  // The number of characters that fit into one of four columns at the usual size.
  const mostLetters = Math.max(8, width / fontScale / 40);
  const isTight = figures.length > 3 && figures.some(({ value }) => (value?.length ?? 0) > mostLetters);
  const size: StyleProp<TextStyle> = isTight && styles.tight;
  return (
    <View style={[styles.row, style]}>
      {figures.map(({ label, value, isMain }) => (
        <View key={label} style={styles.figure}>
          <Text style={[blocks.grey, styles.label]}>{label}</Text>
          <Text style={[styles.value, size, isMain && styles.main]} numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  figure: { flex: 1, gap: 4 },
  label: { fontSize: 12, lineHeight: 17 },
  value: {
    // Keeps a long amount, which shrinks to fit, apart from the next one.
    paddingRight: 4,
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: color.fontColor,
  },
  tight: { fontSize: 12 },
  main: { fontWeight: '600', color: colors.$moneyColor },
});
