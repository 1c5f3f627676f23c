/*
 * Runs an app update through the host module. The check tells whether there is an update and in
 * which mode: 0 replaces the whole app, 1 only its bundles. Between the steps the current
 * `listener` is asked, and a false answer ends the run there. The listener is read from `upgrade`
 * at each step, so one that is put in later takes effect from the next step on.
 */
import { host, type UpgradeInfo } from '@zv/host';
import { Platform } from 'react-native';

/** Called at each step of the update. Returning false stops it. */
export interface UpgradeListener {
  getUpgradeInfo(mode: number, type: unknown, info: UpgradeInfo): boolean;
  shouldUpgrade(mode: number, type: unknown, info: UpgradeInfo): boolean;
  didDownloadApk(apkURL: string): boolean;
  didDownloadBundleZip(bundles: unknown, info: UpgradeInfo): boolean;
}

/**
 * Stands in for all four callbacks, so without a listener of its own the app goes through every
 * step.
 */
const goOn = () => true;

const check = (appKey: string, environment: string, jsVersion: string, user: Record<string, unknown>) =>
  host.ZVRNAmp.checkUpgrade(appKey, environment, jsVersion, user);

/** Runs an update: the host's check, the download and the installation. */
export const upgrade = {
  listener: {
    getUpgradeInfo: goOn,
    shouldUpgrade: goOn,
    didDownloadApk: goOn,
    didDownloadBundleZip: goOn,
  } as UpgradeListener,

  check,
  downloadApk: (url?: string, md5?: string) => host.ZVRNAmp.downloadApk(url, md5),
  downloadBundle: (url?: string, md5?: string) => host.ZVRNAmp.downloadBundle(url, md5),
  beginInstall: (apkURL: string) => host.ZVRNAmp.beginInstall(apkURL),
  beginHotfix: (bundles: unknown) => host.ZVRNAmp.beginHotfix(bundles),
  beginUpgrade: (type: unknown, info: UpgradeInfo) => host.ZVRNAmp.beginUpgrade(type, info),

  /** Ends silently if there is no update, or if the check or a download fails. */
  async startUpgradeWorkFlow(...user: Parameters<typeof check>): Promise<void> {
    try {
      const { needUpgrade, upgradeMode, upgradeType, upgradeInfo } = await upgrade.check(...user);
      // The comparisons below are strict, so a mode that comes as the text "1" has to become the
      // number 1 first. A mode other than 0 and 1 installs nothing.
      const mode = Number(upgradeMode);
      if (!needUpgrade || !upgrade.listener.getUpgradeInfo(mode, upgradeType, upgradeInfo)) return;
      if (mode === 0) await installApp(upgradeType, upgradeInfo);
      if (mode === 1) await installHotfix(upgradeInfo);
    } catch {
      // The next check tries again.
    }
  },
};

async function installApp(type: unknown, info: UpgradeInfo) {
  if (!upgrade.listener.shouldUpgrade(0, type, info)) return;
  if (Platform.OS === 'ios') {
    // On iOS the host takes over here: nothing is downloaded and `didDownloadApk` isn't asked.
    upgrade.beginUpgrade(type, info);
    return;
  }
  const { apkURL } = await upgrade.downloadApk(info.url, info.app_md5);
  if (upgrade.listener.didDownloadApk(apkURL)) upgrade.beginInstall(apkURL);
}

async function installHotfix(info: UpgradeInfo) {
  // `shouldUpgrade` isn't asked in this mode; only `getUpgradeInfo` and `didDownloadBundleZip` can
  // stop it.
  const { hotfixBundles } = await upgrade.downloadBundle(info.url, info.hotfix_md5);
  if (upgrade.listener.didDownloadBundleZip(hotfixBundles, info)) upgrade.beginHotfix(hotfixBundles);
}
