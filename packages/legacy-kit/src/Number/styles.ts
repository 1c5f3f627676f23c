/*
 * Builds the figure's styles from theme tokens.
 */
import type { StyleFactory } from '../theme';

/**
 * Without width or height only the borders take up room, so colouring one of the four transparent
 * sides gives a triangle 6 wide and 3 high.
 */
const triangle = { width: 0, height: 0, borderWidth: 3, borderColor: 'transparent' };

export const numberStyles = (tokens => ({
  wrapper: { flexDirection: 'row', alignItems: 'flex-end' },
  integer: { fontSize: tokens.$font_size_xl, color: tokens.$color_text_base },
  decimal: { fontSize: tokens.$font_size_base, color: tokens.$color_text_base, marginBottom: 1 },
  textUp: { color: tokens.$global_descendant },
  textDown: { color: tokens.$global_important },
  up: { ...triangle, borderBottomColor: tokens.$global_descendant, marginBottom: 5 },
  down: { ...triangle, borderTopColor: tokens.$global_important, marginBottom: 1 },
})) satisfies StyleFactory<string>;
