/*
 * Tells the app which phone system it runs on. The system is chosen once, when the module loads,
 * and the version, the constants and select all follow from it.
 */
import type { Platform as NativePlatform, PlatformOSType } from 'react-native';

/** The phone's system from the page's address: `?os=ios`, otherwise Android. */
const OS = new URLSearchParams(location.search).get('os') === 'ios' ? 'ios' : 'android';

const constants = {
  android: { Version: 35, Release: '15', Brand: 'google', Manufacturer: 'Google', Model: 'Pixel' },
  ios: { osVersion: '18.2', systemName: 'iOS', interfaceIdiom: 'phone' },
}[OS];

type Choices<Value> = Partial<Record<PlatformOSType | 'default', Value>>;

export const Platform = {
  OS,
  Version: OS === 'ios' ? '18.2' : 35,
  constants: { ...constants, isTesting: false, reactNativeVersion: { major: 0, minor: 86, patch: 3 } },
  isPad: false,
  isTV: false,
  isVision: false,
  isTesting: false,
  select<Value>(choices: Choices<Value>): Value | undefined {
    // The first key present wins, even if its value is undefined. On Android, choices of ios 1 and
    // default 2 give 2.
    for (const key of [OS, 'native', 'default'] as const) if (key in choices) return choices[key];
    return undefined;
  },
} as unknown as typeof NativePlatform;
