/*
 * Draws one chip with its label and a close mark inside it. The caller's styles stand after the
 * built-in ones in both style arrays, so they can override size, margins and colours.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Chip, ChipCloseMark } from '../../display/Chip/Chip';
import { CStyleSheet } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  label?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  onPress?: () => void;
  /**
   * Goes to the close mark, while `onPress` goes to the chip around it, so taking a chip away and
   * choosing it are reported separately.
   */
  onPressDelete?: () => void;
}

/** A small chip that can be taken away. */
export const CheckListTag = ({ label, style, textStyle, onPress, onPressDelete }: Props) => (
  <Chip
    label={label}
    activeOpacity={1}
    style={[styles.tag, style]}
    textStyle={[styles.label, textStyle]}
    onPress={onPress}
  >
    <ChipCloseMark
      color="$text_color_revert"
      label={label}
      hitSlop={{ top: 3, bottom: 3, right: 3, left: 5 }}
      onPress={onPressDelete}
    />
  </Chip>
);

const styles = CStyleSheet.create({
  tag: {
    height: 16,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_s',
    backgroundColor: '$primary_color',
  },
  label: { fontSize: '$font_size_hint', marginRight: 3, color: '$text_color_revert' },
});
