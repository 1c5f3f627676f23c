import { appTheme } from '@zv/app-theme';
import { Boundary } from '@zv/boundary';
import { type LifeCycle, useLifeCycle } from '@zv/host';
import { TabBar } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { Suspense, useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { BrokenPage } from '../BrokenScreen';
import { turnPage } from '../core/server/telling';
import { useStore } from '../core/session/useStore';
import { tracking } from '../core/usage/tracking';
import type { TabPageProps } from '../ui/tabs/tabPage';
import { mainTabs } from './mainTabs';

interface Props extends Pick<TabPageProps, 'ref' | 'history' | 'showCityView'> {}

const titleStyles = { barItemTitle: { fontSize: 11, marginTop: 5, paddingLeft: 1 } };

/**
 * The four tabs. Only the selected tab's page is mounted, and the bar passes the router's calls on to it.
 * Another supplier gets a new page, so that no data of the last one is shown or sent.
 */
export const MainTabBar = observer(function MainTabBar({ ref, history, showCityView }: Props) {
  const { account } = useStore('userInfo');
  const [selectedTabIndex, setSelectedTabIndex] = useState(0);
  const page = useRef<LifeCycle>(null);
  const params = useRef<Record<string, unknown> | undefined>(undefined);

  function changeTab(index: number, given: Record<string, unknown> = {}) {
    page.current?.componentDidDisappear?.();
    params.current = given;
    if (index === selectedTabIndex) return announce(index);
    turnPage();
    setSelectedTabIndex(index);
  }

  /** Tells the new tab's page that it appears, once it is mounted. */
  function announce(index: number) {
    if (!params.current) return;
    const { spm, path } = mainTabs[index]!;
    const given = params.current;
    params.current = undefined;
    if (spm) tracking.click(spm);
    DeviceEventEmitter.emit('ZV_ROUTE_CHANDED', path);
    page.current?.componentDidAppear?.({ ...given, switchTab: true });
  }

  /** Retries after a crash. The new page is told that it appears, as after a switch of tabs. */
  function openAnew(retry: () => void) {
    params.current ??= {};
    retry();
  }

  useLifeCycle(ref, {
    componentDidAppear: () => page.current?.componentDidAppear?.(),
    componentDidDisappear: () => page.current?.componentDidDisappear?.(),
    componentReceiveResult: (result: never) => page.current?.componentReceiveResult?.(result),
  });

  return (
    <TabBar
      unselectedTintColor="#A3A5A9"
      tintColor={appTheme.$old_global_base}
      barTintColor="#FFFFFF"
      styles={titleStyles}
    >
      {mainTabs.map(({ path, title, Icon, Page }, index) => (
        <TabBar.Item
          key={path}
          title={title}
          icon={<Icon />}
          selectedIcon={<Icon checked />}
          selected={index === selectedTabIndex}
          onPress={() => changeTab(index)}
        >
          <Boundary
            key={account}
            name={path}
            fallback={retry => <BrokenPage retry={() => openAnew(retry)} />}
          >
            <Suspense fallback={null}>
              <Page ref={page} history={history} showCityView={showCityView} changeTab={changeTab} />
              <WhenMounted run={() => announce(index)} />
            </Suspense>
          </Boundary>
        </TabBar.Item>
      ))}
    </TabBar>
  );
});

function WhenMounted({ run }: { run: () => void }) {
  useEffect(run, []);
  return null;
}
