/*
 * Collects the app's colours, fonts and device sizes under names that begin with "$", for direct
 * use or for lookup by `VariableSheet`. They are read once, when the module loads.
 */
import { brandColour, deviceConstants, iPhoneStatusBarHeight } from '@zv/app-theme';

const { DEVICE_WIDTH, DEVICE_HEIGHT, onePixel, isIOS, isIphoneX } = deviceConstants;

/**
 * The unit behind values such as "0.5rem": a screen 375 wide gives 16, so that value becomes 8;
 * from 414 it is 18, and up to 320 it is 14.
 */
const rem = DEVICE_WIDTH >= 414 ? 18 : DEVICE_WIDTH <= 320 ? 14 : 16;

/** The app's colours and sizes. A `VariableSheet` can use them by name, such as "$theme". */
export const colors = {
  $bgCorF: '#FFFFFF',
  $bgCor: '#F2F2F2',
  $sonBgCor: '#F8F8F8',
  $theme: brandColour,
  $TColor: '#333333',
  $TColorF: '#FFFFFF',
  $TBlackLight: '#666666',
  $TGrayDeepen: '#757575',
  $TGray: '#999999',
  $TGreyLight: '#CCCCCC',
  $moneyColor: '#FF8722',
  $normalFF: 'PingFangSC-Regular',
  $boldFF: 'PingFangSC-Medium',
  $borderC: '#E5E5E5',
  $statusRed: '#FC6464',
  $statusTColorGreen: '#0DAF52',
  $statusBgColorGreen: '#D2F7DF',
  $statusTColorBlue: '#1779DC',
  $statusBgColorBlue: '#DEF2FC',
  $statusTColorRed: '#F54235',
  $statusBgColorRed: '#FFEDEB',
  $statusTColorOrange: '#F59735',
  $statusBgColorOrange: '#FFF0C8',
  $Cor38: '#383838',
  $Cor0A: '#FC700A',
  $Cor64: '#F76064',
  $isIOS: isIOS,
  $isIphoneX: isIphoneX,
  $onePixel: onePixel,
  $DEVICE_WIDTH: DEVICE_WIDTH,
  $DEVICE_HEIGHT: DEVICE_HEIGHT,
  $rem: rem,
  $topBarHeight: iPhoneStatusBarHeight,
};

/**
 * A copy with the loose type that `VariableSheet.build` accepts; changing it leaves `colors` as it
 * was.
 */
export const globalStyleVariables: Record<string, string | number | boolean> = { ...colors };
