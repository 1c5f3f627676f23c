/*
 * Draws one pressable row with a label and, after it, a radio mark. The row holds no state:
 * `isChosen` decides the label's colour, the mark and the state told to a screen reader, and a
 * press only calls `onPress`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  label?: string;
  /**
   * A chosen row has its mark whether or not `showsRing` is set.
   */
  isChosen: boolean;
  /** Shows an empty ring while the row isn't chosen. */
  showsRing?: boolean;
  onPress: () => void;
  /**
   * Follows the row's own style, so its values win.
   */
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * Stands last in the label's styles, so a colour given here also replaces the one of a chosen
   * row.
   */
  textStyle?: StyleProp<Themed<TextStyle>>;
}

/** A row to choose, beside the menu at a panel's left. */
export const OptionRow = ({ label, isChosen, showsRing, onPress, style, textStyle }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: isChosen }}
    activeOpacity={1}
    style={[styles.row, style]}
    onPress={onPress}
  >
    <Text style={[styles.label, isChosen && styles.chosen, textStyle]}>{label}</Text>
    {(isChosen || showsRing) && (
      <CommonIcon
        name={isChosen ? 'ic_radio' : 'ic_radio_unchecked'}
        size={18}
        color={isChosen ? '$primary_color' : '$text_color_hint'}
        style={styles.mark}
      />
    )}
  </TouchableOpacity>
);

const styles = CStyleSheet.create({
  row: {
    minHeight: 52,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
  },
  label: { flex: 1, fontSize: '$font_size', color: '$text_color_secondary' },
  chosen: { color: '$primary_color' },
  mark: { marginLeft: 8 },
});
