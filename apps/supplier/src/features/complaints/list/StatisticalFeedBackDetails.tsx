/*
 * Shows one complaint in full, from the record that the list hands over in the screen's
 * parameters, so nothing is fetched here. The upper card holds the complaint itself, the lower one
 * the facts about goods and delivery.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, View } from 'react-native';
import { Facts } from '../../../ui/Facts';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import type { ComplaintRecord } from '../api';
import { ComplaintParts } from './ComplaintParts';

/**
 * Stands in for a missing record, so that its fields read as undefined instead of throwing.
 */
const nothing = {} as ComplaintRecord;

declare module '@zv/host' {
  interface ScreenParams {
    StatisticalFeedBackDetails: { item?: ComplaintRecord };
  }
}

/** 客诉详情. The shop's name is hidden behind asterisks. */
export function StatisticalFeedBackDetails({ history, params }: ScreenProps<'StatisticalFeedBackDetails'>) {
  // An item whose `skuName` is missing or empty counts as no record at all.
  const complaint = params.item?.skuName ? params.item : nothing;
  // A shop name of four characters becomes '****'; a missing name counts as length 0 and gives an
  // empty text.
  return (
    <View style={blocks.page}>
      <SCMHeader title="客诉详情" onPressLeft={() => history.goBack()} />
      <ScrollView contentContainerStyle={{ paddingBottom: 20 }}>
        <SectionCard title="投诉详情">
          <ComplaintParts complaint={complaint} />
        </SectionCard>
        <SectionCard title="投诉详情">
          <Facts
            facts={[
              ['商户名称:', '*'.repeat(complaint.merchantName?.length ?? 0)],
              ['商品名称:', complaint.skuName],
              ['商品来源:', complaint.supplierName],
              ['仓库:', complaint.wareName],
              ['城市:', complaint.cityName],
              ['配送日期:', complaint.deliveryTimeStr],
            ]}
          />
        </SectionCard>
      </ScrollView>
    </View>
  );
}
