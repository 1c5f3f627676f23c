import { host, type NativeSupport } from '@zv/host';

type Passed = 'getDistance' | 'getLocation' | 'startUploadLocation' | 'stopUploadLocation' | 'goZCVC';

/** Where the phone is, from the host. */
export const nativeSupport: Pick<NativeSupport, Passed> = {
  getDistance: (latitude, longitude) => host.NativeSupport.getDistance(latitude, longitude),
  getLocation: () => host.NativeSupport.getLocation(),
  startUploadLocation: (...args) => host.NativeSupport.startUploadLocation(...args),
  stopUploadLocation: (...args) => host.NativeSupport.stopUploadLocation(...args),
  goZCVC: (...args) => host.NativeSupport.goZCVC(...args),
};
