/*
 * Draws one tab, an icon above a label, and links it to the surrounding bar by its name. The bar's
 * context says whether the tab is active and which colours to use, and a press goes back through
 * it after the item's own handler.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon, type IconName } from '../Icon/Icon';
import { useTabbarInject } from './context';

export interface TabbarItemProps {
  name?: string;
  /**
   * A function draws the whole icon itself and gets only the active state, so `iconSize` and the
   * bar's colours don't reach it.
   */
  icon?: IconName | ((active: boolean) => ReactNode);
  iconSize?: number;
  /** Called before the bar's `onChange`. */
  onPress?: () => void;
  /** The label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const itemStyles = (tokens: Tokens) =>
  ({
    wrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    textStyle: {
      fontSize: tokens.font_size_hint,
      lineHeight: tokens.font_size_hint_line_height,
      fontWeight: 'bold',
    },
  }) satisfies PartStyles;

export function TabbarItem(props: TabbarItemProps) {
  const { name, icon, iconSize = 22, onPress } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(itemStyles, props.styles);
  const { active, activeColor, inactiveColor, change } = useTabbarInject(name);
  // With `||` an empty string counts as no colour, just like undefined, and falls back to the
  // theme. The label and a named icon share the result.
  const color = active ? activeColor || tokens.primary_color : inactiveColor || tokens.text_color_sub;
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityState={{ selected: active }}
      onPress={() => {
        onPress?.();
        change(name);
      }}
      style={[styles.wrapper, props.style]}
    >
      {typeof icon === 'function' ? icon(active) : <Icon icon={icon} size={iconSize} color={color} />}
      <Text numberOfLines={1} style={[styles.textStyle, { color }]}>
        {props.children}
      </Text>
    </Pressable>
  );
}
