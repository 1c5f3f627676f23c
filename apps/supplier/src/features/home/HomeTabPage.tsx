/*
 * Joins the parts of the home tab: `useHomeData` supplies the data, the page hands it to the
 * banners, cells and dialogs, and their taps come back through callbacks. A load starts on mount
 * and whenever the page appears again. Taps lead to `history.push` for screens, `changeTab` for
 * other tabs and `openLoan` for the loan. The page itself keeps just whether it is in view and the
 * last layout below the menu, from which it decides when touches must rest.
 */
import { useLifeCycle } from '@zv/host';
import { Flex } from '@zv/legacy-kit';
import { restTouches } from '@zv/phone';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { update } from '../../core/update/update';
import { setSentryConfig } from '../../core/usage/crashReporter';
import { tracking } from '../../core/usage/tracking';
import { CornerBadge } from '../../ui/CornerBadge';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { Loading } from '../../ui/Loading';
import { TryAgain } from '../../ui/lists/listParts';
import { useRefreshAtTop } from '../../ui/lists/useRefreshAtTop';
import { openLoan } from '../../ui/menus/loanRoute';
import type { TabPageProps } from '../../ui/tabs/tabPage';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { HomeBanner } from './api';
import { ContractChangeModal } from './ContractChangeModal';
import { CountCell } from './CountCell';
import { BillCell, hasBills, hasCell, OtherCell } from './cells';
import { ForceNoticeModal } from './ForceNoticeModal';
import { HomeHeader } from './HomeHeader';
import { MessageIcon, PlaceIcon } from './icons';
import { QualityLight } from './QualityLight';
import { useHomeData } from './useHomeData';

/** The routes for the words that a banner can have in `pic_click`. */
const bannerRoutes: Record<string, string> = {
  aLetter: 'ALetter',
  Material: 'Material',
  promotion: 'MarketApply',
  survey: 'SupplierSurvey',
};

