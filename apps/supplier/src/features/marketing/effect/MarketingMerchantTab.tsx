import { observer } from 'mobx-react-lite';
import { useStore } from '../../../core/session/useStore';
import type { Column } from '../api';
import { DailyChart } from './DailyChart';
import { EffectCard, EffectPage, EffectTable } from './parts';

/** A copy of the server's columns without the last one. The first column gets the given title. */
export const merchantColumns = (columns: Column[] | undefined, title: string): Column[] =>
  (columns ?? []).slice(0, -1).map((column, at) => (at === 0 ? { ...column, title } : column));

/** How many merchants bought before, during and after the activity. */
export const MarketingMerchantTab = observer(function MarketingMerchantTab() {
  const { manageStoreData: data } = useStore('marketing');
  const { chartData, storeBefore } = data;
  return (
    <EffectPage isEmpty={!storeBefore}>
      {storeBefore && (
        <EffectCard title="商户活跃数 ">
          <EffectTable rows={storeBefore} columns={merchantColumns(data.beforeColumns, '活动前')} />
          <EffectTable rows={data.storeNow} columns={merchantColumns(data.nowColumns, '活动中')} />
          <EffectTable rows={data.storeAfter} columns={merchantColumns(data.afterColumns, '活动后')} />
        </EffectCard>
      )}
      {chartData?.xList && (
        <EffectCard title="商户活跃数 ">
          <DailyChart days={chartData.xList} values={chartData.yCompanyList} padding={[40, 40, 40, 40]} />
        </EffectCard>
      )}
    </EffectPage>
  );
});
