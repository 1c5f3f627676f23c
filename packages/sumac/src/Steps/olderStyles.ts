/*
 * Builds the steps' styles from the older theme, whose token names start with a dollar sign. The
 * active entries hold only what changes, unlike complete variants, so they must come after their
 * base style in a style array. Shared fragments keep the row and column versions alike, apart from
 * text size and layout.
 */
import type { OldTokens } from '../foundation/oldTheme';
import type { PartStyles } from '../foundation/styles';

export const olderStepsStyles = (theme: OldTokens) => {
  const verticalText = { fontSize: theme.$font_size_sm, lineHeight: theme.$font_size_sm_line_height };
  const smallText = { fontSize: theme.$font_size_hint, lineHeight: theme.$font_size_hint_line_height };
  // Spread after the size fragments below, with which it shares no key, so the order of the two
  // doesn't matter. The active title replaces only the colour and keeps this weight and margin.
  const title = { fontWeight: 'bold', color: theme.$text_color_sub, marginBottom: 4 } as const;
  // Both directions share the position and the inactive colour and add their own length or
  // thickness. `lineActive` replaces just the background, so it works for either direction.
  const line = { position: 'absolute', zIndex: -1, backgroundColor: theme.$text_color_disabled } as const;
  return {
    actionWrapper: { paddingTop: 12 },
    dotWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 50,
      backgroundColor: theme.$text_color_disabled,
    },
    dotWrapperActive: { backgroundColor: theme.$primary_color },
    dotText: { fontWeight: 'bold', fontSize: theme.$font_size_sm, color: theme.$text_color_revert },
    dateText: { ...smallText, textAlign: 'right', color: theme.$text_color_sub },
    dateTextActive: { color: theme.$text_color_secondary },
    verticalTitleText: { ...verticalText, ...title },
    titleText: { ...smallText, ...title },
    titleTextActive: { color: theme.$text_color },
    verticalDesText: { fontSize: theme.$font_size_sm, color: theme.$text_color_disabled },
    desText: { fontSize: theme.$font_size_tag, color: theme.$text_color_disabled },
    desTextActive: { color: theme.$text_color_secondary },
    verticalWrapper: { paddingHorizontal: 20 },
    verticalWrapperItem: { flexDirection: 'row' },
    verticalLeft: { paddingRight: 8, marginBottom: 20 },
    // Without this `zIndex` the line would be behind the page's background.
    verticalCenter: { zIndex: 0, width: 24, alignItems: 'center' },
    verticalRight: { flex: 1, paddingLeft: 8, marginBottom: 20 },
    verticalLine: { ...line, width: 1, height: '100%' },
    horizontalWrapper: { flexDirection: 'row' },
    horizontalWrapperItem: { zIndex: 0, flex: 1, position: 'relative', alignItems: 'center' },
    horizontalLine: { ...line, height: 1, top: 12 },
    lineActive: { backgroundColor: theme.$primary_color },
  } satisfies PartStyles;
};
