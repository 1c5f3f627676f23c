import { defaultTheme } from './lightTheme';

/** The light theme in green, with larger body text. Five tokens stay blue. */
export const driverTheme = {
  ...defaultTheme,
  $primary_color: '#0DAF52',
  $error_color: '#F5222D',
  $warning_color: '#F5222D',
  $success_color: '#0DAF52',
  $important_color: '#0DAF52',
  $page_bg_color: '#F4F4F4',
  $mask_color: '#000000A6',
  $text_color: '#262626',
  $text_color_secondary: '#595959',
  $text_color_sub: '#8C8C8C',
  $text_color_hint: '#D9D9D9',
  $border_color: '#F4F4F4',
  $supplementary_colorOne: '#FA6400',
  $supplementary_colorTwo: '#36A61C',
  $supplementary_colorThree: '#5066A7',
  $supplementary_colorFour: '#F56C6C',
  $supplementary_colorFive: '#FFF8D5',
  $font_size_tag: 11,
  $font_size: 16,
};
