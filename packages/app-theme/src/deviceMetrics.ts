import { Dimensions, PixelRatio, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');
const isIOS = Platform.OS === 'ios';
const common = { DEVICE_WIDTH: width, DEVICE_HEIGHT: height, onePixel: 1 / PixelRatio.get(), isIOS };

const isWindow = (short: number, long: number) =>
  isIOS && Math.min(width, height) === short && Math.max(width, height) === long;

/** Recognises only the first notched iPhones, by their exact size. `hasNotch` covers all of them. */
export const deviceConstants = {
  ...common,
  isIphoneX: isWindow(375, 812),
  isIphoneXR: isWindow(414, 896),
};

/** The same, but `isIphoneX` is true for both sizes. */
export const deviceMetrics = {
  ...common,
  isIphoneX: isWindow(375, 812) || isWindow(414, 896),
};
