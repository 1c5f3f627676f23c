/*
 * Builds the card's named style parts from theme tokens. `Card` merges them with the caller's
 * overrides, and the header and the body pick their parts from the result.
 */
import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

/**
 * `satisfies` checks the factory against its type without widening the inferred one, so the part
 * names stay known to TypeScript.
 */
export const cardStyles = (tokens => ({
  card: {
    flexDirection: 'column',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: tokens.$border_color_secondary,
    backgroundColor: tokens.$fill_base,
  },
  headerWrap: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 49,
    paddingHorizontal: tokens.$v_spacing_lg,
  },
  headerTitle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  headerContent: {
    flex: 1,
    fontWeight: 'bold',
    color: tokens.$color_text_base,
    fontSize: tokens.$font_size_base,
  },
  headerExtra: {
    flex: 1,
    fontSize: tokens.$font_size_base,
    color: tokens.$global_base,
    textAlign: 'right',
  },
  body: { flexGrow: 1, paddingBottom: 24, paddingHorizontal: tokens.$v_spacing_lg },
  // `padding: 0` would not override the body's `paddingBottom` and `paddingHorizontal`.
  full: { paddingHorizontal: 0, paddingVertical: 0, paddingTop: 0, paddingBottom: 0 },
})) satisfies StyleFactory<string>;
