/*
 * Turns theme tokens into the styles that the picker's toolbar and its wheels share. The loading
 * layer covers the wheels with the container colour at 0.95 opacity, so they barely show through.
 */
import { hexToRgba } from '../foundation/hexToRgba';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * Leaves out `top`, which each wheel adds itself because it depends on the number of visible rows:
 * with 5 rows of 44 the lines lie at 88 and 132.
 */
const bandLine = (tokens: Tokens) =>
  ({
    position: 'absolute',
    left: 0,
    width: '100%',
    height: tokens.picker_line_width,
    backgroundColor: '#E8EEF0',
  }) as const;

/**
 * The height of pickerItem must stay the token from which the wheels compute their offsets and
 * snapping; otherwise the row in the band would no longer be the chosen one.
 */
export const pickerStyles = (tokens: Tokens) =>
  ({
    wrapper: { backgroundColor: tokens.container_bg_color },
    wrapperHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      height: tokens.picker_header_height,
      borderBottomWidth: 1,
      borderBottomColor: tokens.border_color,
    },
    wrapperHintText: {
      fontSize: tokens.font_size_sm,
      // The whole height of the toolbar takes the tap.
      lineHeight: tokens.picker_header_height,
      color: tokens.primary_color,
      paddingHorizontal: tokens.picker_wrapper_hint_text_padding,
    },
    wrapperHeaderInner: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    wrapperHeaderInnerText: { fontSize: tokens.font_size, color: tokens.text_color },
    wrapperContent: { flexDirection: 'row' },
    pickerLoading: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: hexToRgba(tokens.container_bg_color, 0.95),
    },
    pickerWrapper: { position: 'relative', flex: 1, overflow: 'hidden', justifyContent: 'center' },
    pickerTopLine: bandLine(tokens),
    pickerBottomLine: bandLine(tokens),
    pickerRows: { position: 'relative', flex: 1 },
    pickerItem: { height: tokens.picker_item_height, alignItems: 'center', justifyContent: 'center' },
    pickerItemText: { fontSize: tokens.font_size, color: tokens.text_color, fontWeight: '600' },
    defaultItemText: { fontSize: tokens.font_size_sm, color: tokens.text_color_sub, fontWeight: 'normal' },
  }) satisfies PartStyles;
