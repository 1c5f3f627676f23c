/*
 * Draws a touchable box whose colours come from `config`, or else from the table of types. The
 * colour for the label is split off from those for the box, and the caller's styles come last in
 * both, so they win over the defaults.
 */
import { type ComponentProps, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { themeSize } from '../../theme/sizes';
import { type ButtonColours, type ButtonType, buttonTypes, isDisabledType } from './types';

export interface ButtonProps extends Omit<ComponentProps<typeof TouchableOpacity>, 'children'> {
  /** Servers send null for the default type. */
  type?: ButtonType | null;
  /** Replaces the colours of the type. */
  config?: ButtonColours;
  /** The label; an element is drawn as it is. */
  children?: ReactNode;
  /**
   * Has no effect on a label that is an element.
   */
  textStyle?: StyleProp<Themed<TextStyle>>;
  /**
   * Above 1, the label also gets the theme's line height.
   */
  numberOfLines?: number;
  /**
   * 0 means the theme's corner, just like leaving it out.
   */
  radius?: number;
}

/** The library's push button, in one of ten looks. */
export function Button(props: ButtonProps) {
  const { type: given, config, children, textStyle, numberOfLines = 1, radius, style, ...rest } = props;
  const type = given ?? 'primary';
  // `config` replaces the type's colours as a whole and isn't merged with them: a config with only
  // `color` leaves the box without a ground. A type that isn't in the table looks like `primary`.
  const { color, ...ground } = config ?? buttonTypes[type] ?? buttonTypes.primary;
  const lineHeight = numberOfLines > 1 && { lineHeight: themeSize.$font_size_line_height };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      {...rest}
      disabled={rest.disabled ?? isDisabledType(type)}
      style={[ground, { borderRadius: radius || '$borderRadius_m' }, styles.box, StyleSheet.flatten(style)]}
    >
      {isValidElement(children) ? (
        children
      ) : (
        <Text
          numberOfLines={numberOfLines}
          style={[{ color, fontSize: '$font_size' }, lineHeight, textStyle]}
        >
          {children}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * These follow the colours and corners but precede the caller's style, which can therefore change
 * the height.
 */
const styles = CStyleSheet.create({
  box: { height: 49, alignItems: 'center', justifyContent: 'center' },
});
