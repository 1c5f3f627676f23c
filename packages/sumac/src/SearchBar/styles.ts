/*
 * Builds the styles of the search bar's outer row and side parts from the theme's tokens.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * The slot wrappers are empty by default, but `SearchBar` reads both, so the keys must stay.
 */
export const searchBarStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      height: tokens.search_bar_height,
      width: tokens.search_bar_width as `${number}%`,
      paddingHorizontal: tokens.search_bar_hor_padding,
      backgroundColor: tokens.container_bg_color,
    },
    rightTextWrapper: { marginLeft: tokens.right_text_margin_left },
    leftSlotWrapper: {},
    rightSlotWrapper: {},
  }) satisfies PartStyles;
