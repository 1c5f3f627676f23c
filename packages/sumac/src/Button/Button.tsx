/*
 * Draws a button as two layers: an outer touchable that takes presses and an inner view that
 * paints the fill and holds the icon or spinner and the label. `type` and `size` pick rows from
 * the tables in `./styles`, whose entries are names that are then looked up in the themed styles
 * and tokens. Both layers get the same corner, size and width, so that the pressed area matches
 * the painted one.
 */
import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  Text,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Gradient } from '../Gradient/Gradient';
import { Icon, type IconName } from '../Icon/Icon';
import { Loading } from '../Loading/Loading';
import { buttonLooks, buttonSizes, buttonStyles } from './styles';

type ButtonFill = string | string[] | { colors: string[]; direction?: 'row' | 'column' };

export interface ButtonProps {
  type?: keyof typeof buttonLooks;
  radius?: 'full' | number;
  size?: keyof typeof buttonSizes;
  /** Shows a spinner before the label and takes no presses. */
  loading?: boolean;
  /** As wide as its content, in place of the size's width. */
  flexable?: boolean;
  disabled?: boolean;
  icon?: IconName;
  /** One colour, or a gradient, which runs from left to right by default. */
  color?: ButtonFill;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
  onPress?: () => void;
  testID?: string;
}

const fitted: ViewStyle = { alignSelf: 'flex-start', width: 'auto' };
const dimmed: ViewStyle = { opacity: 0.3 };

function gradientOf(color: ButtonFill | undefined) {
  if (!color || typeof color === 'string') return undefined;
  const { colors, direction } = Array.isArray(color) ? { colors: color, direction: undefined } : color;
  // A bare list leaves the direction undefined: `['red', 'blue']` becomes the stops `{ color:
  // 'red' }` and `{ color: 'blue' }`, and the gradient applies its own default.
  return { stops: colors.map(stop => ({ color: stop })), direction };
}

export function Button({
  type = 'primary',
  radius = 'full',
  size = 'md',
  loading = false,
  flexable = false,
  disabled = false,
  icon,
  color,
  width,
  style,
  styles: overrides,
  children,
  onPress,
  testID,
}: ButtonProps) {
  const tokens = useThemeNew();
  const styles = useStyleNew(buttonStyles, overrides);
  const look = buttonLooks[type] ?? buttonLooks.secondary_forbidden;
  const measures = buttonSizes[size] ?? buttonSizes.sm;

  const gradient = gradientOf(color);
  const corner: ViewStyle = { borderRadius: radius === 'full' ? 100 : radius };
  // Later entries win, so `fitted` replaces the width of the size. The touchable zeroes the
  // horizontal padding that comes with the size, which leaves it to count once, in the inner view.
  const box = [corner, styles[measures.box], flexable && fitted];
  // Placed after `box` in both layers, so it beats the size and `flexable`. On the touchable
  // `style` comes later still: a width of 80 with a style width of 90 gives 90.
  const ownWidth = width !== undefined && { width };
  const markColor = color ? tokens.text_color_revert : tokens[look.mark];
  // Without a label there is no margin, so a lone icon stays centred.
  const gap = children ? { marginRight: tokens[measures.gap] } : undefined;
  // This one flag feeds both the touchable and the accessibility state. Dimming depends on
  // `disabled` alone.
  const blocked = loading || disabled || type === 'forbidden' || type === 'secondary_forbidden';
  return (
    <TouchableHighlight
      testID={testID}
      accessibilityRole="button"
      accessibilityState={{ disabled: blocked, busy: loading }}
      disabled={blocked}
      onPress={() => onPress?.()}
      style={[box, { paddingHorizontal: 0 }, ownWidth, style]}
    >
      <View
        style={[
          color ? typeof color === 'string' && { backgroundColor: color } : styles[look.fill],
          styles.wrapper,
          box,
          gradient && { overflow: 'hidden' },
          disabled && dimmed,
          ownWidth,
        ]}
      >
        {gradient && <Gradient {...gradient} />}
        {loading ? (
          <Loading
            size={measures.spinner}
            style={gap}
            renderLoading={() => (
              <Icon icon="icon_loading_outlined" size={measures.spinner} color={markColor} />
            )}
          />
        ) : (
          icon && <Icon icon={icon} size={tokens[measures.icon]} color={markColor} style={gap} />
        )}
        <Text numberOfLines={1} style={[{ flexShrink: 1 }, styles[look.text], styles[measures.text]]}>
          {children}
        </Text>
      </View>
    </TouchableHighlight>
  );
}
