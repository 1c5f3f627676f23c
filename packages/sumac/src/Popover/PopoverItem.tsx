/*
 * Draws a pressable row with an optional icon and an optional line of text. Spacing and font size
 * come from the theme tokens through `itemStyles`, while colours are chosen during rendering
 * because they depend on `mode`. In light mode a named icon takes the theme's text colour;
 * otherwise icon and text are white. Missing or empty text draws no text element.
 */
import type { ReactElement } from 'react';
import { Pressable, type StyleProp, Text, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon, type IconName } from '../Icon/Icon';

export interface PopoverItemProps {
  /** The name of an icon, or an element drawn as it is. */
  icon?: IconName | ReactElement;
  /**
   * Used only when `icon` is a name; an element keeps its own size and colour.
   */
  iconSize?: number;
  text?: string;
  /** Set by the popover for all its items. */
  mode?: 'light' | 'dark';
  onPress?: () => void;
  /**
   * Comes after the row's own wrapper style, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const itemStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: tokens.popover_item_padding_h,
      paddingVertical: tokens.popover_item_padding_v,
    },
    textStyle: { fontSize: tokens.font_size_sm },
  }) satisfies PartStyles;

/** One row of a popover's bubble. */
export function PopoverItem(props: PopoverItemProps) {
  const { icon, iconSize = 20, text, mode = 'light', onPress } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(itemStyles, props.styles);
  const light = mode === 'light';
  return (
    <Pressable accessibilityRole="menuitem" onPress={() => onPress?.()} style={[styles.wrapper, props.style]}>
      {typeof icon === 'string' ? (
        <Icon icon={icon} size={iconSize} color={light ? tokens.text_color : 'white'} />
      ) : (
        icon
      )}
      {text ? (
        <Text
          numberOfLines={1}
          style={[
            styles.textStyle,
            !light && { color: 'white' },
            icon ? { marginLeft: tokens.popover_item_text_margin_l } : undefined,
          ]}
        >
          {text}
        </Text>
      ) : null}
    </Pressable>
  );
}
