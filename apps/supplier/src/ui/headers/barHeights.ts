import { deviceConstants, hasNotch } from '@zv/app-theme';

interface BarHeight {
  /** Room for the status bar, which the height includes. */
  paddingTop: number;
  height: number;
}

/** The height of a top bar on a notched iPhone, on other iPhones and on Android. */
export const barHeight = (notched: BarHeight, iPhone: BarHeight, android: BarHeight): BarHeight =>
  hasNotch ? notched : deviceConstants.isIOS ? iPhone : android;
