/*
 * Shows turnover or quantity sold as a daily chart, with a table for each phase below it. The
 * figures come from `manageStoreData` in the store, which this tab only reads; the screen around
 * it does the loading. Its only state is the chosen measure.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useStore } from '../../../core/session/useStore';
import { SegmentedControl } from '../../../ui/SegmentedControl';
import { DailyChart } from './DailyChart';
import { EffectCard, EffectPage, EffectTable } from './parts';

const measures = ['流水', '销售数量'];
/**
 * Measures count from 1 but the control counts from 0, hence the -1 and +1 below. Tapping the
 * second title gives index 1, so measure 2, which picks `yWeightList`.
 */
const turnover = 1;

/** What was sold before, during and after the activity. */
export const MarketingBusinessTab = observer(function MarketingBusinessTab() {
  const { manageStoreData: data } = useStore('marketing');
  const [measure, setMeasure] = useState(turnover);
  const { chartData } = data;
  // A phase without rows gets no card, while an empty list still does, since [] is truthy.
  const tables = [
    { title: '活动前 ', rows: data.before, columns: data.beforeColumns },
    { title: '活动中 ', rows: data.now, columns: data.nowColumns },
    { title: '活动后 ', rows: data.after, columns: data.afterColumns },
  ];
  return (
    <EffectPage isEmpty={!chartData}>
      {chartData && (
        <EffectCard
          title="经营数据趋势图 "
          switcher={
            <SegmentedControl
              titles={measures}
              value={measure - 1}
              onValueChanged={index => setMeasure(index + 1)}
            />
          }
        >
          <DailyChart
            days={chartData.xList}
            values={measure === turnover ? chartData.yMoneyList : chartData.yWeightList}
            padding={[40, 40, 40, 50]}
          />
        </EffectCard>
      )}
      {tables.map(
        ({ title, rows, columns }) =>
          rows && (
            <EffectCard key={title} title={title}>
              <EffectTable rows={rows} columns={columns} />
            </EffectCard>
          ),
      )}
    </EffectPage>
  );
});
