/*
 * Turns a server's tag record into a chip, with the record's colours laid over the default look
 * and the caller's styles. A press hands the whole record back to the caller.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Chip } from '../Chip/Chip';

/** A tag as servers send it. */
export interface TagRecord {
  name?: string;
  style?: { bg_color?: string; border_color?: string; font_color?: string } | null;
}

interface Props<Data extends TagRecord> {
  data: Data;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  onPress?: (data: Data) => void;
}

/** A small chip in the server's colours. */
export function Tag<Data extends TagRecord>({ data, style, textStyle, onPress }: Props<Data>) {
  // A missing style or colour leaves the look beneath it unchanged. The colours stand last in the
  // style lists, so they win over the caller's, and a border is added only with its colour.
  const { bg_color, border_color, font_color } = data.style ?? {};
  return (
    <Chip
      label={data.name}
      style={[
        styles.chip,
        style,
        bg_color ? { backgroundColor: bg_color } : null,
        border_color ? { borderColor: border_color, borderWidth: 1 } : null,
      ]}
      textStyle={[textStyle, font_color ? { color: font_color } : null]}
      onPress={onPress && (() => onPress(data))}
    />
  );
}

const styles = CStyleSheet.create({
  chip: {
    height: 16,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_s',
  },
});
