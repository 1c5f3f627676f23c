/** The code points of the glyphs in the library's icon font. */
export const commonIconfont = {
  ic_more_spot: 0xe615,
  ic_cancel: 0xe616,
  ic_mic: 0xe617,
  ic_arrow_right: 0xe618,
  ic_help: 0xe619,
  ic_camera: 0xe61a,
  ic_edit: 0xe61c,
  ic_info: 0xe61e,
  ic_list: 0xe623,
  ic_calendar: 0xe625,
  ic_notice: 0xe626,
  ic_arrow_up: 0xe627,
  ic_arrow_down: 0xe628,
  ic_arrow_left: 0xe629,
  ic_add: 0xe62a,
  ic_close: 0xe62b,
  ic_explain: 0xe62c,
  ic_checkbox: 0xe62d,
  ic_search: 0xe62e,
  ic_share: 0xe62f,
  ic_more: 0xe630,
  ic_checkbox_unchecked: 0xe631,
  ic_position: 0xe632,
  ic_position_fill: 0xe633,
  ic_call_fill: 0xe634,
  ic_call: 0xe635,
  ic_radio: 0xe636,
  ic_radio_unchecked: 0xe637,
  ic_history: 0xe638,
  ic_tick: 0xe63e,
  ic_device_fill: 0xe63f,
  ic_safe_fill: 0xe640,
  ic_tissue_fill: 0xe641,
  ic_switch_fill: 0xe642,
  ic_quit_fill: 0xe643,
  ic_fold: 0xe647,
  ic_triangle_down: 0xe648,
  ic_spread: 0xe648,
};

/**
 * Taken from the table's keys, so a new glyph extends the type by itself. `ic_triangle_down` and
 * `ic_spread` stay two names, though they share a code point and so a drawing.
 */
export type GlyphName = keyof typeof commonIconfont;

/** Each glyph's name, so that editors can complete it. */
export const IconFontName = Object.fromEntries(Object.keys(commonIconfont).map(name => [name, name])) as {
  /**
   * `Object.fromEntries` only knows that its keys are strings. This type gives each key its own
   * name as a literal: `IconFontName.ic_add` is "ic_add".
   */
  [Name in GlyphName]: Name;
};
