/*
 * Gathers the sizes of the screen and its bars when the module loads, and offers them both singly
 * and as one object with the same values.
 */
import { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from '@zv/phone';
import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';

// Read once: a window that is turned or resized later is not followed.
export const dimen = Dimensions.get('window');
export const DEVICE_WIDTH = dimen.width;
export const DEVICE_HEIGHT = dimen.height;
export const PR = PixelRatio.get();
/**
 * A density of 2.75 gives 2. One below 1 is floored to 0, so 2 is used.
 */
export const Ratio = Math.floor(PR) || 2;
export const isIphoneX = hasNotch;
export const StatusBarHeight =
  Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : iPhoneStatusBarHeight;
export const NavgationBarHeight = 44;
export const BottomHeight = homeBarHeight;
export const TabBarHeight = 49 + homeBarHeight;

export const Device = {
  DEVICE_WIDTH,
  DEVICE_HEIGHT,
  PR,
  Ratio,
  isIphoneX,
  StatusBarHeight,
  NavgationBarHeight,
  BottomHeight,
  TabBarHeight,
};
