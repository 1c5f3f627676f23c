import { appTheme } from '@zv/app-theme';
import { storage } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useEffect } from 'react';
import { useStore } from '../../../core/session/useStore';

const notice =
  '尊敬的泽沃供应商：\n自宽进严出上线以来，月维度生成的服务单数量较多，按照“城市+周+二级品类”聚合生成结算服务单，便于高效结算和对账！';

/** Explains at a supplier's first visit how the receipts are grouped. */
export function useAggregationNotice() {
  const { passportPhone, fSupplierBasic } = useStore('userInfo').userInfo;
  const key = `${passportPhone ?? ''}${fSupplierBasic ?? ''}`;
  useEffect(() => {
    async function tell() {
      if (Number(await storage.getItem(key))) return;
      Modal.alert('', notice, [{ text: '我知道了', style: { color: appTheme.$global_base } }]);
      await storage.setItem(key, 1);
    }
    // If the phone's storage fails, the notice doesn't show.
    tell().catch(() => {});
  }, []);
}
