/*
 * Builds the named style parts of a list from the theme's tokens. `List` hands the factory to
 * `useThemedStyles` together with its caller's overrides, then draws its header text with `header`
 * and the box around its children with `body`.
 */
import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

/**
 * `satisfies` checks the factory's shape and still keeps the exact part names in its type. A
 * `line` takes 50 points in all: a height of 49, which includes the hairline and the padding, and
 * a margin of 1. Its hairline also runs under the right padding, because a border lies outside the
 * padding. `column` stops at 70% of its parent's width, so in a parent 300 wide it gets at most
 * 210.
 */
export const listStyles = (tokens => ({
  header: {
    fontSize: tokens.$font_size_md,
    color: tokens.$global_base,
    paddingHorizontal: tokens.$h_spacing_lg,
    paddingTop: tokens.$v_spacing_lg,
    paddingBottom: tokens.$v_spacing_md,
    backgroundColor: tokens.$fill_body,
  },
  body: {
    backgroundColor: 'transparent',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: tokens.$border_color_secondary,
  },
  item: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: tokens.$h_spacing_lg,
    backgroundColor: tokens.$fill_base,
  },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: tokens.$h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens.$border_color_secondary,
    height: 49,
    marginBottom: 1,
  },
  thumb: {
    width: tokens.$icon_size_md,
    height: tokens.$icon_size_md,
    marginRight: tokens.$h_spacing_lg,
  },
  multipleThumb: { width: 72, height: 72 },
  content: {
    color: tokens.$color_text_base,
    fontSize: tokens.$font_size_base,
    textAlignVertical: 'center',
  },
  extra: {
    color: tokens.$color_text_third,
    fontSize: tokens.$font_size_base,
    textAlign: 'right',
    textAlignVertical: 'center',
  },
  brief: { minHeight: 10 },
  briefText: {
    color: tokens.$color_text_third,
    fontSize: tokens.$font_size_sm,
    paddingTop: tokens.$v_spacing_xs,
  },
  multipleLine: { paddingVertical: tokens.$v_spacing_sm },
  columnFlex: { flex: 1, flexDirection: 'column' },
  // A long text at the right must leave room for the label.
  column: { flexDirection: 'column', flexShrink: 1, maxWidth: '70%' },
  arrow: { marginLeft: 4 },
  normalSizeArrow: { width: 7, height: 12 },
  smallSizeArrow: { width: 6, height: 10 },
})) satisfies StyleFactory<string>;
