/*
 * Builds the alert's styles from theme tokens; each `type` of the alert needs both a `Wrapper` and
 * a `Text` entry here, since `Alert` puts their names together.
 */
import type { StyleFactory } from '../theme';

export const alertStyles = (tokens => ({
  wrapper: { borderRadius: tokens.$radius_xs },
  defaultWrapper: { backgroundColor: tokens.$fill_body },
  errorWrapper: { backgroundColor: tokens.$global_error },
  importantWrapper: { backgroundColor: tokens.$fill_msg },
  defaultText: { color: tokens.$color_text_third },
  errorText: { color: tokens.$color_reverse },
  importantText: { color: tokens.$global_important },
  title: { fontSize: tokens.$font_size_base, marginBottom: 6 },
  msg: { fontSize: tokens.$font_size_sm },
})) satisfies StyleFactory<string>;
