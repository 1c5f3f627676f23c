/*
 * Draws a title, a message and optional extra content in a box whose colours follow `type`. An
 * empty title or message takes no space.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { alertStyles } from './styles';

interface AlertProps {
  type?: 'default' | 'error' | 'important';
  title?: string;
  msg?: string;
  wrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  msgStyle?: StyleProp<TextStyle>;
  styles?: StyleOverrides;
  /** Drawn after the texts. */
  right?: ReactNode;
}

/** A message box in the page, in one of three tones. */
export function Alert({
  type = 'default',
  title,
  msg,
  wrapperStyle,
  titleStyle,
  msgStyle,
  styles,
  right,
}: AlertProps) {
  const parts = useThemedStyles(alertStyles, styles);
  // The style names are built from `type`: 'error' takes `errorText` and `errorWrapper`. The
  // caller's own styles come last in each list, so they win over the tone.
  const tone = parts[`${type}Text`];
  return (
    <View accessibilityRole="alert" style={[parts.wrapper, parts[`${type}Wrapper`], wrapperStyle]}>
      {title ? <Text style={[parts.title, tone, titleStyle]}>{title}</Text> : null}
      {msg ? <Text style={[parts.msg, tone, msgStyle]}>{msg}</Text> : null}
      {right}
    </View>
  );
}
