/*
 * Turns the theme's tokens into the text, dot and line styles of the steps, for rows and for
 * columns. Titles and subtitles come in a plain and an active variant, each complete in itself, so
 * one of the two is chosen rather than laid over the other. The measures at the end hold token
 * names, not sizes, so they stay independent of the theme and must be looked up in the tokens
 * before use.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export const newerStepsStyles = (tokens: Tokens) => {
  // Shared by the column's texts, except the active title, which has its own font size and line
  // height besides its own colour.
  const sm = { fontSize: tokens.font_size_sm, lineHeight: tokens.font_size_sm_line_height };
  // The two row variants add only a colour to this, so a step that becomes active keeps the same
  // text metrics. `as const` keeps "bold" and "center" as literal types, because React Native's
  // text styles don't accept a plain string there.
  const title = {
    fontSize: tokens.font_size_hint,
    lineHeight: tokens.font_size_hint_line_height,
    fontWeight: 'bold',
    textAlign: 'center',
  } as const;
  const subTitle = {
    fontSize: tokens.font_size_tag,
    lineHeight: tokens.font_size_tag_line_height,
    textAlign: 'center',
  } as const;
  return {
    wrapper: {},
    // Without this `zIndex` the line would be behind the page's background.
    stepsChildrenWrapper: { position: 'relative', zIndex: 0 },
    stepLine: { position: 'absolute', zIndex: -10 },
    stepWrapperHor: {
      alignItems: 'center',
      width: '100%',
      paddingHorizontal: tokens.steps_hor_padding_horizontal,
    },
    stepWrapperVer: { flexDirection: 'row', flex: 1, paddingBottom: 20 },
    stepDotWrapper: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
    stepTitle: { ...title, color: tokens.text_color_sub },
    stepTitleActive: { ...title, color: tokens.text_color },
    stepSubTitle: { ...subTitle, color: tokens.text_color_forbidden },
    stepSubTitleActive: { ...subTitle, color: tokens.text_color_secondary },
    dotText: {
      color: tokens.text_color_revert,
      fontSize: tokens.font_size_hint,
      textAlign: 'center',
      textAlignVertical: 'center',
    },
    verticalDotWrapper: {
      marginHorizontal: tokens.vertical_center_margin,
      alignItems: 'center',
      justifyContent: 'center',
    },
    stepTitleVertical: { ...sm, fontWeight: 'bold', color: tokens.text_color_sub },
    stepTitleVerticalActive: {
      fontSize: tokens.font_size,
      lineHeight: tokens.font_size_line_height,
      fontWeight: 'bold',
      color: tokens.text_color,
    },
    stepSubTitleVertical: { ...sm, marginTop: 4, color: tokens.text_color_sub },
    stepSubTitleVerticalActive: { ...sm, marginTop: 4, color: tokens.text_color },
    stepLeftLayoutTitle: { fontSize: tokens.font_size_tag, color: tokens.text_color_sub },
    stepLeftLayoutTitleActive: { fontSize: tokens.font_size_tag, color: tokens.text_color },
  } satisfies PartStyles;
};

/** The measures of steps in a row and in a column. */
export const stepMeasures = {
  row: { circle: 'steps_dot_fill_size', icon: 'steps_icon_size_h' },
  column: { circle: 'steps_dot_fill_size_ver', icon: 'steps_icon_size_v' },
} as const;
