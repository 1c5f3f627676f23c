/*
 * Draws a short label as a chip in the colours its record brings, each of which may be missing. It
 * is a button only if `onPress` is given, and a plain view otherwise.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitivesIndex';
import type { Themed } from '../theme/resolve';

/** A tag as servers send it. */
export interface TagRecord {
  name?: string;
  style?: { bg_color?: string; border_color?: string; font_color?: string } | null;
}

/**
 * `Data` is generic so that `onPress` hands back the caller's own record type, with its further
 * fields.
 */
interface Props<Data extends TagRecord> {
  data: Data;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  onPress?: (data: Data) => void;
}

/** A small chip in the server's colours. */
export function Tag<Data extends TagRecord>({ data, style, textStyle, onPress }: Props<Data>) {
  const { bg_color, border_color, font_color } = data.style ?? {};
  // Later styles win: the record's colours override the caller's style, which overrides the
  // chip's. The border gets its width only together with a colour.
  const look = [
    styles.chip,
    style,
    bg_color ? { backgroundColor: bg_color } : null,
    border_color ? { borderColor: border_color, borderWidth: 1 } : null,
  ];
  const name = <Text style={[textStyle, font_color ? { color: font_color } : null]}>{data.name}</Text>;
  if (!onPress) return <View style={look}>{name}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" style={look} onPress={() => onPress(data)}>
      {name}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  chip: {
    height: 16,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_s',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
