/*
 * Wraps a 12-point icon in a labelled button and leaves the clearing itself to `onPress`.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { RemoteIcon } from './RemoteIcon';

interface ClearButtonProps {
  /**
   * Extends the touch area beyond the button's edges without changing the layout.
   */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The button that clears a text field. */
export const ClearButton = ({ hitSlop, style, onPress }: ClearButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="清除"
    hitSlop={hitSlop}
    style={style}
    onPress={onPress}
  >
    <RemoteIcon icon="/icon/new/icon_close_circle" size={12} />
  </Pressable>
);
