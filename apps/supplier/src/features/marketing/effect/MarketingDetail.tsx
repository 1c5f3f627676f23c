import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../../core/session/useStore';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { LabelTabBar } from '../../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../../ui/tabs/ScrollableTabView';
import { blocks } from '../../../ui/theme/blocks';
import { useLoadingToast } from '../../../ui/useLoadingToast';
import type { MarketingActivity, SsuOption } from '../api';
import { wholeActivity } from '../MarketingStore';
import { MarketingBusinessTab } from './MarketingBusinessTab';
import { MarketingCouponTab } from './MarketingCouponTab';
import { MarketingFeeTab } from './MarketingFeeTab';
import { MarketingMerchantTab } from './MarketingMerchantTab';

const tabs = [
  { label: '经营数据', content: <MarketingBusinessTab />, isOfSsu: true },
  { label: '优惠券数据', content: <MarketingCouponTab /> },
  { label: '商户数据', content: <MarketingMerchantTab />, isOfSsu: true },
  { label: '费用金额', content: <MarketingFeeTab /> },
];

declare module '@zv/host' {
  interface ScreenParams {
    MarketingDetail: { activity: MarketingActivity };
  }
}

/** What one activity has brought and cost; business and merchants also of one kind of its goods. */
export const MarketingDetail = observer(function MarketingDetail({
  history,
  params,
}: ScreenProps<'MarketingDetail'>) {
  const [{ activity }] = useState(params);
  const marketing = useStore('marketing');
  const { activityId, startTime, endTime, dayNum } = activity;
  const [tab, setTab] = useState(0);
  const [ssu, setSsu] = useState(wholeActivity);
  const loading = useLoadingToast();

  useEffect(() => {
    marketing.setHandleActivity(activity);
    // Until they come, what stands here is about another activity, or nothing.
    void loading(
      Promise.all([
        marketing.fetchSsuInfo(activityId),
        marketing.fetchManageStoreData({ activityId }),
        marketing.fetchCouponData({ activityId, startTime, endTime, dayNum }),
      ]),
    );
  }, []);

  function choose(option: SsuOption) {
    setSsu(option);
    const ssuId = option.value === wholeActivity.value ? undefined : option.value;
    void loading(marketing.fetchManageStoreData({ activityId, ssuId }));
  }

  const ssuChoice = marketing.ssuInfo[0]!.length > 0 && (
    <Picker data={marketing.ssuInfo} hitSlop={0} onOk={(_values, [option]) => choose(option as SsuOption)}>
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
        title={tabs[tab]!.isOfSsu ? ssuChoice || ' ' : wholeActivity.label}
        onPressLeft={() => history.goBack()}
      />
      <ScrollableTabView
        pages={tabs}
        drawnAhead={1}
        renderTabBar={bar => <LabelTabBar {...bar} />}
        onChangeTab={setTab}
      />
    </View>
  );
});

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
