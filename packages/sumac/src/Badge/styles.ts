/*
 * Derives the badge's styles from theme tokens. The component lays either `dotStyle` or `pill`
 * over `textWrapper`, so a dot's height replaces the one set there.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export const badgeStyles = (tokens: Tokens) => {
  // Also the least width of a pill, and twice its radius: at a height of 16, a short text stands
  // in a circle of radius 8.
  const height = tokens.badge_font_size + 2 * tokens.badge_vertical_padding;
  return {
    wrapper: { position: 'relative' },
    dotStyle: {
      width: tokens.badge_size,
      height: tokens.badge_size,
      padding: 0,
      borderRadius: tokens.badge_size,
    },
    textWrapper: {
      position: 'absolute',
      height,
      justifyContent: 'center',
      backgroundColor: tokens.supplementary_colorOne,
    },
    pill: { minWidth: height, borderRadius: height / 2 },
    textStyle: {
      fontSize: tokens.badge_font_size,
      color: tokens.text_color_revert,
      textAlign: 'center',
      textAlignVertical: 'center',
      includeFontPadding: false,
      paddingHorizontal: tokens.badge_horizontal_padding,
    },
  } satisfies PartStyles;
};
