import { host } from '@zv/host';
import { Platform } from 'react-native';

type DeviceModule = Record<string, unknown>;
type Operation = (...args: unknown[]) => Promise<unknown>;

/** Without the module the getters return `undefined`, and the operations reject with a reason. */
const device: DeviceModule = host.ZVRNDevice ?? {};

/** Each getter, and the name of the host's value that it reads. */
const values = {
  getUniqueIdentifier: 'uniqueIdentifier',
  getKernVersion: 'kernVersion',
  getOSType: 'OSType',
  getLocalizedModel: 'localizedModel',
  getMobileModel: 'mobileModel',
  getTotalDiskSpace: 'totalDiskSpace',
  getCarrierName: 'carrierName',
  getSystemVersion: 'systemVersion',
  getCarrierMobileNetworkCode: 'carrierMobileNetworkCode',
  getLocaleLanguagesCode: 'localeLanguagesCode',
  carrierMobileCountryCode: 'carrierMobileCountryCode',
  getPhysicalMemory: 'physicalMemory',
  getCarrierSIMCompany: 'carrierSIMCompany',
  getTimeZone: 'timeZone',
  getAppVersion: 'appVersion',
  getCPUType: 'CPUType',
  getBuildId: 'buildId',
  getBuildProduct: 'buildProduct',
  getBuildTags: 'buildTags',
  getIdfa: 'advertisingIdentifier',
  getAndroidID: 'android_id',
  getIdfv: 'identifierForVendor',
  getMeid: 'meid',
  // The host spells it so.
  getMacAddress: 'macAdrress',
  getBundleId: 'bundleId',
  hasNotch: Platform.OS === 'ios' ? 'isiPhoneXSeries' : 'hasNotch',
} as const;

/** Each operation and the host's name for it. */
const operations = {
  jailbroken: 'jailbroken',
  telPhoneNum: 'telPhoneNum',
  getIPAddress: 'IPAddress',
  getConnectingWIFIAddress: 'connectingWIFIAddress',
  getConnectingWIFIName: 'connectingWIFIName',
  getBatteryLevel: 'batteryLevel',
  getNetworkType: 'networkType',
  getAvailableMemory: 'availableMemory',
  getCPUFrequency: 'CPUFrequency',
  getBootTime: 'systemUptime',
  getPedometer: 'pedometer',
  startStepService: 'startStepService',
  deviceToken: 'deviceToken',
  enableSnapshot: 'enableSnapshot',
} as const;

const missing: Operation = () => Promise.reject(new Error('The host has no device-information module'));
const operation = (name: string) => (device[name] as Operation | undefined) ?? missing;

const record = <Name extends string, Value>(names: Record<Name, string>, make: (hostName: string) => Value) =>
  Object.fromEntries(
    Object.entries<string>(names).map(([name, hostName]) => [name, make(hostName)]),
  ) as Record<Name, Value>;

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** Properties of the device and its fingerprint token, from the host. */
export const deviceInfoBridge = {
  ...record(values, hostName => () => device[hostName]),
  ...record(operations, operation),
  getToadySteps:
    Platform.OS === 'android'
      ? operation('getTodaySteps')
      : () => operation('pedometer')(startOfToday(), Date.now()),
};
