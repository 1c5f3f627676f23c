/*
 * Holds the tag's styles, built from the theme's tokens, and two tables that lead from the `type`
 * and `radius` props to entries among them. A new look or corner needs both its style entries and
 * a row in its table.
 */
import { StyleSheet } from 'react-native';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `wrapperLight` appends two hex digits to the warning colour as its alpha, so the token has to be
 * a six-digit hex colour: '#F45E33' becomes '#F45E3333'.
 */
export const tagStyles = (tokens: Tokens) => {
  const fontSize = tokens.font_size_tag;
  // Half the height turns an end into a semicircle: a tag 20 high gets a radius of 10.
  const round = tokens.tag_height / 2;
  return {
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.tag_height,
      paddingHorizontal: tokens.tag_padding_horizontal,
      paddingVertical: tokens.tag_default_radius,
    },
    wrapperDefault: { backgroundColor: tokens.warning_color },
    wrapperLight: { backgroundColor: `${tokens.warning_color}33` },
    wrapperPlain: { borderWidth: StyleSheet.hairlineWidth, borderColor: tokens.warning_color },
    wrapperPure: {},
    textDefault: { fontSize, color: tokens.text_color_revert },
    textLight: { fontSize, color: tokens.warning_color },
    textPlain: { fontSize, color: tokens.warning_color },
    textPure: { fontSize, color: tokens.text_color_sub },
    radiusDefault: { borderRadius: 2 },
    radiusFull: { borderRadius: round },
    radiusRight: { borderTopRightRadius: round, borderBottomRightRadius: round },
    radiusLeft: { borderTopLeftRadius: round, borderBottomLeftRadius: round },
  } satisfies PartStyles;
};

export const tagLooks = {
  default: { box: 'wrapperDefault', text: 'textDefault' },
  light: { box: 'wrapperLight', text: 'textLight' },
  plain: { box: 'wrapperPlain', text: 'textPlain' },
  pure: { box: 'wrapperPure', text: 'textPure' },
} as const;

/**
 * `none` is a valid name without a style entry, so `Tag` adds no radius for it.
 */
export const tagCorners = {
  default: 'radiusDefault',
  full: 'radiusFull',
  right: 'radiusRight',
  left: 'radiusLeft',
  none: undefined,
} as const;
