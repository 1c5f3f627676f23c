// The sizes that all themes share, in layout points.

export const textFontConfig = {
  $font_size_tag: 10,
  $font_size_hint: 12,
  $font_size_sm: 14,
  $font_size: 14,
  $font_size_md: 16,
  $font_size_xl: 18,
  $font_size_st: 24,
  $font_size_sbt: 42,
  $font_size_bt: 32,
};

/**
 * The property lineHeight isn't multiplied by $sizeScale, so these values stay the same at every
 * scale.
 */
export const textFontLineHeightConfig = {
  $font_size_tag_line_height: 14,
  $font_size_hint_line_height: 17,
  $font_size_line_height: 20,
  $font_size_sm_line_height: 20,
  $font_size_md_line_height: 22,
  $font_size_lg_line_height: 25,
  $font_size_xl_line_height: 33,
  $font_size_xxl_line_height: 59,
};

/**
 * The property borderRadius is scaled: $borderRadius_m gives 4, or 8 at a scale of 2.
 */
export const borderRadiusConfig = {
  $borderRadius_s: 2,
  $borderRadius_m: 4,
  $borderRadius_l: 5,
  $borderRadius_xl: 8,
};

/** Multiplies the fifteen style properties that `resolve` names. */
export const sizeScaleConfig = { $sizeScale: 1 };

/**
 * A theme changes a shared size by naming it after the spread, as the driver theme does with
 * $font_size.
 */
export const themeSize = {
  ...textFontConfig,
  ...textFontLineHeightConfig,
  ...borderRadiusConfig,
  ...sizeScaleConfig,
};
