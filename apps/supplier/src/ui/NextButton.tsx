/*
 * Draws a coloured bar with a touch area filling it. The bar takes its colour from the theme and
 * the touch area handles the press. While disabled, it drops the handler and stays at full opacity
 * when touched.
 */
import type { ReactNode } from 'react';
import {
  type Insets,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { componentConstants } from './page/componentConstants';
import { type PageTheme, withTheme } from './page/theme';

interface Props {
  /** A text, or elements. */
  children?: ReactNode;
  onPress?: () => void;
  /** Ignores taps but looks the same. */
  disabled?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Styles the touch area inside the bar, while `style` goes to the bar itself.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Used only if the content is a plain string; elements bring their own style.
   */
  textStyle?: StyleProp<TextStyle>;
  /**
   * Set on both the bar and the touch area inside it.
   */
  hitSlop?: Insets;
  theme?: PageTheme;
}

/** A button as wide as the page, which leads to the next step. */
export const NextButton = withTheme(function NextButton({
  children = '下一步',
  onPress,
  disabled = false,
  activeOpacity = componentConstants.ACTIVE_OPACITY,
  style,
  contentContainerStyle,
  textStyle,
  hitSlop,
  theme,
}: Props) {
  // `style` comes after this colour in the list, so a background given there wins.
  const ground = { backgroundColor: theme?.primaryColor ?? componentConstants.COLOR_THEME };
  return (
    <View style={[styles.box, ground, style]} hitSlop={hitSlop}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        style={[styles.touch, contentContainerStyle]}
        activeOpacity={disabled ? 1 : activeOpacity}
        onPress={disabled ? undefined : onPress}
        hitSlop={hitSlop}
      >
        {typeof children === 'string' ? <Text style={[styles.text, textStyle]}>{children}</Text> : children}
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { height: 45, overflow: 'hidden' },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'white' },
});
