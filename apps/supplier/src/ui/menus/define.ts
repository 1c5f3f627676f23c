/*
 * Holds three constant tables and exports them together as `define`: the home tab's menu, the grid
 * of quick tools and the tabs of the bill manager. Both menus are lists of `MenuEntry`, so each
 * entry carries its label, its target, its click id and its icon component. An entry that stands
 * in both menus is written out in each, so a change to its name or key has to be made twice.
 */
import type { ComponentType } from 'react';
import {
  BillIcon,
  BookingIcon,
  FineIcon,
  InvoiceIcon,
  LensIcon,
  LoanIcon,
  MinimumIcon,
  MoreIcon,
  QualityIcon,
  ReceiptIcon,
  StatementIcon,
  StockIcon,
  VanIcon,
} from './icons';

export interface MenuEntry {
  /** The click id reported when the entry is tapped; empty reports nothing. */
  spm: string;
  name: string;
  /** A route name, or a word that the screen acts on. */
  key: string;
  /**
   * The component itself, not a drawn element, so whoever renders the entry chooses the `size`.
   */
  icon: ComponentType<{ size?: number }>;
}

/** The home tab's menu. */
const homeIcons: MenuEntry[] = [
  { name: '直送', key: 'DistributionOrder', spm: 'n.4101.8197.0', icon: VanIcon },
  { name: '预约', key: 'Booking', spm: 'n.4101.8198.0', icon: BookingIcon },
  { name: '品质治理', key: 'RedLight', spm: 'n.4101.10556.0', icon: QualityIcon },
  { name: '备货参考', key: 'StockUp', spm: 'n.4101.8200.0', icon: StockIcon },
  { name: '账单', key: 'BillManager', spm: 'n.4101.8201.0', icon: BillIcon },
  { name: '单据', key: 'Receipt', spm: 'n.4101.8202.0', icon: ReceiptIcon },
  { name: '发票', key: 'Invoice', spm: 'n.4101.8203.0', icon: InvoiceIcon },
  { name: '供应商罚款', key: 'SupplierPunish', spm: 'n.4101.10253.0', icon: FineIcon },
  { name: '蓝镜', key: 'StarLens', spm: 'n.4101.8211.0', icon: LensIcon },
  { name: '更多', key: 'More', spm: 'n.4101.8206.0', icon: MoreIcon },
];

/** The grid of quick tools. */
const fastToolIcons: MenuEntry[] = [
  { name: '直送', key: 'DistributionOrder', spm: 'n.4136.8197.0', icon: VanIcon },
  { name: '预约', key: 'Booking', spm: 'n.4136.8198.0', icon: BookingIcon },
  { name: '备货参考', key: 'StockUp', spm: 'n.4136.8200.0', icon: StockIcon },
  { name: '账单', key: 'BillManager', spm: 'n.4136.8201.0', icon: BillIcon },
  { name: '单据', key: 'Receipt', spm: 'n.4136.8202.0', icon: ReceiptIcon },
  { name: '发票', key: 'Invoice', spm: 'n.4136.8203.0', icon: InvoiceIcon },
  { name: '供应商罚款', key: 'SupplierPunish', spm: '', icon: FineIcon },
  { name: '起送信息', key: 'DeliveryInformation', spm: 'n.4136.8341.0', icon: MinimumIcon },
  { name: '对账单', key: 'Reconciliation', spm: 'n.4136.8343.0', icon: StatementIcon },
  { name: '泽链贷', key: 'ZelvoSupplyLoan', spm: 'n.4136.8344.0', icon: LoanIcon },
  { name: '蓝镜', key: 'StarLens', spm: 'n.4101.8211.0', icon: LensIcon },
];

/** The tabs of the bill manager. */
const billStatus = [
  { status: 1, title: '待确认' },
  { status: 2, title: '待收款' },
  { status: 5, title: '已收款' },
  { status: 3, title: '问题账单' },
];

/**
 * Array order is separate from the status numbers: `billStatus` runs 1, 2, 5, 3, so the tab at
 * index 2 has status 5. Look up a status through the entry's `status`, not through its position.
 */
export const define = { homeIcons, fastToolIcons, billStatus };
