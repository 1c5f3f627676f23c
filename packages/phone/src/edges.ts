import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');

/**
 * iPhones without a home key are more than twice as tall as they are wide; their exact sizes grow every year.
 */
export const hasNotch = Platform.OS === 'ios' && Math.max(width, height) > 2 * Math.min(width, height);

/** The height of an iPhone's status bar, which lies over the app. */
export const iPhoneStatusBarHeight = hasNotch ? 44 : 20;

/** The height that the home bar covers at the bottom of an iPhone's screen. */
export const homeBarHeight = hasNotch ? 34 : 0;
