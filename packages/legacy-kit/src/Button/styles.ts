/*
 * Holds the themed parts that `Button` looks up by joined names: a size or type, then `Raw` for
 * the box or `RawText` for the label. Size "small" reads `smallRaw` and `smallRawText`, so a new
 * size or type needs such a pair too.
 */
import type { StyleFactory } from '../theme';

export const buttonStyles = (tokens => ({
  wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  radius: { borderRadius: tokens.$radius_xs },
  largeRaw: { height: 49 },
  normalRaw: { height: 49 },
  smallRaw: { height: 26 },
  largeRawText: { fontSize: tokens.$font_size_md },
  normalRawText: { fontSize: tokens.$font_size_base },
  smallRawText: { fontSize: tokens.$font_size_sm },
  defaultRaw: { backgroundColor: tokens.$fill_base },
  defaultRawText: { textAlign: 'center' },
  primaryRaw: { backgroundColor: tokens.$global_base },
  primaryRawText: { color: tokens.$fill_base },
  importantRaw: { backgroundColor: tokens.$global_important },
  importantRawText: { color: tokens.$fill_base },
})) satisfies StyleFactory<string>;
