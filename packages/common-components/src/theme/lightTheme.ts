import type { Theme } from './resolve';

const globalConfig = {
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

const bgConfig = {
  $page_bg_color: '#F5F5F5',
  $container_bg_color: '#FFFFFF',
  $crm_content_bg_color: '#F5F5F5',
  $crm_data_bg_color: '#1F1F29',
  $mask_color: '#00000099',
  $popup_mask_color: '#00000099',
  $crm_separate_color1: '#DDDDDD',
  $crm_separate_color2: '#99999966',
};

const textColorConfig = {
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

const textFontConfig = {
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

const borderRadiusConfig = {
  $borderRadius_s: 2,
  $borderRadius_m: 4,
  $borderRadius_l: 5,
  $borderRadius_xl: 8,
};

/** In force wherever no provider sets another one. */
export const defaultTheme: Theme = {
  ...globalConfig,
  ...bgConfig,
  ...textColorConfig,
  ...textFontConfig,
  ...borderRadiusConfig,
  $border_color: '#EEEEEE',
  $sizeScale: 1,
};
