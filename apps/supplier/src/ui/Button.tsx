/*
 * Draws a centred text that fades while pressed. It is memoized, so a parent that passes a new
 * `onPress` or style object at each render makes it render again.
 */
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

interface Props {
  title?: string;
  /**
   * Goes to the text; `containerStyle` goes to the touchable and can override its centring.
   */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Ignores taps but looks the same. */
  disabled?: boolean;
  /**
   * The opacity while pressed; 1 gives no visible response.
   */
  activeOpacity?: number;
}

/** A touchable line of text. */
export const Button = memo(function Button(props: Props) {
  const { title, style, containerStyle, onPress, disabled = false, activeOpacity = 0.8 } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.container, containerStyle]}
      onPress={onPress}
      disabled={disabled}
      activeOpacity={activeOpacity}
    >
      <Text style={style}>{title}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } });
