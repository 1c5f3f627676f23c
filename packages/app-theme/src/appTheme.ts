import { Dimensions } from 'react-native';

/** The brand's colour. The green that means "done" or "risen" is separate. */
export const brandColour = '#0DAF52';

/** The older kit's tokens as the app sets them, over the kit's own defaults. */
export const appTheme = {
  $group_table: '#F5F5F5',
  $color_text_base: '#1f2023',
  $color_text_secondary: '#515254',
  $color_text_third: '#717274',
  $color_text_msg: '#FFC300',
  $color_reverse: '#FFFFFF',
  $color_hint: '#CCCCCC',
  $color_background_gray: '#F2F2F2',
  $global_base: '#0091ff',
  $old_global_base: brandColour,
  $global_important: '#ff5500',
  $global_important_1: '#ff5500',
  $global_important_2: '#01c675',
  $global_divider_color: '#D7D8D9',
  $global_divider_height: 0.5,
  $font_size_sm: 14,
  $font_size_base: 15,
  $font_size_md: 16,
  $font_size_lg: 18,
  $font_size_xl: 20,
  $fill_body: '#f5f6f7',
  $fill_base: '#f5f6f7',
  $radius_xs: 2,
  $radius_sm: 3,
  $radius_md: 5,
  $radius_lg: 12,
};

export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

/** A size of the 375-point design on this window. */
export const pxToDp = (size: number): number => (size * screenWidth) / 375;
