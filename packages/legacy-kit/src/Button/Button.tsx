/*
 * Merges the themed parts for a size and a type with the caller's props into a Pressable around a
 * Text. `useThemedStyles` gives the parts from `buttonStyles`, and in both style lists a later
 * entry wins over an earlier one. The remaining Pressable props are spread before `disabled` and
 * `onPress`, so they can replace the accessibility role but not those two.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { buttonStyles } from './styles';

export interface ButtonProps extends Omit<PressableProps, 'style' | 'onPress' | 'children' | 'disabled'> {
  size?: 'large' | 'normal' | 'small';
  type?: 'default' | 'primary' | 'important';
  radius?: boolean;
  disabled?: boolean;
  /** The style while disabled. By default the button is then half transparent. */
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
  /** Sizes in points; anything but a number is ignored. */
  width?: number | string;
  height?: number | string;
  fontSize?: number | string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides;
  onPress?: () => void;
  /** The label. */
  children?: ReactNode;
}

const dimmed = { opacity: 0.5 };
/**
 * Drops texts such as "100%" and keeps 0, which a plain truth test would lose.
 */
const isNumber = (value: unknown): value is number => typeof value === 'number';

export function Button({
  size = 'normal',
  type = 'default',
  radius = true,
  disabled = false,
  disabledStyle,
  disabledTextStyle,
  width,
  height,
  fontSize,
  style,
  textStyle,
  styles,
  onPress,
  children,
  ...touch
}: ButtonProps) {
  const parts = useThemedStyles(buttonStyles, styles);
  // The caller's `style` comes last, so it beats the sizes and the disabled look. `disabledStyle`
  // takes the place of `dimmed` instead of adding to it, so the half transparency goes away with
  // it.
  return (
    <Pressable
      accessibilityRole="button"
      {...touch}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        parts.wrapper,
        parts[`${size}Raw`],
        parts[`${type}Raw`],
        disabled && (disabledStyle ?? dimmed),
        radius && parts.radius,
        isNumber(height) && { height },
        isNumber(width) && { width },
        style,
      ]}
    >
      <Text
        style={[
          parts[`${size}RawText`],
          parts[`${type}RawText`],
          disabled && disabledTextStyle,
          isNumber(fontSize) && { fontSize },
          textStyle,
        ]}
      >
        {children}
      </Text>
    </Pressable>
  );
}
