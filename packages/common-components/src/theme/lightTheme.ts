/*
 * Defines the light theme in groups of tokens and joins them into one flat map. That map does
 * double duty: it is the context's value when there is no provider, and the base onto which a
 * provider's partial theme is merged. A token added here therefore reaches partial themes too, but
 * the test still requires the dark theme to list it itself.
 */
import { themeSize } from './sizes';

/**
 * The key transparent has no "$", so getCommonTheme passes it to the kit under the same name.
 */
export const globalConfig = {
  $primary_color: '#3072F6',
  $error_color: '#FD615B',
  $warning_color: '#FD615B',
  $success_color: '#3072F6',
  $waiting_color: '#FF9600',
  $crm_money_color: '#FD615B',
  $crm_down_color: '#FD615B',
  $crm_up_color: '#30C790',
  $crm_notice_color: '#FF960026',
  $important_color: '#3072f6',
  transparent: 'transparent',
};

/**
 * Tokens are looked up by their exact spelling, so $nav_title_font_Weight needs its capital W.
 */
export const navconfig = {
  $nav_bg_color: '#ffffff',
  $nav_left_back_color: '#333333',
  $nav_title_font_size: 18,
  $nav_left_text_font_size: 16,
  $nav_right_text_font_size: 16,
  $nav_title_font_Weight: 'bold',
  $nav_title_text_color: '#333333',
  $nav_left_text_color: '#333333',
  $nav_right_text_color: '#3072F6',
};

/**
 * Eight-digit values already contain their alpha. The form "$token | 4D" appends two more digits,
 * so use it only with six-digit colours.
 */
export const bgConfig = {
  $page_bg_color: '#F5F5F5',
  $container_bg_color: '#FFFFFF',
  $crm_content_bg_color: '#F5F5F5',
  $crm_data_bg_color: '#1F1F29',
  $mask_color: '#00000099',
  $popup_mask_color: '#00000099',
  $crm_separate_color1: '#DDDDDD',
  $crm_separate_color2: '#99999966',
};

export const textColorConfig = {
  $text_color: '#333333',
  $text_color_revert: '#FFFFFF',
  $text_color_secondary: '#666666',
  $crm_text_color_secondary_revert: '#FFFFFF99',
  $text_color_sub: '#999999',
  $crm_text_color_sub_revert: '#FFFFFF66',
  $text_color_disabled: '#FFFFFFB3',
  $text_color_hint: '#CCCCCC',
  $crm_text_color_notice: '#FF9600',
  $text_color_forbidden: '#BFBFBF',
};

export const borderColorConfig = {
  $border_color: '#EEEEEE',
};

/** Solid colours for tags, and the same hues for their backgrounds. */
export const tagDeepConfig = {
  $crm_tag_deep_color1: '#3072F6',
  $crm_tag_deep_color2: '#30C790',
  $crm_tag_deep_color3: '#FD615B',
  $crm_tag_deep_color4: '#FF9600',
  $crm_tag_deep_color5: '#FFC300',
};

/**
 * The final 26 is an alpha of 15%: 255 × 0.15 = 38.25, rounded to 38, which is 26 in hexadecimal.
 */
export const tagLightConfig = {
  $crm_tag_light_color1: '#3072F626',
  $crm_tag_light_color2: '#30C79026',
  $crm_tag_light_color3: '#FD615B26',
  $crm_tag_light_color4: '#FF960026',
  $crm_tag_light_color5: '#FFC30026',
  $crm_tag_light_color6: '#66666626',
  $crm_tag_light_color7: '#FFFFFF26',
};

/** An empty value counts as missing, so the token itself is used. */
export const supplementaryColorConfig = {
  $supplementary_colorOne: '#30C790',
  $supplementary_colorTwo: '#FD615B',
  $supplementary_colorThree: '#FF9600',
  $supplementary_colorFour: '#FFC300',
  $supplementary_colorFive: '',
};

export const deprecatedThemesConfig = {
  $crm_active_color: '#3072F6',
  $icon_color_sub: '#CCCCCC',
  $crm_icon_color_secondary: '#999999',
  $crm_invalid_border_color: '#FFFFFF4D',
  $font_size_lg: 18,
  $crm_active_border_color: '#FFFFFF',
  $crm_invalid_color: '#3072F64D',
  ...tagDeepConfig,
  ...tagLightConfig,
  ...navconfig,
};

/** The theme without a provider. */
export const defaultTheme = {
  ...deprecatedThemesConfig,
  ...globalConfig,
  ...bgConfig,
  ...textColorConfig,
  ...borderColorConfig,
  ...supplementaryColorConfig,
  ...themeSize,
};
