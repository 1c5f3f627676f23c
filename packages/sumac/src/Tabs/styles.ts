/*
 * Builds the styles of the tabs, their bar and their underline from the theme's tokens. The
 * entries for active tabs hold only what differs, so they must be applied after the base entry
 * they change.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `TabBar` derives the type of its `styles` from these keys, so a renamed key must be renamed
 * there too. `underline` is fixed at the left edge, which leaves its place to the translation
 * alone. `childWrapper` is empty, yet `Tabs` puts it around the panes.
 */
export const tabsStyles = (tokens: Tokens) =>
  ({
    tabsWrapper: {
      flexDirection: 'row',
      backgroundColor: tokens.container_bg_color,
      height: tokens.tab_item_height,
    },
    tabItemWrapper: {
      height: tokens.tab_item_height,
      paddingHorizontal: tokens.tab_item_hor_padding,
      alignItems: 'center',
      justifyContent: 'center',
    },
    underline: {
      position: 'absolute',
      left: 0,
      bottom: 0,
      height: tokens.underline_height,
      borderRadius: tokens.underline_border_radius,
      backgroundColor: tokens.primary_color,
    },
    childWrapper: {},
    defaultItemWrapper: { flexDirection: 'row', alignItems: 'center' },
    capsuleWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.capsule_height,
      paddingHorizontal: tokens.capsule_padding,
      borderRadius: tokens.capsule_border_radius,
      backgroundColor: tokens.page_bg_color,
    },
    capsuleActiveWrapper: { backgroundColor: tokens.primary_color },
    tabItemText: {
      flexShrink: 1,
      fontSize: tokens.font_size_sm,
      color: tokens.text_color,
      textAlignVertical: 'center',
    },
    activeText: { color: tokens.primary_color },
    capsuleActiveText: { color: tokens.text_color_revert },
    tabItemIcon: { marginRight: tokens.tab_item_icon_margin_right },
  }) satisfies PartStyles;
