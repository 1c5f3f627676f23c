/*
 * Lists the receipt tabs in order and ties each label to the component that draws it and to the
 * ids reported for its clicks. A tab is known by its position in the array, and the constants at
 * the end repeat two of these positions, so moving an entry means changing them too. Each tab
 * takes the same props, so a caller can render whichever is chosen.
 */
import type { ComponentType } from 'react';
import { AdjustmentReceipt } from './adjustments/AdjustmentReceipt';
import { ContractBill, PenaltyReceipt, RebateReceipt } from './charges/ChargeTabs';
import type { ReceiptTabProps } from './receiptTab';
import { ReturnReceipt } from './returns/ReturnReceipt';
import { NewServiceReceipt } from './service/NewServiceReceipt';
import { StorageReceipt } from './stockIn/StorageReceipt';

interface Kind {
  label: string;
  Tab: ComponentType<ReceiptTabProps>;
  /** Reported when the tab is chosen … */
  clickId: string;
  /** … and when the header's icon is pressed over it. */
  iconClickId?: string;
}

/** The hub's tabs from left to right. */
export const ReceiptKind: Kind[] = [
  { label: '入库单', Tab: StorageReceipt, clickId: 'n.4277.8650.0' },
  { label: '退货单', Tab: ReturnReceipt, clickId: 'n.4277.8651.0', iconClickId: 'n.4068.8338.0' },
  { label: '罚款单', Tab: PenaltyReceipt, clickId: 'n.4277.8652.0', iconClickId: 'n.4069.8338.0' },
  { label: '调整单', Tab: AdjustmentReceipt, clickId: 'n.4277.8653.0' },
  { label: '返利单', Tab: RebateReceipt, clickId: 'n.4277.8654.0', iconClickId: 'n.4170.8338.0' },
  { label: '费用管理', Tab: ContractBill, clickId: 'n.4277.8655.0', iconClickId: 'n.4074.8338.0' },
  { label: '服务单', Tab: NewServiceReceipt, clickId: 'n.4277.8656.0', iconClickId: 'n.3965.8338.0' },
];

/**
 * Indexes into `ReceiptKind`, counted from 0: 入库单 is 0, 退货单 1, 罚款单 2 and 调整单 3.
 */
export const adjustments = 3;
export const service = 6;
