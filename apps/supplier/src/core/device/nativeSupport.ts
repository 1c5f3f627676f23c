import { host, type NativeSupport } from '@zv/host';
import { inTime } from '../inTime';

type Passed = 'getDistance' | 'getLocation' | 'startUploadLocation' | 'stopUploadLocation' | 'goZCVC';

/** Where the phone is, from the host. */
export const nativeSupport: Pick<NativeSupport, Passed> = {
  getDistance: (latitude, longitude) => inTime(host.NativeSupport.getDistance(latitude, longitude)),
  getLocation: () => inTime(host.NativeSupport.getLocation()),
  startUploadLocation: (...args) => host.NativeSupport.startUploadLocation(...args),
  stopUploadLocation: (...args) => host.NativeSupport.stopUploadLocation(...args),
  goZCVC: (...args) => host.NativeSupport.goZCVC(...args),
};
