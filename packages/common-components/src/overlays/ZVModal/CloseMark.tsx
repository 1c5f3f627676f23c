/*
 * Draws a pressable mark for closing, with the look and the place left to the caller.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Label } from './Label';

interface Props {
  wrapStyle: StyleProp<Themed<ViewStyle>>;
  /**
   * Applies to a text icon only, because `Label` leaves elements unstyled.
   */
  style: StyleProp<Themed<TextStyle>>;
  /** Replaces the "×". */
  icon?: ReactNode;
  onPress?: () => void;
}

/**
 * `hitSlop` extends the touch area by 10 on each side of the small mark.
 */
export const CloseMark = ({ wrapStyle, style, icon = '×', onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="关闭"
    hitSlop={10}
    style={wrapStyle}
    onPress={onPress}
  >
    <Label style={style}>{icon}</Label>
  </TouchableOpacity>
);
