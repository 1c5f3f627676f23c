export { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from './edges';
export { useBackKey } from './useBackKey';
