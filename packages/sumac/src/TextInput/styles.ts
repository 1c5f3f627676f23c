/*
 * Derives the looks of the row, its label, the error text and the counter from the design tokens.
 * `TextInput` passes the function to `useStyleNew` together with the caller's overrides, and hands
 * the result on to `Label`, so both draw from one set of parts. The mark of a required field is
 * positioned absolutely against `titleWrapper`, so it takes no room and does not shift the title.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `satisfies` checks the parts but keeps their exact names in the type, so `Label` cannot ask for
 * a part that is not defined here.
 */
export const textInputStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: tokens.input_min_h,
      paddingHorizontal: tokens.input_padding_h,
      paddingVertical: tokens.input_padding_v,
      backgroundColor: tokens.container_bg_color,
    },
    prefixWrapper: { flexDirection: 'row', alignItems: 'center' },
    prefixTextWrapper: { width: tokens.prefix_text_wrapper_w },
    titleWrapper: { position: 'relative', alignSelf: 'flex-start', flexShrink: 1 },
    requireMark: {
      position: 'absolute',
      fontSize: tokens.font_size_sm,
      lineHeight: tokens.font_size_sm_line_height,
      color: tokens.error_color,
    },
    titleStyle: {
      fontSize: tokens.font_size_md,
      lineHeight: tokens.font_size_md_line_height,
      color: tokens.text_color,
    },
    subTitleStyle: {
      marginTop: tokens.sub_title_margin_t,
      fontSize: tokens.font_size_hint,
      lineHeight: tokens.font_size_hint_line_height,
      color: tokens.text_color_sub,
    },
    errorTextStyle: {
      color: tokens.error_color,
      fontSize: tokens.font_size_hint,
      lineHeight: tokens.font_size_hint_line_height,
      marginLeft: tokens.error_text_margin_l,
      marginTop: tokens.input_text_margin_t,
    },
    limitTextStyle: {
      textAlign: 'right',
      fontSize: tokens.font_size_hint,
      lineHeight: tokens.font_size_hint_line_height,
      color: tokens.text_color_sub,
    },
  }) satisfies PartStyles;

export type TextInputStyles = ReturnType<typeof textInputStyles>;
