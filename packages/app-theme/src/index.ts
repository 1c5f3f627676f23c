export { hasNotch, hasNotch as isIphoneX, homeBarHeight, iPhoneStatusBarHeight } from '@zv/phone';
export * from './appTheme';
export * from './appThemeNew';
export * from './deviceMetrics';