/** The first tab: banners, the menu, today's tasks and the weekly figures. */
export const HomeTabPage = observer(function HomeTabPage(props: TabPageProps) {
  const { ref, history, changeTab, showCityView } = props;
  const { userInfo } = useStore('userInfo');
  const data = useHomeData();
  // The pull-down spinner shows only once there is data. During the first load the weekly cell has
  // its own loading sign, and two at once would say the same thing.
  const { onScroll, ...refresh } = useRefreshAtTop(data.refreshing && data.isKnown, data.refresh);
  // The dialogs stay closed while another screen covers this page.
  const [isShown, setShown] = useState(true);
  // At most one dialog is open at a time. The agreement goes first, and the notices wait until it
  // has been answered.
  const asksForAgreement = isShown && data.agreementVisible;
  const showsNotices = isShown && data.noticeVisible && !data.agreementVisible;
  // The ids joined by commas, so 1 and 2 give "1,2". A changed list changes `dialog` below and
  // runs its effect again, even if the dialog was open all along.
  const noticeIds = data.msgList.map(({ id }) => id).join();
  // New notices count as a new dialog: 我知道了 was meant for those that the user has read.
  const dialog = asksForAgreement ? 'agreement' : showsNotices && `notices ${noticeIds}`;
  // A dialog can open just after a tap on another screen's back arrow. `movedByItself` would take it for the
  // result of that tap, and ignore no touches.
  useLayoutEffect(() => {
    if (dialog) restTouches();
  }, [dialog]);
  const { home, week, isShowZehengLoan } = data;
  const { supplierLoan } = home;
  // False after a failed load even if older data still stands on the page, so that a missing part
  // isn't taken for an empty one.
  const isAnswered = data.isKnown && !data.hasFailed;
  // Tasks without a cell are dropped here, before `layout` is built, so an unknown task from the
  // server doesn't count as a change on the page.
  const tasks = (home.waitTaskList ?? []).filter(hasCell);

  const belowMenu = useRef<View>(null);
  // Only the numbers of products go into `layout`, since they decide its height. One yellow and
  // one red product with the tasks contract and bill give "1,1,contract,bill". A new product name
  // alone leaves it as it was.
  const { yellow, red } = home.lightData ?? {};
  /** What stands below the menu. */
  const layout = data.isKnown
    ? [yellow?.length, red?.length, ...tasks.map(({ key }) => key)].join()
    : undefined;
  const layoutBefore = useRef(layout);
  // A later load can move a button that the user is about to tap, or put another one in its place.
  useLayoutEffect(() => {
    // Going from undefined to the first known layout rests nothing. The old value must be read
    // before the next line replaces it.
    if (layoutBefore.current !== undefined) restTouches(belowMenu.current);
    layoutBefore.current = layout;
  }, [layout]);

  const cellClick = (route: string, params?: object) => history.push(route, params);

  // Runs once per mount. The update check and the crash reporter's setup belong here and not in
  // `componentDidAppear`, which runs at every return to the page.
  useEffect(() => {
    setSentryConfig();
    void update();
    data.loadAll();
  }, []);

  // `ref` lets the host call these methods from outside.
  useLifeCycle(ref, {
    componentDidAppear() {
      // Lets a dialog that was held back by another screen open now, while the new load is still
      // running.
      setShown(true);
      data.loadAll();
    },
    componentDidDisappear: () => setShown(false),
    // Receives what a closed screen passed to `goBack`. `More` sends `{ tabIndex: 2, page: 1 }`
    // for a booking, which becomes `changeTab(2, { page: 1 })`. A screen that closes without a
    // result changes nothing.
    componentReceiveResult(result: { tabIndex?: number; page?: number }) {
      if (result?.tabIndex !== undefined) changeTab(result.tabIndex, { page: result.page });
    },
  });

  // Web addresses are tested first, then the words with special handling, then `bannerRoutes`. The
  // name "指南|n.1.2.0" gives the title 指南 and the click id n.1.2.0. An empty or unknown target
  // matches no branch, so the tap does nothing.
  function openBanner(banner: HomeBanner) {
    const target = banner.pic_click ?? '';
    if (target.includes('http')) {
      const [title, clickId] = (banner.pic_name ?? '').split('|');
      history.push('WebViewLite', { url: target, title });
      if (clickId) tracking.click(clickId);
    } else if (target === 'count') changeTab(3);
    else if (target === 'zeliandai') openLoan(history, supplierLoan);
    else if (bannerRoutes[target]) history.push(bannerRoutes[target]);
    if (target === 'survey') tracking.click('n.4101.8982.0');
  }

  // Apart from the two special cases a key is itself the name of the route. `HomeHeader` has
  // already reported the click. `More` gets the switch and the loan from here, as it loads nothing
  // itself.
  function openMenu(key: string) {
    if (key === 'Booking') changeTab(2, { page: 1 });
    else if (key === 'More') history.push('More', { isShowZehengLoan, supplierLoan });
    else history.push(key);
  }

  function openQuality() {
    const { supplierId } = home;
    history.push('RedLight', { supplierId });
    tracking.click('n.4101.10556.0', { sweb_supplier_id: supplierId });
  }

  const place = (
    <Flex
      style={styles.place}
      onPress={() => {
        tracking.click('n.4101.8194.0');
        showCityView();
      }}
    >
      <PlaceIcon />
      <Text style={styles.city} numberOfLines={1}>
        {userInfo.cityName}
      </Text>
    </Flex>
  );
  // An empty text stands for no unread messages, so the badge doesn't show a 0.
  const messages = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="通知"
      hitSlop={15}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={() => {
        tracking.click('n.4101.8196.0');
        history.push('Notification');
      }}
    >
      <CornerBadge text={data.msgNum > 0 ? data.msgNum : ''}>
        <MessageIcon />
      </CornerBadge>
    </Pressable>
  );

  // The weekly cell stays once weeks have been loaded, even if a later load fails. Without weeks,
  // a successful load still shows it, with an empty chart. Otherwise a failure offers another try,
  // and until then the loading sign stands there.
  return (
    <View style={blocks.page}>
      <ZVHeader title={userInfo.name} left={place} right={messages} styles={headerRoom} />
      <ScrollView
        refreshControl={<RefreshControl {...refresh} />}
        onScroll={onScroll}
        scrollEventThrottle={100}
        contentContainerStyle={styles.content}
      >
        <HomeHeader
          imgList={home.picInfoList ?? []}
          isAnswered={isAnswered}
          isShowZehengLoan={isShowZehengLoan}
          swiperClick={openBanner}
          selectMenuIem={openMenu}
        />
        <View ref={belowMenu}>
          <QualityLight lightData={home.lightData} onPress={openQuality} />
          {tasks.map(task =>
            hasBills(task) ? (
              <BillCell key={task.key} item={task} cellClick={cellClick} />
            ) : (
              <OtherCell key={task.key} item={task} cellClick={cellClick} changeTab={changeTab} />
            ),
          )}
          {week.xListData || isAnswered ? (
            <CountCell {...week} />
          ) : (
            <View style={styles.week}>
              {data.hasFailed ? <TryAgain height={200} onPress={data.refresh} /> : <Loading />}
            </View>
          )}
        </View>
      </ScrollView>
      <ForceNoticeModal
        msgList={data.msgList}
        isVisible={showsNotices}
        busy={data.isMarking}
        readMsg={data.readNotices}
        setIsVisible={({ url }) => {
          // Closes the dialog before the notice's page opens. This path doesn't call
          // `readNotices`.
          data.hideNotices();
          history.push('NotificationDetail', { url });
        }}
      />
      <ContractChangeModal
        isVisible={asksForAgreement}
        busy={data.isAnswering}
        agree={data.answerAgreement}
      />
    </View>
  );
});

// With -1 the sides are only as wide as their content, so that a company's full name fits between them.
const side = { flex: -1, minWidth: 56 };
const headerRoom = { left: side, right: side, headerTitle: { flex: 1 } };

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  // As high as the figures that will replace it.
  week: { height: 310, marginTop: 10, justifyContent: 'center', backgroundColor: '#FFFFFF' },
  place: { height: 44 },
  pressed: { opacity: 0.6 },
  city: { flexShrink: 1, fontSize: 14, color: color.fontColor, marginLeft: 4 },
});
