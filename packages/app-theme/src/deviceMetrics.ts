import { Dimensions, PixelRatio, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');
const isIOS = Platform.OS === 'ios';
const common = { DEVICE_WIDTH: width, DEVICE_HEIGHT: height, onePixel: 1 / PixelRatio.get(), isIOS };

const isWindow = (short: number, long: number) =>
  isIOS && Math.min(width, height) === short && Math.max(width, height) === long;

// Three tests for a notched iPhone are in use, and they differ; each screen keeps the one it reads.

/** By proportion, in portrait alone: height by width begins with 2.16. */
export const isIphoneX = isIOS && String(height / width).startsWith('2.16');

/** By exact size: the larger phones are `isIphoneXR`. */
export const deviceConstants = {
  ...common,
  isIphoneX: isWindow(375, 812),
  isIphoneXR: isWindow(414, 896),
};

/** By exact size, both phones alike. */
export const deviceMetrics = {
  ...common,
  isIphoneX: isWindow(375, 812) || isWindow(414, 896),
};
