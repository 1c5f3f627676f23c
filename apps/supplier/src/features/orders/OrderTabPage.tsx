/*
 * Holds the order sub-tabs in a pager, decides when each list loads, and reports how long the page
 * was shown. Choosing a sub-tab tracks the click, remembers the index and loads that list through
 * its handle. If the handle isn't there yet, the index waits in `missed` until `attach` receives
 * it. The host's lifecycle calls reload the shown list on return, start the time count and send
 * the report on leaving.
 */
import { host, useLifeCycle } from '@zv/host';
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { AppNavigationBar, NavItem } from '../../ui/headers/AppNavigationBar';
import { ScrollableTabView, type ScrollableTabViewHandle } from '../../ui/tabs/ScrollableTabView';
import type { TabPageProps } from '../../ui/tabs/tabPage';
import { blocks } from '../../ui/theme/blocks';
import type { SubListHandle, toBooked } from './subList';
import { subTabs } from './subTabs';

const seconds = () => Math.floor(Date.now() / 1000);
/**
 * The index of 预约送货 in `subTabs`. It must follow if the order there changes.
 */
const booking = 1;

/** The third tab: the supplier's purchase orders, from their confirmation to the warehouse's stock. */
export function OrderTabPage({ ref, history }: TabPageProps) {
  const pager = useRef<ScrollableTabViewHandle>(null);
  // Handles by sub-tab index, null while a list is not mounted.
  const lists = useRef<(SubListHandle | null)[]>([]);
  /** Sub-lists that were told to load before they were mounted. They load once they are. */
  const missed = useRef(new Set<number>());
  // `source` is the name reported last. A ref, because changing it needs no redraw.
  const exposure = useRef({ start: seconds(), source: '' });
  const [currentPage, setCurrentPage] = useState(0);

  function load(index: number, again?: boolean) {
    const list = lists.current[index];
    if (list) subTabs[index]!.load(list, again);
    else missed.current.add(index);
  }

  // `delete` tells whether the index was waiting, so a missed load runs once. React also calls
  // this with null on unmounting, which leaves the index waiting. Like `reportPage`, it reads refs
  // and no state, so the memoized pages can keep an old copy of it.
  function attach(index: number, list: SubListHandle | null) {
    lists.current[index] = list;
    if (list && missed.current.delete(index)) subTabs[index]!.load(list);
  }

  function choose(index: number) {
    tracking.click(subTabs[index]!.clickId);
    setCurrentPage(index);
    load(index);
  }

  // The first name that is set wins, and 'Appointment' is the last resort. Afterwards the count
  // restarts and the name becomes the next source: after 'Storage', the next report carries
  // 'Storage' as `sapp_page_source`.
  function reportPage(index: number, pagePath?: string) {
    const { start, source } = exposure.current;
    const name =
      subTabs[index]!.pageName ?? pagePath ?? lists.current[index]?.currentPagePath ?? 'Appointment';
    tracking.page(name, { sapp_page_source: source, sapp_duration: seconds() - start });
    exposure.current = { start: seconds(), source: name };
  }

  // The first sub-tab is shown without having been chosen, so it is loaded here.
  useEffect(() => load(0), []);

  useLifeCycle(ref, {
    // Without parameters the user has come back to the tab, and the shown list loads again.
    componentDidAppear(params?: { page?: number }) {
      const page = params?.page;
      // The shown list is loading already.
      if (page !== undefined && page !== currentPage) setTimeout(() => pager.current?.goToPage(page), 0);
      setTimeout(() => host.SplashScreen?.hide(), 0);
      // A delivery may have been booked meanwhile.
      if (currentPage === booking) load(booking);
      // A tab that has just been chosen is loading already.
      else if (!params) load(currentPage, true);
      // Time spent away must not count. `source` stays as it was.
      exposure.current.start = seconds();
    },
    componentReceiveResult(result?: Partial<typeof toBooked>) {
      if (result?.showsBooked) lists.current[booking]?.showBooked?.();
    },
    componentDidDisappear: () => reportPage(currentPage),
  });

  // Memoized, so that choosing another sub-tab redraws no list.
  const pages = useMemo(
    () =>
      subTabs.map(({ label, List }, index) => ({
        label,
        content: (
          <List
            ref={list => attach(index, list)}
            history={history}
            changeTab={pagePath => reportPage(booking, pagePath)}
          />
        ),
      })),
    [history],
  );

  // The button follows the shown sub-tab. Its action may get null instead of a handle.
  const { RightIcon, rightLabel, rightAction } = subTabs[currentPage]!;
  return (
    <View style={blocks.page}>
      <AppNavigationBar
        title="订单"
        rightNavItem={
          RightIcon ? (
            <NavItem
              icon={<RightIcon />}
              accessibilityLabel={rightLabel}
              onPress={() => rightAction?.(lists.current[currentPage] ?? null, history)}
            />
          ) : null
        }
      />
      <ScrollableTabView ref={pager} drawnAhead={1} onChangeTab={choose} pages={pages} />
    </View>
  );
}
