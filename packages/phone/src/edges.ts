import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');

/**
 * iPhones without a home key are more than twice as tall as they are wide; their exact sizes grow every year.
 */
export const hasNotch = Platform.OS === 'ios' && Math.max(width, height) > 2 * Math.min(width, height);

/** What the status bar covers of an iPhone's screen. */
export const iPhoneStatusBarHeight = hasNotch ? 44 : 20;

/** What the system's own bar covers at the bottom. */
export const homeBarHeight = hasNotch ? 34 : 0;
