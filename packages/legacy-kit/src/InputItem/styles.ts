/*
 * Maps theme tokens to the parts of an input row, from its container to the optional icons at its
 * end. `InputItem` layers its own height, border and alignment rules over them.
 */
import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

/**
 * The container's left inset is a margin, not padding, so the bottom line starts level with the
 * label. `flex: 1` lets the field, or the text in its place, fill the width that the other parts
 * leave.
 */
export const inputItemStyles = (tokens => ({
  container: {
    minHeight: 49,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens.$border_color_secondary,
    marginLeft: tokens.$h_spacing_lg,
    paddingRight: tokens.$h_spacing_lg,
    marginBottom: 1,
    flexDirection: 'row',
    alignItems: 'center',
  },
  text: {
    // A label of two lines, as with a large font, makes the row higher.
    paddingVertical: 4,
    marginRight: 12,
    textAlignVertical: 'center',
    fontSize: tokens.$font_size_base,
    color: tokens.$color_text_base,
  },
  input: { flex: 1, fontSize: tokens.$font_size_base, color: tokens.$color_text_base, padding: 0 },
  inputErrorColor: { color: '#f50' },
  clear: { padding: 2 },
  extra: {
    marginLeft: tokens.$h_spacing_sm,
    fontSize: tokens.$font_size_sm,
    color: tokens.$color_text_third,
  },
  errorIcon: {
    marginLeft: tokens.$h_spacing_sm,
    width: tokens.$icon_size_sm,
    height: tokens.$icon_size_sm,
  },
  arrow: { marginLeft: 4, width: 7, height: 12 },
  multipleLine: { height: 'auto' },
  uneditable: { flex: 1, color: tokens.$color_hint },
})) satisfies StyleFactory<string>;
