/*
 * Styles a swipe row: both action areas are pinned to its edges and clip their overflow, so their
 * animated width decides how much shows, and the content's `zIndex` keeps it above them.
 */
import type { Tokens } from '../foundation/tokens';

export const swipeActionStyles = (tokens: Tokens) =>
  ({
    contentWrapper: { flexGrow: 1, zIndex: 2 },
    leftWrapper: { position: 'absolute', left: 0, top: 0, bottom: 0, overflow: 'hidden' },
    rightWrapper: { position: 'absolute', right: 0, top: 0, bottom: 0, overflow: 'hidden' },
    actionsWrapper: { flexGrow: 1, flexDirection: 'row' },
    actionBaseStyle: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: tokens.page_bg_color,
    },
    actionTextBaseStyle: { color: tokens.text_color, fontSize: 16, fontWeight: 'bold' },
  }) as const;
