/*
 * Holds the themed style parts of the button and two tables that tell which parts and tokens
 * belong to a type or a size. The tables store names instead of values, because colours and
 * measures are known only once `buttonStyles` is called with the tokens of a theme. The button
 * picks a row first and then looks its names up in the resolved styles and tokens.
 */
import { StyleSheet } from 'react-native';
import type { PartStyles } from '../foundation/styles';
import { dimen } from '../foundation/theme';
import type { Tokens } from '../foundation/tokens';

/**
 * Depends on the pixel density: on a screen with two pixels to a point it is 0.5.
 */
const hairline = StyleSheet.hairlineWidth;

/**
 * `satisfies` checks the shape but keeps the exact part names, which the tables below refer to as
 * strings. A part renamed here must be renamed there too. The large width leaves 32 points of the
 * window free, so a window of 375 gives a button of 343.
 */
export const buttonStyles = (tokens: Tokens) =>
  ({
    wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    wrapperPrimary: { backgroundColor: tokens.primary_color },
    wrapperSecondary: {
      backgroundColor: tokens.container_bg_color,
      borderWidth: hairline,
      borderColor: tokens.primary_color,
    },
    wrapperForbidden: { backgroundColor: tokens.text_color_forbidden },
    wrapperSecondaryForbidden: {
      backgroundColor: tokens.container_bg_color,
      borderWidth: hairline,
      borderColor: tokens.text_color_forbidden,
    },
    textPrimary: { color: tokens.text_color_revert },
    textSecondary: { color: tokens.primary_color },
    textForbidden: { color: tokens.text_color_revert },
    textSecondaryForbidden: { color: tokens.text_color_forbidden },
    lgSize: {
      height: tokens.btn_lg_height,
      paddingHorizontal: tokens.btn_lg_padding_h,
      width: dimen.width - 32,
    },
    mdSize: {
      height: tokens.btn_md_height,
      paddingHorizontal: tokens.btn_md_padding_h,
      width: tokens.btn_md_width,
    },
    smSize: {
      height: tokens.btn_sm_height,
      paddingHorizontal: tokens.btn_sm_padding_h,
      width: tokens.btn_sm_width,
    },
    lgText: { fontSize: tokens.font_size_md, lineHeight: tokens.font_size_md_line_height },
    mdText: { fontSize: tokens.font_size_md, lineHeight: tokens.font_size_md_line_height },
    smText: { fontSize: tokens.font_size_tag, lineHeight: tokens.font_size_tag_line_height },
  }) satisfies PartStyles;

/** The styles of each type. An unknown type looks like the last one. */
export const buttonLooks = {
  primary: { fill: 'wrapperPrimary', text: 'textPrimary', mark: 'text_color_revert' },
  secondary: { fill: 'wrapperSecondary', text: 'textSecondary', mark: 'primary_color' },
  forbidden: { fill: 'wrapperForbidden', text: 'textForbidden', mark: 'text_color_revert' },
  secondary_forbidden: {
    fill: 'wrapperSecondaryForbidden',
    text: 'textSecondaryForbidden',
    mark: 'text_color_forbidden',
  },
} as const;

/** The styles of each size. An unknown size looks like the last one. */
export const buttonSizes = {
  lg: { box: 'lgSize', text: 'lgText', spinner: 17, icon: 'btn_icon_lg', gap: 'btn_icon_lg_margin' },
  md: { box: 'mdSize', text: 'mdText', spinner: 17, icon: 'btn_icon_lg', gap: 'btn_icon_lg_margin' },
  sm: { box: 'smSize', text: 'smText', spinner: 15, icon: 'btn_icon_sm', gap: 'btn_icon_sm_margin' },
} as const;
