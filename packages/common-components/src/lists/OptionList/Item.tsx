/*
 * Draws a row of an option list, and wraps that row in a touchable for lists that react to a
 * press. The touchable keeps `onPress` and hands all other props to the row, so the look, the
 * accessibility state and the value given to the handler come from the same `chosed` flag. Neither
 * part holds state: the mark changes when the owner passes a new flag.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

/**
 * The drop-down also calculates its starting offset from this number, so both change together. The
 * line under a row is not included.
 */
export const itemHeight = 46;

export interface ItemProps {
  label?: string;
  chosed?: boolean;
  showIconOnChose?: boolean;
  showLine?: boolean;
  /**
   * The height of the row is fixed, so more lines have to fit into the same 46.
   */
  numberOfLines?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
}

/** A row of a list of options; the chosen one is bold, coloured and ticked. */
export function Item(props: ItemProps) {
  const { label = '', chosed = false, showIconOnChose = true, showLine = true, numberOfLines = 1 } = props;
  // Names of theme colours, not colours. The tick takes the same one as the label.
  const color = chosed ? '$primary_color' : '$text_color';
  return (
    <View style={[styles.box, props.style]}>
      <View style={styles.row}>
        <Text
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          style={[styles.label, { color, fontWeight: chosed ? 'bold' : 'normal' }, props.textStyle]}
        >
          {label}
        </Text>
        {showIconOnChose && chosed && <CommonIcon name="ic_tick" size={14} color={color} />}
      </View>
      {showLine && <View style={styles.line} />}
    </View>
  );
}

interface TouchItemProps extends ItemProps {
  /** Called with whether the row is chosen already, so that the caller can ignore the press. */
  onPress?: (chosed: boolean) => void;
}

/**
 * Passes on the flag as it was before the press; a missing one counts as `false`.
 */
export const TouchItem = ({ onPress, ...props }: TouchItemProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: props.chosed ?? false }}
    onPress={() => onPress?.(props.chosed ?? false)}
  >
    <Item {...props} />
  </TouchableOpacity>
);

const styles = CStyleSheet.create({
  box: { width: '100%', backgroundColor: '$container_bg_color' },
  row: { height: itemHeight, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingRight: 16, fontSize: '$font_size' },
  line: { height: 0.5, marginLeft: 16, backgroundColor: '$border_color' },
});
