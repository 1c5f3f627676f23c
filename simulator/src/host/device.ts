/*
 * Answers the app's questions about the device with fixed values, some of which depend on whether
 * the platform is iOS. Distances are really computed, from the fixed position of the phone.
 * Uploading the location does nothing, and opening the settings only leaves a mark beside the
 * phone.
 */
import type { HostModules } from '@zv/host';
import { Platform } from 'react-native';
import { noteBesideThePhone } from '../toolkit/besideThePhone';

/**
 * Both token calls return this value, one through a callback and one through a promise, so they
 * agree.
 */
const fingerprint = 'simulated-device-token';
const isIOS = Platform.OS === 'ios';
/** The simulated phone is at the gate of a warehouse. */
const place = { latitude: 39.8078, longitude: 116.3471 };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two places on the globe. */
function metres(latitude: number, longitude: number): number {
  const north = radians(latitude - place.latitude);
  const east = radians(longitude - place.longitude);
  // This is the haversine formula. One degree of latitude on the same longitude gives about
  // 0.0000762 here.
  const half =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(latitude)) * Math.cos(radians(place.latitude)) * Math.sin(east / 2) ** 2;
  // Uses the Earth's mean radius in metres, so that one degree comes to about 111,195 m. The
  // phone's own position gives 0.
  return 2 * 6_371_000 * Math.asin(Math.sqrt(half));
}

type DeviceModules = Pick<HostModules, 'ZVRNDeviceInfo' | 'NativeSupport' | 'ZVRNDevice' | 'ZVUmeng'>;

export const device: DeviceModules = {
  ZVRNDeviceInfo: {
    getDeviceId: async () => 'simulated-phone',
    getBuildNumber: async () => '100',
    getVersion: async () => '4.6.0',
    getSystemVersion: async () => (isIOS ? '18.2' : '15'),
    getDeviceName: async () => (isIOS ? 'iPhone' : 'Android'),
  },
  NativeSupport: {
    getNet: async () => 1,
    getMno: async () => 2,
    getSN: async () => 0,
    getDeviceToken: callback => callback(fingerprint),
    getDistance: async (latitude, longitude) => ({ distance: metres(latitude, longitude) }),
    getLocation: async () => place,
    startUploadLocation: () => undefined,
    stopUploadLocation: () => undefined,
    goZCVC: () => undefined,
    openAppSetUp: () => noteBesideThePhone('⚙'),
  },
  ZVRNDevice: {
    deviceToken: async () => fingerprint,
    OSType: Platform.OS,
    appVersion: '4.6.0',
    isiPhoneXSeries: isIOS,
    hasNotch: false,
  },
  ZVUmeng: { init: () => undefined },
};
