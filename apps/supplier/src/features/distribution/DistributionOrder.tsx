/*
 * Puts the direct sales into one tab per state and decides when each list loads. `lists` holds the
 * handles in the order of `tabs`, `shown` the index of the chosen one, and `refresh` joins the
 * two. It runs after mounting, on each change of tab, and on a return to the screen after an
 * absence or once the day is over.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { useToday } from '../../ui/useToday';
import { cancelled, completed, DistributionOrderStatus, inDelivery, toShip } from './api';
import { DistributionList, type TabList } from './DistributionList';
import { InDeliveryList } from './InDeliveryList';

/**
 * The order counts: an index here is also the tab's position, the place of its handle in `lists`
 * and the way to its `clickId`.
 */
const tabs = [
  { orderStatus: toShip, List: DistributionList, clickId: 'n.4275.8642.0' },
  { orderStatus: inDelivery, List: InDeliveryList, clickId: 'n.4275.8643.0' },
  { orderStatus: completed, List: DistributionList, clickId: 'n.4275.8644.0' },
  { orderStatus: cancelled, List: DistributionList, clickId: 'n.4275.8645.0' },
];

/** The supplier's direct sales by their state. */
export function DistributionOrder({ history, ref }: ScreenProps) {
  const lists = useRef<(TabList | null)[]>([]);
  // A ref, not state: `refresh` must see the new index within the same call, and nothing drawn
  // here depends on it.
  const shown = useRef(0);
  const refresh = () => lists.current[shown.current]?.refresh();
  // React sets refs before it runs effects, so the first list's handle is already there.
  useEffect(() => void refresh(), []);
  const today = useToday();
  useLifeCycle(ref, {
    // After a night on another page, `wasAway` goes only to that page.
    componentDidAppear: params => void ((today.isOver() || params?.wasAway) && refresh()),
  });

  // `shown` must change before `refresh`, which reads it; otherwise the list just left would load
  // again. `close` is optional, and a list without it is simply left.
  function handleChangeTab(index: number, from: number) {
    lists.current[from]?.close?.();
    shown.current = index;
    refresh();
    tracking.click(tabs[index]!.clickId);
  }

  return (
    <View style={blocks.page}>
      <NavBar
        navTitle="直销订单"
        onLeftPress={() => history.goBack()}
        rightTitle="锁货单"
        onRightPress={() => history.push('LockGoods')}
      />
      <ScrollableTabView
        pages={tabs.map(({ orderStatus, List }, index) => ({
          label: DistributionOrderStatus[orderStatus]!.label,
          content: (
            <List
              ref={list => {
                // React passes null when the list unmounts and also between two drawings, because
                // this function is new each time. Hence the null in the type of `lists`.
                lists.current[index] = list;
              }}
              orderStatus={orderStatus}
            />
          ),
        }))}
        // All lists are drawn at the start, because choosing a tab calls `refresh` on its list.
        drawnAhead={tabs.length}
        onChangeTab={handleChangeTab}
      />
    </View>
  );
}
