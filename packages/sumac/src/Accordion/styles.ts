/*
 * Maps theme tokens to the styles of a panel's parts. The title's height equals its line height,
 * 44, which centres its single line; the body text has no fixed height, so it can grow by 44 with
 * each line.
 */
import type { OldTokens } from '../foundation/oldTheme';

/**
 * `as const` keeps values such as 'row' as literal types, which React Native's style types
 * require.
 */
export const panelStyles = (tokens: OldTokens) =>
  ({
    panelActiveWrapper: { borderColor: tokens.$border_color, borderBottomWidth: 0.5 },
    headerWrapper: {
      borderColor: tokens.$border_color,
      borderBottomWidth: 0.5,
      backgroundColor: tokens.$page_bg_color,
      paddingHorizontal: tokens.$list_item_padding_horizontal,
    },
    headerInner: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    titleText: {
      height: 44,
      lineHeight: 44,
      backgroundColor: tokens.$page_bg_color,
      fontSize: tokens.$font_size,
      color: tokens.$text_color,
    },
    panelCustomView: {
      backgroundColor: tokens.$page_bg_color,
      paddingHorizontal: tokens.$list_item_padding_horizontal,
    },
    panelCustomText: { lineHeight: 44, color: tokens.$text_color },
  }) as const;
