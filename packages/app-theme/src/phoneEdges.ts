import { deviceConstants } from './deviceMetrics';

const { isIOS, DEVICE_WIDTH, DEVICE_HEIGHT } = deviceConstants;

/**
 * iPhones without a home key are more than twice as tall as they are wide. The tests by exact size know only
 * the first of them, and on the others a bar's title would stand behind the camera.
 */
export const hasNotch =
  isIOS && Math.max(DEVICE_WIDTH, DEVICE_HEIGHT) > 2 * Math.min(DEVICE_WIDTH, DEVICE_HEIGHT);

/** What the status bar covers of an iPhone's screen. */
export const iPhoneStatusBarHeight = hasNotch ? 44 : 20;

/** What the system's own bar covers at the bottom. */
export const homeBarHeight = hasNotch ? 34 : 0;
