import { host, type LifeCycle, type ScreenProps, storage, useLifeCycle } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { fetchFingerprint } from './core/device/fingerprint';
import { type ApiEnvelope, isFailure } from './core/server/envelope';
import { beginSession, handleSessionExpired, hasSessionEnded } from './core/session/handleSessionExpired';
import { useStore } from './core/session/useStore';
import {
  type SupplierChoiceHandle,
  SupplierSwitchModal,
} from './features/supplierChoice/SupplierSwitchModal';
import {
  enterSession,
  fetchSession,
  fetchSupplierGroups,
  type LoginParams,
  type SupplierGroup,
} from './features/supplierChoice/supplierLogin';
import { MainTabBar } from './tabs/MainTabBar';

/**
 * The first screen of the business bundle, and its lowest for the whole session: it turns the passport's
 * ticket into a supplier session and then shows the tabs.
 */
export const Root = observer(function Root({ ref, history, params }: ScreenProps<{ ticket: string }>) {
  const session = useStore('userInfo');
  const choice = useRef<SupplierChoiceHandle>(null);
  const tabs = useRef<LifeCycle>(null);
  const fingerprint = useRef('');
  const isClosed = useRef(false);
  const { ticket } = params;

  async function login(supplierId: number | string): Promise<boolean> {
    const chosen = { supplierId, ticket };
    try {
      const supplier = await fetchSession(chosen);
      if (!supplier || isClosed.current) return false;
      // The host may have told the fingerprint in the meantime.
      const complete = { ...supplier, fingerPrintDevice: fingerprint.current };
      enterSession(chosen, complete, () => choice.current?.closeModal());
      return true;
    } catch {
      return false;
    } finally {
      host.ZVLogin.dismissLoading();
    }
  }

  /**
   * Without a list of accounts there is nothing to begin with: back to the login with the message. Who is
   * signed in already keeps that session.
   */
  function giveUp(message?: string) {
    host.ZVLogin.dismissLoading();
    if (!isClosed.current && !session.userInfo.token) void handleSessionExpired(message);
  }

  async function showCityView(groups?: SupplierGroup[]): Promise<void> {
    if (groups) return choice.current?.showModal(groups);
    try {
      const answer: SupplierGroup[] | ApiEnvelope = (await fetchSupplierGroups(ticket)) ?? [];
      if (isFailure(answer)) return giveUp(answer.error?.msg);
      const only = answer.length === 1 && answer[0]?.supList.length === 1 ? answer[0].supList[0] : undefined;
      const isIn = only && ((await login(only.fSupplier)) || Boolean(session.userInfo.token));
      host.ZVLogin.dismissLoading();
      // Even a single account is offered when its login failed: the page behind the choice is blank.
      if (!isIn && !hasSessionEnded()) choice.current?.showModal(answer);
    } catch (failure) {
      giveUp((failure as Error).message);
    }
  }

  /** Repeats the last login; without one, or when it no longer works, the user chooses an account. */
  async function start() {
    const last = await storage.getItem<Partial<LoginParams> | null>('LoginPara').catch(() => null);
    const isIn = Boolean(last?.ticket && last.supplierId) && (await login(last!.supplierId!));
    if (!isIn && !isClosed.current && !hasSessionEnded()) await showCityView();
  }

  useEffect(() => {
    beginSession();
    void fetchFingerprint().then(token => {
      fingerprint.current = token;
    });
    void start();
    return () => {
      isClosed.current = true;
      host.ZVLogin.dismissLoading();
    };
  }, []);

  useLifeCycle(ref, {
    componentDidAppear: () => tabs.current?.componentDidAppear?.(),
    componentDidDisappear: () => tabs.current?.componentDidDisappear?.(),
    componentReceiveResult: (result: never) => tabs.current?.componentReceiveResult?.(result),
  });

  return (
    <View style={styles.page}>
      {session.userInfo.token ? (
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
