/*
 * Loads the results of one activity and spreads them over four tabs. There are three requests: the
 * kinds of goods, the business data and the coupon data. Their answers land in the marketing
 * store, where the tabs read them, while `useAnswer` tells this screen how each request went.
 * Choosing a kind of goods changes `ssuId`, which asks for the business data again and leaves the
 * other two alone.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../../core/session/useStore';
import { Answered } from '../../../ui/Answered';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { LabelTabBar } from '../../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../../ui/tabs/ScrollableTabView';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import type { MarketingActivity, SsuOption } from '../api';
import { wholeActivity } from '../MarketingStore';
import { MarketingBusinessTab } from './MarketingBusinessTab';
import { MarketingCouponTab } from './MarketingCouponTab';
import { MarketingFeeTab } from './MarketingFeeTab';
import { MarketingMerchantTab } from './MarketingMerchantTab';

/**
 * `isOfSsu` decides two things that belong together: whether the header shows the picker, and
 * whether the tab waits for the business data or the coupon data. The contents can be created once
 * because they take no props and read the store themselves.
 */
const tabs = [
  { label: '经营数据', content: <MarketingBusinessTab />, isOfSsu: true },
  { label: '优惠券数据', content: <MarketingCouponTab /> },
  { label: '商户数据', content: <MarketingMerchantTab />, isOfSsu: true },
  { label: '费用金额', content: <MarketingFeeTab /> },
];

/** Turns the store's `false` for a failure into `undefined`, as `useAnswer` expects it. */
const whether = async (loads: Promise<boolean>) => (await loads) || undefined;

declare module '@zv/host' {
  interface ScreenParams {
    MarketingDetail: { activity: MarketingActivity };
  }
}

/** The results and the cost of one activity. Two of the tabs can also show a single kind of goods. */
export const MarketingDetail = observer(function MarketingDetail({
  history,
  params,
}: ScreenProps<'MarketingDetail'>) {
  // Keeps the activity of the first render, which the calls below with empty dependencies rely on.
  const [{ activity }] = useState(params);
  const marketing = useStore('marketing');
  const { activityId, startTime, endTime, dayNum } = activity;
  const [tab, setTab] = useState(0);
  const [ssu, setSsu] = useState(wholeActivity);

  // `DailyChart` takes the length of the activity from the store, so it has to be put there.
  useEffect(() => marketing.setHandleActivity(activity), []);
  // Until these have loaded, the store is empty or holds another activity's data.
  const kinds = useAnswer(() => whether(marketing.fetchSsuInfo(activityId)), []);
  const ssuId = ssu.value === wholeActivity.value ? undefined : ssu.value;
  const business = useAnswer(() => whether(marketing.fetchManageStoreData({ activityId, ssuId })), [ssuId]);
  // No `ssuId` is passed, so these figures cover the whole activity whatever goods are chosen.
  const coupons = useAnswer(
    () => whether(marketing.fetchCouponData({ activityId, startTime, endTime, dayNum })),
    [],
  );

  // Until the kinds have loaded, the whole activity is the only choice. Opening the picker after a
  // failure asks for them again. `data` is a list of columns, here just one, so `onOk` takes the
  // first chosen option.
  const ssuChoice = (
    <Picker
      data={kinds.answer ? marketing.ssuInfo : [[wholeActivity]]}
      hitSlop={0}
      onOpen={() => void (kinds.hasFailed && kinds.reload())}
      onOk={(_values, [option]) => setSsu(option as SsuOption)}
    >
      <View style={styles.choice}>
        <Text style={styles.title} numberOfLines={1}>
          {ssu.label}
        </Text>
        <View style={styles.triangle} />
      </View>
    </Picker>
  );
  return (
    <View style={blocks.page}>
      <SCMHeader
        title={tabs[tab]!.isOfSsu ? ssuChoice : wholeActivity.label}
        onPressLeft={() => history.goBack()}
      />
      <ScrollableTabView
        pages={tabs.map(({ label, content, isOfSsu }) => ({
          label,
          content: <Answered asked={isOfSsu ? business : coupons}>{() => content}</Answered>,
        }))}
        drawnAhead={1}
        renderTabBar={bar => <LabelTabBar {...bar} />}
        onChangeTab={setTab}
      />
    </View>
  );
});

/**
 * The triangle has no size of its own: a coloured top border between two transparent side borders
 * looks like an arrow pointing down.
 */
const styles = StyleSheet.create({
  choice: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  title: {
    flexShrink: 1,
    fontSize: appTheme.$font_size_lg,
    fontWeight: 'bold',
    color: appTheme.$color_text_base,
  },
  triangle: {
    borderTopWidth: 6,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopColor: appTheme.$color_text_base,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
