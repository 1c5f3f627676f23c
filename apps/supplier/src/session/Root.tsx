import { host, type LifeCycle, type ScreenProps, storage, useLifeCycle } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { type ApiEnvelope, isFailure } from '../server/envelope';
import { MainTabBar } from '../tabs/MainTabBar';
import { fetchFingerprint } from './fingerprint';
import { handleSessionExpired } from './handleSessionExpired';
import { useStore } from './StoreProvider';
import { type SupplierChoiceHandle, SupplierSwitchModal } from './SupplierSwitchModal';
import { fetchSupplierGroups, type LoginParams, logInToSupplier, type SupplierGroup } from './supplierLogin';

/**
 * The first screen of the business bundle, and its lowest for the whole session: it turns the passport's
 * ticket into a supplier session and then shows the tabs.
 */
export const Root = observer(function Root({ ref, history, params }: ScreenProps<{ ticket: string }>) {
  const { userInfo } = useStore('userInfo');
  const choice = useRef<SupplierChoiceHandle>(null);
  const tabs = useRef<LifeCycle>(null);
  const fingerprint = useRef('');
  const { ticket } = params;

  async function login(supplierId: number | string): Promise<boolean> {
    try {
      return await logInToSupplier(
        { supplierId, ticket },
        () => fingerprint.current,
        () => choice.current?.closeModal(),
      );
    } catch {
      return false;
    } finally {
      host.ZVLogin.dismissLoading();
    }
  }

  /** Ends the session with a message: without a list of accounts there is nothing to go on with. */
  function giveUp(message = '') {
    host.ZVLogin.dismissLoading();
    host.ZVLogin.showToast(message);
    void handleSessionExpired();
  }

  async function showCityView(groups?: SupplierGroup[]): Promise<void> {
    if (groups) return choice.current?.showModal(groups);
    try {
      const answer: SupplierGroup[] | ApiEnvelope = await fetchSupplierGroups(ticket);
      if (isFailure(answer)) return giveUp(answer.error?.msg);
      host.ZVLogin.dismissLoading();
      const only = answer.length === 1 && answer[0]?.supList.length === 1 ? answer[0].supList[0] : undefined;
      if (only) await login(only.fSupplier);
      else choice.current?.showModal(answer);
    } catch (failure) {
      giveUp((failure as Error).message);
    }
  }

  useEffect(() => {
    fetchFingerprint().then(token => {
      fingerprint.current = token;
    });
    const start = async () => {
      const last = await storage.getItem<Partial<LoginParams> | null>('LoginPara').catch(() => null);
      if (last?.ticket && last.supplierId && (await login(last.supplierId))) return;
      // Nothing stored, or a stored login that no longer works: the user chooses again. If the session
      // has ended by it, the login screen is on its way already.
      if ((await storage.getItem('PassportTicketKey').catch(() => ticket)) !== '') await showCityView();
    };
    void start();
  }, []);

  useLifeCycle(ref, {
    componentDidAppear: () => tabs.current?.componentDidAppear?.(),
    componentDidDisappear: () => tabs.current?.componentDidDisappear?.(),
    componentReceiveResult: (result: never) => tabs.current?.componentReceiveResult?.(result),
  });

  return (
    <View style={styles.page}>
      {userInfo.token ? (
        <MainTabBar ref={tabs} history={history} showCityView={() => void showCityView()} />
      ) : null}
      <SupplierSwitchModal
        ref={choice}
        title="选择供应商"
        login={login}
        onDissmiss={() => tabs.current?.componentDidAppear?.()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // The tab pages' headers leave no room for Android's status bar.
  page: {
    flex: 1,
    backgroundColor: '#FFFFFF',
    paddingTop: Platform.OS === 'android' ? StatusBar.currentHeight : 0,
  },
});
