import { host } from '@zv/host';
import { deviceInfo } from './deviceInfo';

test('the host’s answers are kept, and a fact without an answer stays missing', async () => {
  host.ZVRNDeviceInfo = {
    getDeviceId: async () => 'phone-1',
    getBuildNumber: async () => Promise.reject(new Error('unknown')),
    getVersion: async () => null,
  } as unknown as typeof host.ZVRNDeviceInfo;
  host.NativeSupport = {
    getNet: async () => 1,
    getMno: async () => Number('none'),
  } as unknown as typeof host.NativeSupport;
  deviceInfo.init();
  expect(deviceInfo.getDeviceId()).toBeUndefined();
  await new Promise(process.nextTick);
  const { getDeviceId, getBuildNumber, getVersion, getNet, getMno, getSn } = deviceInfo;
  expect([getDeviceId(), getBuildNumber(), getVersion(), getNet(), getMno(), getSn()]).toEqual([
    'phone-1',
    undefined,
    undefined,
    '1',
    'NaN',
    undefined,
  ]);
});
