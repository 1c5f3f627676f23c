import { Platform } from 'react-native';
import { deviceInfo } from '../device/deviceInfo';
import { sessionStores } from '../session/sessionStores';

/** What every signed body says of the device, read at the moment the request leaves. */
export const deviceFields = () => ({
  uniqueID: deviceInfo.getDeviceId(),
  buildNumber: deviceInfo.getBuildNumber(),
  version: deviceInfo.getVersion(),
  os: Platform.OS,
});

export const sessionToken = () => sessionStores.userInfo.userInfo.token;
export const passportTicket = () => sessionStores.global.passportInfo.ticket;
export const deviceToken = () => sessionStores.userInfo.userInfo.fingerPrintDevice || '';
