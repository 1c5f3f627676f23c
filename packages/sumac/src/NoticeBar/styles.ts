/*
 * Builds the notice bar's layout from theme tokens, with the icon margins on the sides that face
 * the content, and maps four kinds of notice to colour keys.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export const noticeBarStyles = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      width: '100%',
      paddingHorizontal: tokens.notice_bar_horizontal_padding,
    },
    contentWrapper: { overflow: 'hidden', paddingVertical: tokens.notice_bar_vertical_padding },
    leftWrapper: { marginRight: tokens.notice_bar_icon_margin },
    rightWrapper: { marginLeft: tokens.notice_bar_icon_margin },
  }) satisfies PartStyles;

/**
 * The values are key names, not colours; `as const` keeps each one a literal type instead of
 * widening it to string.
 */
export const noticeColours = {
  waiting: 'waiting_color',
  error: 'error_color',
  warning: 'warning_color',
  success: 'success_color',
} as const;
