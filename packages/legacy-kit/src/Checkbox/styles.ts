/*
 * Builds the styles of the group's grid and of its tiles from theme tokens.
 */
import type { StyleFactory } from '../theme';

/**
 * The gaps are right margins, which `last` removes at the end of a row. Three columns thus share
 * the width less 24. `itemEmpty` has the height of `item`.
 */
export const checkboxStyles = (tokens => ({
  wrapper: { backgroundColor: tokens.$fill_base },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  rowGap: { marginTop: 12 },
  itemWrap: { flex: 1, marginRight: 12 },
  last: { marginRight: 0 },
  item: {
    backgroundColor: tokens.$fill_body,
    borderRadius: tokens.$radius_xs,
    height: 40,
    justifyContent: 'center',
  },
  itemText: { color: tokens.$color_text_base, textAlign: 'center' },
  itemEmpty: { flex: 1, height: 40, backgroundColor: 'transparent' },
  checked: { backgroundColor: tokens.$global_base },
  checkedText: { color: tokens.$color_reverse },
  disabled: { backgroundColor: tokens.$fill_body },
  disabledText: { color: tokens.$color_text_third },
})) satisfies StyleFactory<string>;
