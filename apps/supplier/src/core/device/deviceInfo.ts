import { host } from '@zv/host';

type Fact = 'deviceId' | 'buildNumber' | 'version' | 'systemVersion' | 'deviceName' | 'net' | 'mno' | 'sn';

const facts: Partial<Record<Fact, string>> = {};
const asNumber = (value: unknown) => String(Number(value));

/** Each fact, the host's method for it, and how its answer is converted. The host is asked in this order. */
const questions: [Fact, () => Promise<unknown>, ((answer: unknown) => string)?][] = [
  ['deviceId', () => host.ZVRNDeviceInfo.getDeviceId()],
  ['buildNumber', () => host.ZVRNDeviceInfo.getBuildNumber()],
  ['version', () => host.ZVRNDeviceInfo.getVersion()],
  ['systemVersion', () => host.ZVRNDeviceInfo.getSystemVersion()],
  ['deviceName', () => host.ZVRNDeviceInfo.getDeviceName()],
  ['net', () => host.NativeSupport.getNet(), asNumber],
  ['mno', () => host.NativeSupport.getMno(), asNumber],
  ['sn', () => host.NativeSupport.getSN(), asNumber],
];

/** Facts about the device, read from the host once at the start. Any of them may be missing. */
export const deviceInfo = {
  init() {
    for (const [fact, ask, keep = (answer: unknown) => answer as string] of questions) {
      const answer = async () => {
        const given = await ask();
        if (given !== null) facts[fact] = keep(given);
      };
      // If the call fails or the host lacks the module or the answer, the fact stays missing.
      answer().catch(() => {});
    }
  },
  getDeviceId: () => facts.deviceId,
  getBuildNumber: () => facts.buildNumber,
  getVersion: () => facts.version,
  getSystemVersion: () => facts.systemVersion,
  getDeviceName: () => facts.deviceName,
  getNet: () => facts.net,
  getMno: () => facts.mno,
  getSn: () => facts.sn,
};
