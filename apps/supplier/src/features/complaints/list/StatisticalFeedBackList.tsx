/*
 * Joins the filter bar and the paged list of complaints. `useComplaintList` owns both filters and
 * the rows; the bar reports choices through `change` and `load`, and a load makes the list start
 * again with the new filter. Pressing a card opens the details page with the record already at
 * hand.
 */
import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { type CityAccount, type ComplaintRecord, fetchListOptions } from '../api';
import { ComplaintFilters } from './ComplaintFilters';
import { ComplaintParts } from './ComplaintParts';
import { useComplaintList } from './useComplaintList';

/**
 * Merges this screen's parameters into the host's interface, which gives `params` below its type.
 */
declare module '@zv/host' {
  interface ScreenParams {
    StatisticalFeedBackList: { supplierId?: CityAccount };
  }
}

/** 客诉问题列表: the single complaints about the supplier's goods. */
export function StatisticalFeedBackList({ history, params }: ScreenProps<'StatisticalFeedBackList'>) {
  // The options and the rows share this fallback, so both are asked for the same account.
  const supplierId = params.supplierId ?? '';
  const options = useAnswer(() => fetchListOptions(supplierId), [supplierId]);
  // `load` builds a new `started` object even if the same option is picked again, and the pages
  // depend on that object.
  const { list, filter, started, change, load } = useComplaintList(supplierId);
  // The list is passed as a child, so the bar can lay its panels over it.
  return (
    <View style={blocks.page}>
      <SCMHeader
        title="客诉问题列表"
        roundedCornerRadius={0}
        shadow={false}
        onPressLeft={() => history.goBack()}
      />
      <ComplaintFilters {...{ options, filter, started }} onChange={change} onLoad={load}>
        <RefreshList
          {...list}
          keyExtractor={({ id }) => String(id)}
          item={complaint => (
            <ComplaintCard
              complaint={complaint}
              onPress={() => history.push('StatisticalFeedBackDetails', { item: complaint })}
            />
          )}
        />
      </ComplaintFilters>
    </View>
  );
}

/**
 * Defined at module level, so its identity is stable and React can update the cards instead of
 * mounting them anew on a render of the screen.
 */
const ComplaintCard = ({ complaint, onPress }: { complaint: ComplaintRecord; onPress: () => void }) => (
  <SectionCard title={complaint.skuName} state={complaint.caseHappenedDateStr} onPress={onPress}>
    <ComplaintParts complaint={complaint} isBrief />
    <View style={[styles.more, blocks.ruleAbove]}>
      <Text style={blocks.grey}>查看详情</Text>
      <Arrow size={7} color="#757575" />
    </View>
  </SectionCard>
);

const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 10 },
});
