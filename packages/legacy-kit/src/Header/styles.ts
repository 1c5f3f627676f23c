/*
 * Turns theme tokens into the named style parts that `Header` reads. The two side slots take one
 * share of the width each and the title takes two, so a long text at one side doesn't push the
 * title off centre.
 */
import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

export const headerStyles = (tokens => ({
  wrapper: {
    paddingTop: tokens.$status_height,
    backgroundColor: tokens.$fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens.$border_color_base,
  },
  main: { height: 44, flexDirection: 'row', paddingHorizontal: tokens.$h_spacing_lg },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  headerTitle: { flex: 2, justifyContent: 'center' },
  right: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  headerContent: {
    fontWeight: 'bold',
    color: tokens.$color_text_base,
    fontSize: tokens.$font_size_lg,
    textAlign: 'center',
  },
  headerSubText: { fontSize: tokens.$font_size_md, color: tokens.$color_text_base },
})) satisfies StyleFactory<string>;
