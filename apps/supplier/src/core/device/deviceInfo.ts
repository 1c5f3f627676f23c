import { host } from '@zv/host';

type Fact = 'deviceId' | 'buildNumber' | 'version' | 'systemVersion' | 'deviceName' | 'net' | 'mno' | 'sn';

const facts: Partial<Record<Fact, string>> = {};
const asNumber = (value: unknown) => String(Number(value));

/** What the host is asked, in this order, and how an answer is kept. */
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

/** Facts about the device: asked of the host once, then at hand at any time. A fact may be missing. */
export const deviceInfo = {
  init() {
    for (const [fact, ask, keep = (answer: unknown) => answer as string] of questions) {
      const answer = async () => {
        facts[fact] = keep(await ask());
      };
      // A question that fails, or a host that lacks the module, leaves the fact missing.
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
