/*
 * Lists the supplier's activities page by page, under the total of their cost. `fetchActivities`
 * brings an answer into a fixed shape, `usePages` decides which page to load, and its `list` is
 * spread into `RefreshList`. A tap on a card passes the whole activity to the detail route, not
 * just its id.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { Arrow } from '../../ui/Arrow';
import { Field } from '../../ui/Field';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { type MarketingActivity, marketingNodeService } from './api';

/**
 * Used for the request and for `usePages`, which have to agree on how many rows make a full page.
 */
const pageSize = 6;

async function fetchActivities(page: number) {
  const answer = await marketingNodeService.getMarketingList({ page, pageSize });
  // A missing answer, or rows that aren't an array, count as an empty page with an amount of 0. A
  // rejected request isn't caught here and goes on to `usePages`.
  return { rows: Array.isArray(answer?.rows) ? answer.rows : [], amount: answer?.amount ?? 0 };
}

function ActivityCard({ activity, onPress }: { activity: MarketingActivity; onPress: () => void }) {
  // The colour of the state comes with the activity, so a new state needs no change here.
  const { activityName, startTimeStr, endTimeStr, statusName, colorStyle } = activity;
  return (
    <SectionCard
      isRounded
      style={styles.card}
      title={activityName}
      state={<Arrow size={8} color={appTheme.$color_text_secondary} />}
      onPress={onPress}
    >
      <Field label="活动类型：">{activityName}</Field>
      <Field label="活动时间：">{words`${startTimeStr} 至 ${endTimeStr}`}</Field>
      <Field label="活动状态：">
        <Text style={{ color: colorStyle }}>{statusName}</Text>
      </Field>
      <Field label="已使用：">{activity.share_expense}</Field>
      <Field label="活动区域：">{activity.areaNames}</Field>
    </SectionCard>
  );
}

/** The promotions that the supplier runs itself, and what they have cost. */
export function Marketing({ history }: ScreenProps) {
  const { list, answer } = usePages(fetchActivities, [], { pageSize, endsShort: true });
  // Shows nothing until there is a row, so neither loading nor an empty list displays a total.
  const total = () =>
    answer && answer.rows.length > 0 ? (
      <Text style={[blocks.text, styles.total]}>活动费用总计： ￥ {answer.amount}</Text>
    ) : null;
  return (
    <View style={blocks.page}>
      <SCMHeader title="营销活动" onPressLeft={() => history.goBack()} />
      <RefreshList
        {...list}
        header={total}
        onEndReachedThreshold={0.01}
        keyExtractor={({ id }) => String(id)}
        item={activity => (
          <ActivityCard activity={activity} onPress={() => history.push('MarketingDetail', { activity })} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  total: { paddingTop: 14, paddingHorizontal: 15, fontWeight: '600' },
  card: { borderRadius: 12, borderWidth: StyleSheet.hairlineWidth, borderColor: '#EDEFF0' },
});
