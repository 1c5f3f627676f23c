/*
 * Shows the yellow and the red list as two tabs and reports a page view for the one in front. Both
 * the screen's appearance and a change of tab end in the same report, which reads the current tab
 * from a ref.
 */
import { host, type ScreenProps, useLifeCycle } from '@zv/host';
import { useRef } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { LightList } from './LightList';

/**
 * Indexed by tab position, so the order must match that of the pages below.
 */
const eventNames = ['YellowView', 'RedView'];

declare module '@zv/host' {
  interface ScreenParams {
    RedLight: { supplierId?: number | string };
  }
}

/** 品质治理: goods that the platform warns of, and goods that it has stopped buying. */
export function RedLight({ history, params, ref }: ScreenProps<'RedLight'>) {
  // A ref, as nothing drawn depends on it and the report after a change must read the new index at
  // once.
  const tab = useRef(0);
  const reportPage = () => tracking.page(eventNames[tab.current]!, { sweb_supplier_id: params.supplierId });
  useLifeCycle(ref, {
    componentDidAppear() {
      reportPage();
      setTimeout(() => host.SplashScreen?.hide(), 0);
    },
  });
  function changeTab(next: number, from: number) {
    // A press on the open tab would otherwise count as another view.
    if (next === from) return;
    tab.current = next;
    reportPage();
  }
  return (
    <View style={blocks.page}>
      <NavBar navTitle="品质治理" onLeftPress={() => history.goBack()} />
      <ScrollableTabView
        onChangeTab={changeTab}
        pages={[
          { label: '预警信息', content: <LightList kind="yellow" /> },
          { label: '停采信息', content: <LightList kind="red" /> },
        ]}
      />
    </View>
  );
}
