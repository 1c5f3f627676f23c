/*
 * Builds the styles of an open menu's overlay and its option rows from the theme's tokens.
 * `DropPanel` adds the measured edges and the largest height to the mask and the panel.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `itemWrapper` clips the panel while it is moved out of place, and `flexShrink` keeps the panel
 * within the wrapper's largest height.
 */
export const dropMenuStyles = (tokens: Tokens) =>
  ({
    mask: {
      position: 'absolute',
      left: 0,
      width: '100%',
      height: '100%',
      backgroundColor: tokens.mask_color,
    },
    itemWrapper: { position: 'absolute', left: 0, width: '100%', overflow: 'hidden' },
    itemAnimatedStyle: { flexShrink: 1, width: '100%', backgroundColor: tokens.page_bg_color },
    itemStyle: {
      justifyContent: 'center',
      height: tokens.dropdown_item_height,
      paddingHorizontal: tokens.dropdown_item_padding_h,
    },
    itemText: { flex: 1, fontSize: tokens.font_size_sm, color: tokens.text_color_secondary },
    itemTextActive: { color: tokens.primary_color },
    actionsStyle: { flexDirection: 'row' },
  }) satisfies PartStyles;

export type DropMenuStyles = ReturnType<typeof dropMenuStyles>;
