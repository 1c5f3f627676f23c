/*
 * Gives the parts of a toast their looks in each release. Both releases start from `shared`, and
 * the newer one then adjusts its text and widths. `ToastBubbleView` picks the function by the
 * release's name and passes it to `useStyleNew` with any overrides.
 */
import type { Release } from '../foundation/release';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `topLayout` and `bottomLayout` both align to the top edge, because `ToastBubbleView` gives the
 * distance from the top as padding, for 'bottom' too.
 */
const shared = (tokens: Tokens) =>
  ({
    maskStyle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    baseWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: tokens.toast_wrapper_max_width,
      paddingHorizontal: tokens.toast_wrapper_padding_h,
      paddingVertical: tokens.toast_wrapper_padding_v,
      borderRadius: tokens.toast_wrapper_radius,
      backgroundColor: tokens.popup_mask_color,
    },
    textWrapper: { minHeight: tokens.toast_wrapper_text_min_height },
    iconWrapper: {
      minHeight: tokens.toast_wrapper_icon_min_height,
      minWidth: tokens.toast_wrapper_icon_min_width,
    },
    textStyle: { color: tokens.text_color_revert, fontSize: 16, lineHeight: 22, textAlign: 'center' },
    // The two tokens are swapped on purpose, since apps override them this way.
    iconStyle: { marginTop: tokens.toast_icon_margin_b, marginBottom: tokens.toast_icon_margin_t },
    topLayout: { alignItems: 'center', justifyContent: 'flex-start' },
    bottomLayout: { alignItems: 'center', justifyContent: 'flex-start' },
  }) satisfies PartStyles;

export const stylesOf: Record<Release['name'], typeof shared> = {
  older: shared,
  // Each changed part spreads the shared one first, or it would lose values such as `minHeight`.
  // The `maxWidth` of `iconWrapper` beats that of `baseWrapper` because the bubble lists
  // `baseWrapper` earlier.
  newer: tokens => {
    const styles = shared(tokens);
    return {
      ...styles,
      textWrapper: { ...styles.textWrapper, minWidth: tokens.toast_wrapper_min_width },
      iconWrapper: { ...styles.iconWrapper, maxWidth: tokens.toast_wrapper_icon_max_width },
      textStyle: {
        ...styles.textStyle,
        fontSize: tokens.font_size_md,
        lineHeight: tokens.font_size_md_line_height,
      },
    };
  },
};
