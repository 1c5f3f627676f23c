import type { SlidingTab } from './SlidingTabBar';

interface BillTab extends SlidingTab {
  value: number;
  /** The colour of the tag on the card. */
  colour?: string;
}

/** 待确认 has no colour: its card shows an empty circle instead of a tag. */
export const billTabs: BillTab[] = [
  { value: 0, label: '全部' },
  { value: 1, label: '待确认' },
  { value: 2, label: '待收款', colour: '#FF8C40' },
  { value: 3, label: '已收款', colour: '#0091FF' },
  { value: 4, label: '异议单', colour: '#FE5151' },
];

export const toConfirm = 1;
