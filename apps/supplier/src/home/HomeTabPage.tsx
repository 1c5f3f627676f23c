/*
 * Puts the home tab together from the data of useHomeData and turns each tap into a tab change or
 * a new screen. Loading starts on mount and again on each appearance; the hook applies every
 * answer by itself, so the parts fill in independently. Banner, menu and quality taps each have a
 * handler here that decides where to go, while the task cells get history.push and changeTab
 * handed down. Two modals lie outside the scrolled content and open when the hook's flags say so.
 */
import { useLifeCycle } from '@zv/host';
import { Flex } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { loanRoute } from '../menus/loanRoute';
import { useStore } from '../session/StoreProvider';
import type { TabPageProps } from '../tabs/MainTabBar';
import { CornerBadge } from '../ui/CornerBadge';
import { ZVHeader } from '../ui/headers/ZVHeader';
import { color } from '../ui/theme/color';
import { update } from '../update/update';
import { tracking } from '../usage/tracking';
import type { HomeBanner } from './api';
import { ContractChangeModal } from './ContractChangeModal';
import { CountCell } from './CountCell';
import { BillCell, OtherCell } from './cells';
import { setSentryConfig } from './crashReporter';
import { ForceNoticeModal } from './ForceNoticeModal';
import { HomeHeader } from './HomeHeader';
import { MessageIcon, PlaceIcon } from './icons';
import { QualityLight } from './QualityLight';
import { useHomeData } from './useHomeData';

/** Screens that a banner names by a word. */
const bannerRoutes: Record<string, string> = {
  aLetter: 'ALetter',
  Material: 'Material',
  promotion: 'MarketApply',
  survey: 'SupplierSurvey',
};

/** The first tab: what waits today, the week's figures and the way to every feature. */
export const HomeTabPage = observer(function HomeTabPage(props: TabPageProps) {
  const { ref, history, changeTab, showCityView } = props;
  const { userInfo } = useStore('userInfo');
  const data = useHomeData();
  const { home, week, supplierLoan, isShowZehengLoan } = data;

  // The empty list of dependencies keeps this to once per mount; later loads come from appearing
  // or from a pull, and a pull fetches the home data alone.
  useEffect(() => {
    setSentryConfig();
    void update();
    data.loadAll();
  }, []);

  useLifeCycle(ref, {
    componentDidAppear: data.loadAll,
    // A screen that was opened from here can send the user on to another tab. The check is against
    // undefined because 0 is a valid tab index.
    componentReceiveResult(result: { tabIndex?: number; page?: number }) {
      if (result?.tabIndex !== undefined) changeTab(result.tabIndex, { page: result.page });
    },
  });

  // Web addresses are tested first, then the words with a rule of their own, then the table. A
  // word found nowhere opens nothing.
  function openBanner({ pic_click, pic_name }: HomeBanner) {
    if (pic_click.includes('http')) {
      // The name can carry a click id after a bar: 'Sale|a.1' gives the title 'Sale' and the id
      // 'a.1'. Without a bar the id is undefined and no click is sent.
      const [title, clickId] = pic_name.split('|');
      history.push('WebViewLite', { url: pic_click, title });
      if (clickId) tracking.click(clickId);
    } else if (pic_click === 'count') changeTab(3);
    else if (pic_click === 'zeliandai') history.push(loanRoute(supplierLoan), { supplierLoan });
    else if (bannerRoutes[pic_click]) history.push(bannerRoutes[pic_click]);
    // Stands outside the chain because 'survey' has already been opened through bannerRoutes; this
    // only adds its click.
    if (pic_click === 'survey') tracking.click('n.4101.8982.0');
  }

  // Booking is a tab, not a screen, and More needs the loan facts. Any other key is itself the
  // route name, so a new menu entry needs a route of the same name.
  function openMenu(key: string) {
    if (key === 'Booking') changeTab(2, { page: 1 });
    else if (key === 'More') history.push('More', { isShowZehengLoan, supplierLoan });
    else history.push(key);
  }

  function openQuality() {
    // Undefined until the first home answer has come, as home starts out empty; RedLight accepts
    // that and passes the id on in its own reports.
    const { supplierId } = home;
    history.push('RedLight', { supplierId });
    tracking.click('n.4101.10556.0', { sweb_supplier_id: supplierId });
  }

  const place = (
    <Flex
      align="center"
      onPress={() => {
        tracking.click('n.4101.8194.0');
        showCityView();
      }}
    >
      <PlaceIcon />
      <Text style={styles.city}>{userInfo.cityName}</Text>
    </Flex>
  );
  const messages = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="通知"
      hitSlop={15}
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

  return (
    <View style={styles.page}>
      <ZVHeader title={userInfo.name} left={place} right={messages} />
      <ScrollView
        refreshControl={<RefreshControl refreshing={data.refreshing} onRefresh={data.refresh} />}
        contentContainerStyle={styles.content}
      >
        <HomeHeader
          imgList={home.picInfoList ?? []}
          isShowZehengLoan={isShowZehengLoan}
          swiperClick={openBanner}
          selectMenuIem={openMenu}
        />
        <QualityLight lightData={home.lightData} onPress={openQuality} />
        {data.tasks.map(task => {
          // A value of 0, null or nothing means that no work waits, so the row is left out.
          if (!task.value) return null;
          // The key alone is not enough: { billNum: 2 } gets the bill cell, while { billNum: 0 }
          // or a plain number under the same key falls back to the other cell.
          const hasBills =
            task.key === 'bill' && typeof task.value === 'object' && Boolean(task.value.billNum);
          const cellClick = (route: string, params?: object) => history.push(route, params);
          return hasBills ? (
            <BillCell key={task.key} item={task} cellClick={cellClick} />
          ) : (
            <OtherCell key={task.key} item={task} cellClick={cellClick} changeTab={changeTab} />
          );
        })}
        <CountCell {...week} />
      </ScrollView>
      <ForceNoticeModal
        msgList={data.msgList}
        isVisible={data.noticeVisible}
        readMsg={data.readNotices}
        setIsVisible={({ url }) => {
          // This tab stays mounted under the detail screen, so the flag has to be cleared here.
          // The notices are hidden but not marked as read: if the server still sends them at the
          // next load, the modal opens again.
          data.hideNotices();
          history.push('NotificationDetail', { url });
        }}
      />
      <ContractChangeModal isVisible={data.agreementVisible} agree={data.answerAgreement} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F6F7' },
  content: { paddingBottom: 16 },
  city: { fontSize: 14, color: color.fontColor, marginLeft: 4 },
});
