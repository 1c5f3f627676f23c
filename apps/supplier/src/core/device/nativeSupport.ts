import { host, type NativeSupport } from '@zv/host';

type Passed = 'getDistance' | 'getLocation' | 'startUploadLocation' | 'stopUploadLocation' | 'goZCVC';

const longestSearch = 10_000;

/** A phone without reception may look for its position for ever. */
function inTime<Found>(search: Promise<Found>): Promise<Found> {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), longestSearch);
  });
  return Promise.race([search, limit]).finally(() => clearTimeout(timer));
}

/** Where the phone is, from the host. */
export const nativeSupport: Pick<NativeSupport, Passed> = {
  getDistance: (latitude, longitude) => inTime(host.NativeSupport.getDistance(latitude, longitude)),
  getLocation: () => inTime(host.NativeSupport.getLocation()),
  startUploadLocation: (...args) => host.NativeSupport.startUploadLocation(...args),
  stopUploadLocation: (...args) => host.NativeSupport.stopUploadLocation(...args),
  goZCVC: (...args) => host.NativeSupport.goZCVC(...args),
};
