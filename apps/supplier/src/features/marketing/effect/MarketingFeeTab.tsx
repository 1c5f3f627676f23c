/*
 * Shows the cost of an activity in two tables, first the totals by phase and then a row for each
 * day, both from `couponData` in the store. The totals decide for the whole page: without them
 * neither table is drawn and the empty note appears. If only the daily rows are missing, the
 * second table stays empty.
 */
import { observer } from 'mobx-react-lite';
import { useStore } from '../../../core/session/useStore';
import { EffectCard, EffectPage, EffectTable } from './parts';

const totals = [
  { title: '费用金额', dataIndex: 'name' },
  { title: '活动前', dataIndex: 'before' },
  { title: '活动中', dataIndex: 'now' },
  { title: '活动后', dataIndex: 'after' },
];
const days = [
  { title: '费用金额-活动时间', dataIndex: 'dateKey', width: 150 },
  { title: '已使用', dataIndex: 'used' },
  { title: '费比', dataIndex: 'ratio' },
];

/** What the whole activity has cost, in all and day by day. */
export const MarketingFeeTab = observer(function MarketingFeeTab() {
  const { chargeTotalData, chargeSingleDayData } = useStore('marketing').couponData;
  return (
    <EffectPage isEmpty={!chargeTotalData}>
      {chargeTotalData && (
        <>
          <EffectCard title="累计活动数据 ">
            <EffectTable rows={chargeTotalData} columns={totals} />
          </EffectCard>
          <EffectCard title="单日活动数据 ">
            <EffectTable rows={chargeSingleDayData} columns={days} rowKey="dateKey" />
          </EffectCard>
        </>
      )}
    </EffectPage>
  );
});
