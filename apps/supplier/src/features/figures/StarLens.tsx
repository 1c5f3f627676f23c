/*
 * Draws the header with the city button above three tabbed pages, and decides when these load
 * again. Each page hands out loadData through a ref; the screen calls it on all of them after a
 * change of day or city, and on the overview alone when it appears again with `wasAway`. The
 * choices and figures are in the starLens store, so the first two pages share one set of
 * indicators.
 */
import { pxToDp } from '@zv/app-theme';
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { tracking } from '../../core/usage/tracking';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { PinIcon } from '../../ui/pictures/lineIcons';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { useToday } from '../../ui/useToday';
import { StarLensBusinessTab } from './StarLensBusinessTab';
import { type DashboardPage, type DashboardPageProps, StarLensOverviewTab } from './StarLensOverviewTab';

interface Props extends ScreenProps {
  /** The page 用户反馈. It belongs to another feature. */
  Complaints: ComponentType<DashboardPageProps>;
}

/**
 * In the order of the tabs below, since the page's index picks the id.
 */
const pageClicks = ['n.4274.8639.0', 'n.4274.8640.0', 'n.4274.8641.0'];

/** The dashboard 蓝镜数据: three pages over one choice of city, period and date. */
export const StarLens = observer(function StarLens({ history, ref, Complaints }: Props) {
  const starLens = useStore('starLens');
  const overview = useRef<DashboardPage>(null);
  const business = useRef<DashboardPage>(null);
  const complaints = useRef<DashboardPage>(null);
  const today = useToday();

  // A page that isn't mounted has a null ref and is passed over.
  function loadPages() {
    for (const page of [business, overview, complaints]) page.current?.loadData();
  }

  // Runs once after mounting. `void` hides the promise from React, which takes an effect's return
  // value for its cleanup.
  useEffect(() => void starLens.fetchCityList(), []);
  useLifeCycle(ref, {
    componentDidAppear(params) {
      if (today.isOver()) loadPages();
      // 用户反馈 would forget the chosen class, and its figures change only once a day.
      else if (params?.wasAway) overview.current?.loadData();
    },
    // The city screen goes back with 'city' after it has set the store's city, so the pages load
    // for the new one. Other results load nothing.
    componentReceiveResult: (result: unknown) => void (result === 'city' && loadPages()),
  });

  const city = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`城市 ${starLens.selectedCityName}`}
      style={styles.city}
      onPress={() => history.push('NewCityDistribution')}
    >
      <PinIcon />
      <Text numberOfLines={1} style={styles.cityName}>
        {starLens.selectedCityName}
      </Text>
    </Pressable>
  );
  return (
    <View style={blocks.page}>
      <ZVHeader title="蓝镜数据" onPressLeft={() => history.goBack()} right={city} />
      <ScrollableTabView
        renderTabBar={bar => <LabelTabBar {...bar} />}
        onChangeTab={(page, from) => {
          // A report with the same page twice is no click, but the check for a new day still runs.
          if (page !== from) tracking.click(pageClicks[page]!);
          if (today.isOver()) loadPages();
        }}
        pages={[
          { label: '概览', content: <StarLensOverviewTab ref={overview} history={history} /> },
          { label: '经营效果', content: <StarLensBusinessTab ref={business} history={history} /> },
          { label: '用户反馈', content: <Complaints ref={complaints} history={history} /> },
        ]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  city: {
    height: 44,
    // On narrow phones a long city name leaves room for the title.
    maxWidth: Math.min(110, pxToDp(110)),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  cityName: { flexShrink: 1, fontSize: 14, color: '#333333' },
});
