import { storage } from '@zv/host';
import { Alert } from '@zv/phone';
import { Linking, Platform } from 'react-native';
import { isWebAddress } from '../config/addresses';
import { appConfig, envConfig, settings } from '../config/environment';
import { type UpgradeListener, upgrade } from './upgrade';

/** A dialog with one button. Nothing else closes it. */
const insist = (title: string, message: string, onPress: () => unknown) =>
  Alert.alert(title, message, [{ text: '立即更新', onPress: () => void onPress() }], { cancelable: false });

/** Asks the user about a new app version at once, and about a hot fix after its download. */
const listener: UpgradeListener = {
  getUpgradeInfo(mode, _type, { title, description, url }) {
    if (mode !== 0) return true;
    insist(title || '更新提示', description || '有新的更新，请安装更新', () =>
      Platform.OS === 'ios' ? upgrade.beginUpgrade(0, {}) : isWebAddress(url) && Linking.openURL(url),
    );
    return false;
  },
  shouldUpgrade: () => true,
  didDownloadApk: () => true,
  didDownloadBundleZip(bundles) {
    insist('更新提示', '有新的热修复，请安装更新', () => upgrade.beginHotfix(bundles));
    return false;
  },
};

type UserFacts = Record<'id' | 'cityId' | 'fSupplierBasic' | 'passportPhone' | 'supplierNo', unknown>;

async function userFacts(): Promise<Partial<UserFacts>> {
  const stored = await storage.getItem<UserFacts | string | null>('amp_hint').catch(() => null);
  if (!stored || typeof stored !== 'object') return {};
  const { id, cityId, fSupplierBasic, passportPhone, supplierNo } = stored;
  return { id, cityId, fSupplierBasic, passportPhone, supplierNo };
}

/** Looks for a new app version or a hot fix, and leads the user through its installation. */
export async function update(): Promise<void> {
  upgrade.listener = listener;
  const appKey = settings.updateKeys[Platform.OS === 'ios' ? 'ios' : 'android'];
  await upgrade.startUpgradeWorkFlow(
    appKey,
    envConfig.ENV_NAME,
    String(appConfig.jsVersion),
    await userFacts(),
  );
}
