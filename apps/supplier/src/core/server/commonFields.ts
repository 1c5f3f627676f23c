import { Platform } from 'react-native';
import { deviceInfo } from '../device/deviceInfo';
import { sessionStores } from '../session/sessionStores';

/** The device's fields in every signed body, read when the request is sent. */
export const deviceFields = () => ({
  uniqueID: deviceInfo.getDeviceId(),
  buildNumber: deviceInfo.getBuildNumber(),
  version: deviceInfo.getVersion(),
  os: Platform.OS,
});

export const sessionToken = () => sessionStores.userInfo.userInfo.token;
export const passportTicket = () => sessionStores.global.passportInfo.ticket;
export const deviceToken = () => sessionStores.userInfo.userInfo.fingerPrintDevice || '';
