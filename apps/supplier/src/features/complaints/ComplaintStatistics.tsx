/*
 * Loads four sets of complaint figures for one city and stacks their blocks in a scroll view. The
 * city is copied from the store into state, and every request depends on that copy and on the
 * current day, so a change of either renews all four. The owner of the ref calls `loadData` to
 * take over a new city or to refresh the present one.
 */
import { appTheme } from '@zv/app-theme';
import type { History } from '@zv/host';
import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { useAnswer } from '../../ui/useAnswer';
import { useToday } from '../../ui/useToday';
import { fetchClasses, fetchRanking, fetchSummary, fetchTrend } from './api';
import { ClassBlock } from './ClassBlock';
import { RankingBlock } from './RankingBlock';
import { SummaryBlock } from './SummaryBlock';
import { TrendBlock } from './TrendBlock';
import { useComplaintFigures } from './useComplaintFigures';

/**
 * Each block hands its own row to `useComplaintFigures`. A further PeriodCode needs an entry in
 * all three rows.
 */
const clicks = {
  trend: { day: 'n.4034.8301.0', week: 'n.4034.8302.0', month: 'n.4034.8303.0', year: 'n.4034.8304.0' },
  ranking: { day: 'n.4034.8306.0', week: 'n.4034.8307.0', month: 'n.4034.8308.0', year: 'n.4034.8310.0' },
  classes: { day: 'n.4034.8312.0', week: 'n.4034.8313.0', month: 'n.4034.8314.0', year: 'n.4034.8315.0' },
};

interface Props {
  history: History;
  ref?: Ref<{ loadData: () => void }>;
}

/** 用户反馈: how many shops complained about the supplier's goods, about which ones, and of what. */
export function ComplaintStatistics({ history, ref }: Props) {
  const starLens = useStore('starLens');
  // The city changes only when the dashboard calls `loadData`: by then the store has the complete choice.
  const [supplierId, setSupplierId] = useState(starLens.supplierId);
  // All blocks begin a new day together.
  const today = useToday();
  // The summary takes no period, so it is asked for directly, without the hook that the other
  // three share.
  const summary = useAnswer(() => fetchSummary(supplierId), [supplierId, today]);
  const trend = useComplaintFigures(fetchTrend, supplierId, today, clicks.trend);
  const ranking = useComplaintFigures(fetchRanking, supplierId, today, clicks.ranking);
  const classes = useComplaintFigures(fetchClasses, supplierId, today, clicks.classes);

  // Without a dependency list the handle is renewed on each render, so `loadData` compares with
  // the current `supplierId` and not with an earlier one.
  useImperativeHandle(ref, () => ({
    loadData() {
      // A new city only sets the state, and the requests follow from that. Calling `reload` as
      // well would ask for the old city's figures.
      if (starLens.supplierId !== supplierId) return setSupplierId(starLens.supplierId);
      for (const { reload } of [summary, trend, ranking, classes]) void reload();
    },
  }));

  return (
    <ScrollView nestedScrollEnabled style={styles.page} contentContainerStyle={styles.content}>
      <SummaryBlock
        asked={summary}
        onMore={() => history.push('StatisticalFeedBackList', { supplierId: starLens.supplierId })}
      />
      <TrendBlock {...trend} />
      <RankingBlock {...ranking} />
      <ClassBlock {...classes} supplierId={supplierId} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.$group_table },
  content: { paddingBottom: 30 },
});
