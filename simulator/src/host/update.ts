/*
 * Answers the app's update calls inside the page: a check reads its result from the address,
 * downloads return fixed values, and the three begin calls share one page load.
 */
import type { UpgradeCheck, ZVRNAmp } from '@zv/host';

// With `update=app` or `update=hotfix` in the page's address, an update is available.
const waiting: Record<string, UpgradeCheck> = {
  app: {
    needUpgrade: true,
    upgradeMode: 0,
    upgradeType: 1,
    upgradeInfo: {
      title: '发现新版本 4.7.0',
      description: '订单确认更快，修复已知问题',
      url: 'https://example.com/app',
    },
  },
  hotfix: {
    needUpgrade: true,
    upgradeMode: 1,
    upgradeType: 0,
    upgradeInfo: { url: 'https://example.com/fix' },
  },
};
const none: UpgradeCheck = { needUpgrade: false, upgradeMode: 0, upgradeType: 0, upgradeInfo: {} };

/**
 * The parameter goes before the page loads again, because the next check would otherwise find the
 * same update. Other parameters stay.
 */
const restart = () => {
  const address = new URL(location.href);
  address.searchParams.delete('update');
  location.assign(address);
};

export const update: ZVRNAmp = {
  // A missing or unknown value, such as update=other, falls through to the answer without an
  // upgrade.
  checkUpgrade: async () => waiting[new URLSearchParams(location.search).get('update') ?? ''] ?? none,
  downloadApk: async () => ({ apkURL: 'file:///downloads/app.apk' }),
  downloadBundle: async () => ({ hotfixBundles: ['supplier'] }),
  beginInstall: restart,
  beginHotfix: restart,
  beginUpgrade: restart,
};
