import { host } from '../modules';

/** Asks the host to load another bundle ahead of its first screen. */
export const BridgeManager = {
  createBridge: ({ bundleName }: { bundleName: string }): Promise<void> =>
    host.ZVRNContainer.prepareBundle(bundleName),
};
