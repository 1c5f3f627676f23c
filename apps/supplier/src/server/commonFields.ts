import { Platform } from 'react-native';
import { deviceInfo } from '../session/deviceInfo';
import { stores } from '../session/stores';

/** What every signed body says of the device, read at the moment the request leaves. */
export const deviceFields = () => ({
  uniqueID: deviceInfo.getDeviceId(),
  buildNumber: deviceInfo.getBuildNumber(),
  version: deviceInfo.getVersion(),
  os: Platform.OS,
});

export const sessionToken = () => stores.userInfo.userInfo.token;
export const passportTicket = () => stores.global.passportInfo.ticket;
export const deviceToken = () => stores.userInfo.userInfo.fingerPrintDevice || '';
