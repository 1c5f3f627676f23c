/*
 * Shows the user's chosen indicators in a grid of two columns, with the period row above and the
 * sales targets in a panel below. It also declares what the dashboard expects of a page, a
 * loadData reached through a ref. One load starts several requests side by side and waits for
 * none; the answers arrive through the starLens store, which redraws the page.
 */
import type { History } from '@zv/host';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { tracking } from '../../core/usage/tracking';
import { Arrow } from '../../ui/Arrow';
import { SegmentedControl } from '../../ui/SegmentedControl';
import { blocks } from '../../ui/theme/blocks';
import { FiguresToCome, IndicatorsToCome } from './IndicatorsToCome';
import { explain } from './indicators';
import { PeriodRow } from './PeriodRow';
import { type Period, periodTitles } from './periods';
import { TargetManagement } from './TargetManagement';
import { Item } from './widgets/Item';

/** What the dashboard calls on each of its pages. */
export interface DashboardPage {
  /**
   * May be called again at any time while the page is mounted, so it has to work from the choices
   * then in force.
   */
  loadData: () => void;
}

export interface DashboardPageProps {
  history: History;
  ref?: Ref<DashboardPage>;
}

/** The page 概览: the indicators that the user has chosen, and how far the targets are reached. */
export const StarLensOverviewTab = observer(function StarLensOverviewTab({
  history,
  ref,
}: DashboardPageProps) {
  const starLens = useStore('starLens');
  const { periodType, datekeyStr, overviewIndicators } = starLens;

  // The year and month go back to today's before getSalesTask, because the targets of the task it
  // selects are asked for with them.
  function loadData() {
    starLens.fetchSupplierFine();
    starLens.fetchSelectedSurvey();
    starLens.fetchClassification();
    starLens.fetchBussinesDataSurvey();
    starLens.setTaskDate(dayjs().format('YYYY'), dayjs().format('MM'));
    starLens.getSalesTask();
  }
  // Loads once after mounting. loadData returns nothing, so React gets no cleanup.
  useEffect(loadData, []);
  useImperativeHandle(ref, () => ({ loadData }));

  // The setter itself already loads the indicators. For periods other than 3 the remaining figures
  // are loaded again too, and the targets return to the current month.
  function chooseDate(key: string) {
    starLens.setDatekeyStr(key);
    if (periodType !== 3) loadData();
  }
  // The setter loads the indicators, so no further call is needed. Index 2 sets period 3 and sends
  // n.4032.8285.0.
  function choosePeriod(index: number) {
    starLens.setPeriodType((index + 1) as Period);
    tracking.click(`n.4032.${8283 + index}.0`);
  }
  function configure() {
    tracking.click('n.4032.8286.0');
    history.push('IndicatorsManagement');
  }

  // Even positions stand on the left. The last row starts at 2 * floor((n - 1) / 2): with 5
  // indicators that is position 4 alone, with 6 it is positions 4 and 5. The position in the key
  // keeps equal titles apart.
  return (
    <ScrollView nestedScrollEnabled style={blocks.page} contentContainerStyle={styles.page}>
      <View style={styles.panel}>
        <View style={styles.period}>
          <PeriodRow period={periodType} dateKey={datekeyStr} onChoose={chooseDate}>
            <SegmentedControl titles={periodTitles} value={periodType - 1} onValueChanged={choosePeriod} />
          </PeriodRow>
        </View>
        {overviewIndicators.length > 0 ? (
          <View style={styles.grid}>
            {overviewIndicators.map((item, at) => (
              <Item
                key={`${item.title} ${at}`}
                item={item}
                left={at % 2 === 0}
                lastRow={at >= 2 * Math.floor((overviewIndicators.length - 1) / 2)}
                style={styles.cell}
                isHidden={!starLens.hasCurrentIndicators}
                onInfoClick={() => explain(item)}
                onClick={() => history.push('StatisticalDetail', { item, datekeyStr, periodType })}
              />
            ))}
            <FiguresToCome />
          </View>
        ) : (
          // If the user has chosen no indicators, nothing shows here.
          starLens.allIndicators.length === 0 && <IndicatorsToCome />
        )}
        <Pressable accessibilityRole="button" style={styles.configure} onPress={configure}>
          <Text style={blocks.text}>自定义</Text>
          <Arrow size={8} color="#999999" direction="right" />
        </Pressable>
      </View>
      <TargetManagement history={history} />
    </ScrollView>
  );
});

/**
 * ruleAbove is flattened to a plain object so that its properties can be spread here.
 */
const styles = StyleSheet.create({
  page: { padding: 10, gap: 10, paddingBottom: 30 },
  panel: { borderRadius: 8, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  period: { paddingHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%' },
  configure: {
    height: 47,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    ...StyleSheet.flatten(blocks.ruleAbove),
  },
});
