/*
 * Shows each group of indicators as a tab with a grid of two columns, below a row that chooses
 * period and date. Both choices go to the starLens store, and the figures come back through it, so
 * the overview page follows them too. While the figures belong to another city, period or date,
 * the items are marked hidden and a loading sign lies over them. The dashboard reloads the page
 * through loadData, which is the store's own fetchSelectedSurvey.
 */
import { appTheme } from '@zv/app-theme';
import { observer } from 'mobx-react-lite';
import { useEffect, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { tracking } from '../../core/usage/tracking';
import { SegmentedControl } from '../../ui/SegmentedControl';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import type { IndicatorGroup } from './api';
import { FiguresToCome, IndicatorsToCome } from './IndicatorsToCome';
import { explain, rowsOf } from './indicators';
import { PeriodRow } from './PeriodRow';
import { type Period, periodTitles } from './periods';
import type { DashboardPageProps } from './StarLensOverviewTab';
import { Item } from './widgets/Item';

const groupClicks = ['n.4033.8297.0', 'n.4033.8298.0', 'n.4033.8299.0'];
const barHeight = 44;
const rowHeight = 120;

/**
 * Two items share a line, so a group of 5 takes Math.ceil(5 / 2) = 3 lines: 44 + 3 * 120 = 404.
 * Without a group only the 44 of the bar remain.
 */
const tabHight = (group?: IndicatorGroup) =>
  barHeight + (group ? rowHeight * Math.ceil(rowsOf([group]).length / 2) : 0);

/** The page 经营效果: every indicator of the period, a tab for each group. */
export const StarLensBusinessTab = observer(function StarLensBusinessTab({
  history,
  ref,
}: DashboardPageProps) {
  const starLens = useStore('starLens');
  // loadData is called without its object below. That works because the store binds its methods.
  const { periodType, datekeyStr, dataIndicators: groups, fetchSelectedSurvey: loadData } = starLens;
  const [page, setPage] = useState(0);
  /** Another period may have fewer groups. */
  const shown = groups[page] ? page : 0;

  useEffect(() => {
    // The overview may have loaded them already.
    if (!starLens.hasCurrentIndicators) void loadData();
  }, []);
  useImperativeHandle(ref, () => ({ loadData }));

  function chooseDate(key: string) {
    starLens.setDatekeyStr(key);
    loadData();
  }
  // The switch counts from 0 and the periods from 1: index 1 sends n.4033.8295.0 and sets period
  // 2.
  function choosePeriod(index: number) {
    tracking.click(`n.4033.${8294 + index}.0`);
    starLens.setPeriodType((index + 1) as Period);
    loadData();
  }
  // Compares with `shown`, not `page`: after a change of period `page` may point past the last
  // group while the first one shows.
  function showGroup(next: number) {
    if (next === shown) return;
    setPage(next);
    tracking.click(groupClicks[next] ?? '');
  }

  // The detail screen gets the date and period along with the item.
  const items = (group: IndicatorGroup) => (
    <View style={styles.grid}>
      {rowsOf([group]).map(item => (
        <Item
          key={item.title}
          item={item}
          left
          style={styles.cell}
          isHidden={!starLens.hasCurrentIndicators}
          onInfoClick={() => explain(item)}
          onClick={() => history.push('StatisticalDetail', { item, datekeyStr, periodType })}
        />
      ))}
      <FiguresToCome />
    </View>
  );

  // The tab area is only as tall as the shown group needs, so its height changes with the tab. The
  // joined titles are its key: when the groups change, it is mounted anew and starts at `shown`.
  return (
    <ScrollView nestedScrollEnabled style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.panel}>
        <Text style={styles.title}>经营指标</Text>
        <View style={styles.period}>
          <PeriodRow period={periodType} dateKey={datekeyStr} onChoose={chooseDate}>
            <SegmentedControl titles={periodTitles} value={periodType - 1} onValueChanged={choosePeriod} />
          </PeriodRow>
        </View>
        {groups.length > 0 ? (
          <View style={{ height: tabHight(groups[shown]) }}>
            <ScrollableTabView
              key={groups.map(({ title }) => title).join()}
              initialPage={shown}
              drawnAhead={1}
              onChangeTab={showGroup}
              renderTabBar={bar => <LabelTabBar {...bar} underlineHeight={1} />}
              pages={groups.map(group => ({ label: group.title, content: items(group) }))}
            />
          </View>
        ) : (
          <IndicatorsToCome />
        )}
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.$group_table },
  content: { padding: 10, paddingBottom: 30 },
  panel: { borderRadius: 8, paddingTop: 14, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  title: { fontSize: 18, color: appTheme.$color_text_base, paddingHorizontal: 16, paddingBottom: 4 },
  period: { paddingHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
});
