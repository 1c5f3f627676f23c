/*
 * Builds the dark theme as one flat map from token to value, out of older tokens, colours and the
 * shared sizes. Its keys must match those of the light theme: when a provider completes a theme, a
 * token left out here would silently take its light value. The tag colours are the light theme's
 * own.
 */
import { tagDeepConfig, tagLightConfig } from './lightTheme';
import { themeSize } from './sizes';

export const deprecatedNavconfig = {
  $nav_bg_color: '#191919',
  $nav_left_back_color: '#D9D9D9',
  $nav_title_font_size: 18,
  $nav_left_text_font_size: 16,
  $nav_right_text_font_size: 16,
  $nav_title_font_Weight: 'bold',
  $nav_title_text_color: '#D9D9D9',
  $nav_left_text_color: '#D9D9D9',
  $nav_right_text_color: '#3072F6',
};

/**
 * Spread into a new object, so a change made here doesn't reach the light theme.
 */
export const deprecatedTagDeepConfig = { ...tagDeepConfig };
export const deprecatedTagLightConfig = { ...tagLightConfig };

/**
 * The two border colours repeat $container_bg_color, once solid and once with the alpha 4D. They
 * are separate literals, so change them together.
 */
export const deprecatedThemesConfig = {
  $crm_active_color: '#3072F6',
  $icon_color_sub: '#595959',
  $crm_icon_color_secondary: '#595959',
  $crm_invalid_border_color: '#1919194D',
  $font_size_lg: 18,
  $crm_active_border_color: '#191919',
  $crm_invalid_color: '#3072F64D',
  ...deprecatedTagDeepConfig,
  ...deprecatedTagLightConfig,
  ...deprecatedNavconfig,
};

const colours = {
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
  $text_color: '#D9D9D9',
  $text_color_revert: '#FFFFFF',
  $text_color_secondary: '#A6A6A6',
  $crm_text_color_secondary_revert: '#FFFFFF99',
  $text_color_sub: '#595959',
  $crm_text_color_sub_revert: '#FFFFFF66',
  $text_color_disabled: '#FFFFFFB3',
  $text_color_hint: '#595959',
  $crm_text_color_notice: '#FF9600',
  $text_color_forbidden: '#BFBFBF',
  $supplementary_colorOne: '#30C790',
  $supplementary_colorTwo: '#FD615B',
  $supplementary_colorThree: '#FF9600',
  $supplementary_colorFour: '#FFC300',
  $supplementary_colorFive: '',
  $page_bg_color: '#0A0A0A',
  $container_bg_color: '#191919',
  $crm_content_bg_color: '#262626',
  $crm_data_bg_color: '#1F1F29',
  $mask_color: '#00000099',
  $popup_mask_color: '#00000099',
  $crm_separate_color1: '#FFFFFF1F',
  $crm_separate_color2: '#59595966',
  $border_color: '#FFFFFF14',
};

/**
 * The three groups share no key: 28, 35 and 22 tokens make the 85 that the test expects.
 */
export const darkTheme = { ...deprecatedThemesConfig, ...colours, ...themeSize };
