/*
 * Turns the old theme's tokens into two plain style objects, one for a wrapping grid of days and
 * one for a row of week labels.
 */
import type { OldTokens } from '../foundation/oldTheme';

/**
 * Seven cells of 14.28% take 99.96% of a row; 14.29% would make 100.03% and push the seventh day
 * to the next row. The active and disabled entries hold only what differs, so they belong after
 * the base entry in a style array. Disabled after active takes back the background and the bold
 * weight.
 */
export const calendarDateViewStyles = (tokens: OldTokens) =>
  ({
    wrapper: { backgroundColor: tokens.$page_bg_color },
    dateWrapper: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 7, paddingBottom: 9 },
    dateItemWrapper: {
      position: 'relative',
      width: '14.28%',
      height: 44,
      marginTop: 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    dateItemRange: { backgroundColor: tokens.$primary_color_1 },
    dateItemInnerWrapper: {
      position: 'relative',
      width: 44,
      height: 44,
      borderRadius: 4,
      alignItems: 'center',
      justifyContent: 'center',
    },
    dateItemLabel: { fontSize: tokens.$font_size, color: tokens.$text_color },
    dateItemLabelActive: { color: tokens.$text_color_revert, fontWeight: 'bold' },
    dateItemActive: { backgroundColor: tokens.$primary_color },
    dateItemDes: {
      position: 'absolute',
      left: 0,
      bottom: 2,
      width: '100%',
      textAlign: 'center',
      fontSize: 8,
      color: tokens.$text_color_sub,
    },
    dateItemDesActive: { color: tokens.$text_color_revert },
    dateItemDisabled: { backgroundColor: 'transparent' },
    dateItemLabelDisabled: { color: tokens.$text_color_disabled, fontWeight: 'normal' },
    dateItemDesDisabled: { color: tokens.$text_color_disabled },
  }) as const;

/**
 * Equal flex shares fill the row, whatever the number of labels.
 */
export const weekHeaderStyles = (tokens: OldTokens) =>
  ({
    headerStyle: { flexDirection: 'row' },
    headerItem: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
    headerItemLabel: { fontSize: tokens.$font_size_sm, color: tokens.$text_color_sub },
  }) as const;
