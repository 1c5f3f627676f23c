import { hexToRgba } from '../foundation/kitUtils';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export const carouselStyles = (tokens: Tokens) =>
  ({
    wrapper: { position: 'relative' },
    indicatorWrapper: {
      position: 'absolute',
      left: 0,
      bottom: tokens.carousel_indicator_bottom_m,
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'center',
    },
    indicatorItem: {
      width: tokens.carousel_indicator_w,
      height: tokens.carousel_indicator_h,
      backgroundColor: hexToRgba(tokens.text_color_revert, 0.4),
    },
    indicatorItemActive: {
      width: tokens.carousel_indicator_active_w,
      backgroundColor: tokens.text_color_revert,
    },
  }) satisfies PartStyles;
