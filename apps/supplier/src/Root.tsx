import { isHostBusy, type LifeCycle, type ScreenProps, useLifeCycle } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { BrokenPage } from './BrokenScreen';
import { handleSessionExpired, hasSessionEnded } from './core/session/handleSessionExpired';
import { useStore } from './core/session/useStore';
import {
  type SupplierChoiceHandle,
  SupplierSwitchModal,
} from './features/supplierChoice/SupplierSwitchModal';
import { useSupplierLogin } from './features/supplierChoice/useSupplierLogin';
import { MainTabBar } from './tabs/MainTabBar';
import { ActionButton } from './ui/ActionButton';

declare module '@zv/host' {
  interface ScreenParams {
    Root: { ticket: string };
  }
}

/** In milliseconds. */
const openingTime = 5000;

/**
 * When a session ends, the login takes this page's place. Returns `true` if the host couldn't open it, for
 * example because the app was in the background.
 */
function useIsStuck(session: object): boolean {
  const [isStuck, setStuck] = useState(false);
  useEffect(() => {
    setStuck(false);
    const timer = setInterval(() => {
      if (isHostBusy()) return;
      clearInterval(timer);
      setStuck(hasSessionEnded());
    }, openingTime);
    return () => clearInterval(timer);
  }, [session]);
  return isStuck;
}

/**
 * The business bundle's first screen, at the bottom of the stack for the whole session. It exchanges the
 * passport's ticket for a supplier session and then shows the tabs.
 */
export const Root = observer(function Root({ ref, history, params }: ScreenProps<'Root'>) {
  const { userInfo } = useStore('userInfo');
  const choice = useRef<SupplierChoiceHandle>(null);
  const tabs = useRef<LifeCycle>(null);
  const supplier = useSupplierLogin(params.ticket, choice);
  const isStuck = useIsStuck(userInfo);
  const reload = () => void tabs.current?.componentDidAppear?.();

  // Reloads after each login. By then the new supplier's page is mounted.
  useEffect(reload, [userInfo]);

  useLifeCycle(ref, {
    componentDidAppear: reload,
    componentDidDisappear() {
      supplier.leave();
      tabs.current?.componentDidDisappear?.();
    },
    componentReceiveResult: (result: never) => tabs.current?.componentReceiveResult?.(result),
  });

  return (
    <View style={styles.page}>
      {userInfo.token ? (
        <MainTabBar ref={tabs} history={history} showCityView={() => supplier.showCityView()} />
      ) : supplier.failure ? (
        <BrokenPage title="加载失败" advice={supplier.failure} retry={supplier.start}>
          <ActionButton look="outlined" title="重新登录" onPress={() => handleSessionExpired()} />
        </BrokenPage>
      ) : isStuck ? (
        <BrokenPage title="加载失败" retry={() => handleSessionExpired()} />
      ) : null}
      <SupplierSwitchModal
        ref={choice}
        title="选择供应商"
        login={supplier.login}
        onDissmiss={() => {
          supplier.dismiss();
          reload();
        }}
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
