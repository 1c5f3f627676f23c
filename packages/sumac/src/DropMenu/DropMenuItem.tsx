/*
 * Draws a one-line label with an arrow after it, from its props and the theme, without state of
 * its own. An open menu turns the arrow up, while either an open menu or a made choice gives the
 * text and the arrow the primary colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon } from '../Icon/Icon';

interface DropMenuItemProps {
  /** The menu is open. */
  active?: boolean;
  text?: string;
  /** Something is chosen. */
  selected?: boolean;
  /**
   * Takes the place of the arrow, and then `iconSize` and the colour have no effect on it. Null or
   * undefined keeps the arrow.
   */
  icon?: ReactNode;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const itemStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.dropdown_item_height,
      paddingHorizontal: tokens.dropdown_menu_item_padding_h,
      backgroundColor: tokens.container_bg_color,
    },
    itemText: {
      flexShrink: 1,
      fontSize: tokens.font_size_sm,
      color: tokens.text_color_secondary,
      marginRight: tokens.menu_text_margin_r,
    },
    itemTextActive: { color: tokens.primary_color },
  }) satisfies PartStyles;

/** The default trigger of a menu: the chosen text and an arrow. */
export function DropMenuItem(props: DropMenuItemProps) {
  const { active = false, text, selected, icon, iconSize = 8 } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(itemStyles, props.styles);
  // A closed menu with a choice has `active` false and `selected` true: its arrow points down, yet
  // in the primary colour.
  const lit = active || selected;
  return (
    <View style={[styles.wrapper, props.style]}>
      <Text numberOfLines={1} style={[styles.itemText, lit && styles.itemTextActive]}>
        {text}
      </Text>
      {icon ?? (
        <Icon
          icon={active ? 'icon_up_filled' : 'icon_down_filled'}
          size={iconSize}
          color={lit ? tokens.primary_color : tokens.text_color_secondary}
        />
      )}
    </View>
  );
}
