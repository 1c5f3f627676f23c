/*
 * Builds the table's styles from the theme's tokens. Header and body cells spread one common box,
 * over which the table lays a column's own width. The numbered corner is made of borders alone:
 * its text is absolute and adds no size, so the 10-wide borders meet in a square whose coloured
 * right and bottom halves form a triangle.
 */
import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

const hairline = StyleSheet.hairlineWidth;

export const tableStyles = (tokens => {
  // The height is fixed because each column is laid out on its own: a cell that grew with its text
  // would push the rows below it out of line with the other columns.
  const box = {
    width: 100,
    height: 49,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: hairline,
    borderRightWidth: hairline,
    borderColor: tokens.$border_color_secondary,
  } as const;
  return {
    wrapper: {
      flexDirection: 'row',
      borderTopWidth: hairline,
      borderTopColor: tokens.$border_color_secondary,
      backgroundColor: tokens.$fill_base,
    },
    column: { flexDirection: 'column' },
    header: { ...box, backgroundColor: tokens.$fill_body },
    headerText: {
      fontSize: tokens.$font_size_base,
      color: tokens.$color_text_base,
      fontWeight: 'bold',
      textAlign: 'center',
    },
    cell: { ...box, position: 'relative' },
    cellText: { fontSize: tokens.$font_size_sm, color: tokens.$color_text_base, textAlign: 'center' },
    firstCell: { borderLeftWidth: hairline, borderLeftColor: tokens.$border_color_secondary },
    rank: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      borderWidth: 10,
      borderTopColor: 'transparent',
      borderLeftColor: 'transparent',
    },
    rankText: {
      position: 'absolute',
      left: 1,
      top: -4,
      width: 12,
      height: 12,
      lineHeight: 12,
      fontSize: 10,
      color: tokens.$color_reverse,
      zIndex: 1,
    },
    important: { backgroundColor: tokens.$global_important },
  };
}) satisfies StyleFactory<string>;
