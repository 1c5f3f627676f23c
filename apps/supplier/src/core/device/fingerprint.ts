import { host } from '@zv/host';
import { Platform } from 'react-native';
import { envConfig, settings } from '../config/environment';
import { deviceInfoBridge } from './deviceInfoBridge';

const fromAndroid = () => new Promise<string>(resolve => host.NativeSupport.getDeviceToken(resolve));

const fromIOS = () =>
  deviceInfoBridge.deviceToken({
    appKey: settings.fingerprintAppKey,
    envName: envConfig.ENV_NAME === 'production' ? 'release' : envConfig.ENV_NAME,
    log: true,
  }) as Promise<string>;

/** The device's fingerprint token; empty when the host cannot tell. */
export async function fetchFingerprint(): Promise<string> {
  try {
    return (await (Platform.OS === 'ios' ? fromIOS() : fromAndroid())) || '';
  } catch {
    return '';
  }
}
