/*
 * Turns the old theme's tokens into the style parts of a list row. Colours, paddings and font
 * sizes follow the tokens, while small distances and limits, such as the gutter of 12, are fixed.
 * The row is at least 44 high and grows with its padding and text.
 */
import type { OldTokens } from '../foundation/oldTheme';

/**
 * Parts ending in `Lg` or `Sm` hold just what differs by size, such as a `maxWidth` of 98 against
 * 86. They set no colour, so that has to come from the plain part.
 */
export const listItemStyles = (tokens: OldTokens) => {
  const hint = { fontSize: tokens.$font_size_hint, lineHeight: tokens.$font_size_hint_line_height };
  const small = { fontSize: tokens.$font_size_sm, lineHeight: tokens.$font_size_sm_line_height };
  return {
    itemWrapper: {
      flexDirection: 'row',
      minHeight: 44,
      paddingHorizontal: tokens.$list_item_padding_horizontal,
      backgroundColor: tokens.$page_bg_color,
    },
    itemWrapperSm: { paddingVertical: tokens.$list_item_padding_vertical_sm },
    itemWrapperLg: { paddingVertical: tokens.$list_item_padding_vertical_lg },
    prefixWrapper: { flexDirection: 'row' },
    prefixIconWrapper: { justifyContent: 'center', marginRight: 4 },
    prefixInnerWrapper: { justifyContent: 'center' },
    prefixLabel: { color: tokens.$text_color },
    prefixLabelLg: {
      fontSize: tokens.$font_size,
      lineHeight: tokens.$font_size_line_height,
      maxWidth: 98,
    },
    prefixLabelSm: { ...small, maxWidth: 86 },
    prefixDes: { ...hint, marginTop: 4, color: tokens.$text_color_sub },
    prefixDesLg: { maxWidth: 98 },
    prefixDesSm: { maxWidth: 86 },
    gutter: { width: 12 },
    // This width is only used when the item has no width of its own.
    contentWrapper: { flex: 1, flexDirection: 'row', width: 300 },
    contentInnerWrapper: { flex: 1, justifyContent: 'center' },
    contentLabel: { ...small, color: tokens.$text_color_sub, textAlign: 'right' },
    contentDes: { ...hint, marginTop: 4, color: tokens.$text_color_sub, textAlign: 'right' },
    rightIconWrapper: { justifyContent: 'center', marginLeft: 4 },
  } as const;
};
