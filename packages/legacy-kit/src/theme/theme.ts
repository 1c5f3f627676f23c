import settings from '@supplier/settings';
import { hasNotch, iPhoneStatusBarHeight } from '@zv/phone';
import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';

const window = Dimensions.get('window');

/** The window's size when the kit was loaded; it does not follow a rotation. */
export const DEVICE_WIDTH = window.width;
export const DEVICE_HEIGHT = window.height;

/** Pixels per point, rounded down. 2 if the platform reports none. */
export const Ratio = Math.floor(PixelRatio.get()) || 2;

/** Any iPhone with a notch, whatever its size. */
export const isIphoneX = hasNotch;

/** The remote folder of the kit's pictures; empty while the kit draws its own. */
export const STATIC_IMG_PREFIX = settings.staticImagePrefix;

const statusHeight = Platform.OS === 'ios' ? iPhoneStatusBarHeight : (StatusBar.currentHeight ?? 0);

/** The kit's default tokens. An app lays its own over them with `ThemeProvider`. */
export const theme = {
  // text
  $color_text_base: '#333333',
  $color_text_secondary: '#666666',
  $color_text_third: '#999999',
  $color_text_msg: '#FFC300',
  $color_reverse: '#FFFFFF',
  $color_hint: '#CCCCCC',
  // lines and surfaces
  $border_color_base: '#DDDDDD',
  $border_color_secondary: '#EEEEEE',
  $fill_base: '#FFFFFF',
  $fill_msg: '#FFECC1',
  $fill_body: '#F5F5F5',
  $fill_tap: '#DDDDDD',
  $fill_mask: 'rgba(0, 0, 0, .4)',
  $color_icon_base: '#cccccc',
  $fill_grey: '#f7f7f7',
  $fill_disabled: '#999999',
  // brand and states
  $global_base: '#3072F6',
  $global_base_1: '#518FF8',
  $global_base_2: '#83ABFA',
  $global_base_3: '#ADC7FC',
  $global_base_4: '#D6E3FE',
  $global_important: '#F24724',
  $global_important_1: '#FF9600',
  $global_important_2: '#FFC300',
  $global_msg: '#FFECC1',
  $global_descendant: '#2EC583',
  $global_success: '#25A97B',
  $global_error: '#FD615B',
  // corners and lines
  $radius_xs: 2,
  $radius_sm: 3,
  $radius_md: 5,
  $radius_lg: 7,
  $border_width_sm: 0.5,
  $border_width_md: 1,
  $border_width_lg: 2,
  // spacing
  $h_spacing_sm: 5,
  $h_spacing_md: 8,
  $h_spacing_lg: 16,
  $v_spacing_xs: 3,
  $v_spacing_sm: 6,
  $v_spacing_md: 9,
  $v_spacing_lg: 16,
  $v_spacing_xl: 21,
  // font sizes
  $font_size_sm: 12,
  $font_size_base: 14,
  $font_size_md: 16,
  $font_size_lg: 18,
  $font_size_xl: 20,
  // lists and icons
  $list_title_height: 30,
  $list_item_height_sm: 35,
  $list_item_height: 44,
  $icon_size_xxs: 15,
  $icon_size_xs: 18,
  $icon_size_sm: 21,
  $icon_size_md: 22,
  $icon_size_lg: 36,
  // layers
  $toast_zindex: 1999,
  $action_sheet_zindex: 1000,
  $popup_zindex: 999,
  $modal_zindex: 999,
  // bars
  $status_height: statusHeight,
  $tab_bar_height: 50,
};

export type Tokens = typeof theme;
