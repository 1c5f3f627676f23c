/*
 * Shows the store's coupon rows in one table, with the figures before, during and after the
 * activity side by side. Without rows the page shows its empty note; an empty list still draws the
 * card.
 */
import { observer } from 'mobx-react-lite';
import { useStore } from '../../../core/session/useStore';
import { EffectCard, EffectPage, EffectTable } from './parts';

const columns = [
  { title: '优惠券数据', dataIndex: 'name', fixed: true },
  { title: '活动前', dataIndex: 'before' },
  { title: '活动中', dataIndex: 'now' },
  { title: '活动后', dataIndex: 'after' },
];

/** How the coupons of the whole activity were used. */
export const MarketingCouponTab = observer(function MarketingCouponTab() {
  const { couponData: rows } = useStore('marketing').couponData;
  return (
    <EffectPage isEmpty={!rows}>
      {rows && (
        <EffectCard title="累计活动数据 ">
          <EffectTable rows={rows} columns={columns} />
        </EffectCard>
      )}
    </EffectPage>
  );
});
