/*
 * Styles for a month grid from the theme's tokens, with separate entries for the selected and
 * disabled states of a day.
 */
import type { Tokens } from '../foundation/tokens';

/**
 * One token sets the cell's height and both sides of the inner square; the panel draws its range
 * band with the same token, so band and square stay equally high. The disabled label changes only
 * the colour, so a day that is selected and disabled keeps its bold weight and active background.
 */
export const calendarPanelStyles = (tokens: Tokens) =>
  ({
    wrapper: { backgroundColor: tokens.container_bg_color },
    panelWrapper: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 7, paddingBottom: 9 },
    itemWrapper: {
      position: 'relative',
      width: '14.28%',
      height: tokens.calendar_panel_item_height,
      marginTop: 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    itemInnerWrapper: {
      width: tokens.calendar_panel_item_height,
      height: tokens.calendar_panel_item_height,
      borderRadius: 4,
      alignItems: 'center',
      justifyContent: 'center',
    },
    itemInnerWrapperActive: { backgroundColor: tokens.primary_color },
    itemLabel: { fontSize: tokens.font_size, color: tokens.text_color },
    itemLabelActive: { fontWeight: 'bold', color: tokens.text_color_revert },
    itemLabelDisabled: { color: tokens.text_color_forbidden },
    dateItemDes: {
      position: 'absolute',
      left: 0,
      bottom: 3,
      width: '100%',
      textAlign: 'center',
      fontSize: 8,
      lineHeight: 8,
      color: tokens.text_color_sub,
    },
    dateItemDesActive: { color: tokens.text_color_revert },
  }) as const;
