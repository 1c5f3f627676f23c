/*
 * Gives the themed parts that `CalendarView` uses itself or passes on to the header, the week
 * strip and the month grids. Callers can override them through `styles`. The height of `week` also
 * sets the height of the pager, so changing it resizes the whole calendar.
 */
import type { StyleFactory } from '../theme';

export const calendarStyles = (tokens => {
  // Shared by the plain and the highlighted button. Both have a border of the same width,
  // transparent in the plain one, so the label doesn't shift when a week is chosen.
  const weekItem = {
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 5,
    margin: 5,
    borderWidth: 1,
    borderRadius: tokens.$radius_md,
  } as const;
  return {
    container: { backgroundColor: '#FFFFFF' },
    sectionHeader: { height: 52, backgroundColor: '#FFFFFF' },
    sectionTitle: {
      fontSize: tokens.$font_size_md,
      fontWeight: '600',
      color: tokens.$color_text_base,
      textAlign: 'center',
    },
    weekday: { flexDirection: 'row', height: 28, alignItems: 'center' },
    weekdayText: { flex: 1, textAlign: 'center', fontSize: 12, color: tokens.$color_text_third },
    week: { height: 48, flexDirection: 'row', alignItems: 'center', backgroundColor: '#FFFFFF' },
    day: {
      height: 44,
      flex: 1,
      // A row lets the cell fill the width, so that the band of a range has no gaps.
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF',
    },
    hint: {
      height: 32,
      lineHeight: 24,
      textAlign: 'center',
      fontSize: 12,
      color: tokens.$color_text_third,
    },
    weekItemContainer: { ...weekItem, borderColor: 'transparent' },
    weekItemContainerHighlighted: { ...weekItem, borderColor: tokens.$global_base },
    weekText: { fontSize: 14, color: tokens.$color_text_base },
    weekTextHighlighted: { color: tokens.$global_base, fontSize: 14 },
  };
}) satisfies StyleFactory<string>;
