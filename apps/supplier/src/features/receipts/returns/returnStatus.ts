import type { StatusChoice } from '../ReceiptTotalHeader';

export const awaitsPurchaser = 2;
export const refusedByPurchaser = 4;
export const shipped = 5;
export const awaitsSupplier = 6;
export const refusedBySupplier = 7;

/** The event that shows an answered return in its list at once. If the reload fails, it can't be answered again. */
export const returnAnswered = 'returnAnswered';

const [grey, orange, green, red, blue] = ['#AEAFB1', '#FF8C40', '#01C675', '#FE0E0E', '#0091FF'];

interface StatusTag {
  label: string;
  bgColor: string;
}

const tags: Record<number, StatusTag> = {
  0: { label: '已取消', bgColor: grey },
  2: { label: '待审批', bgColor: orange },
  3: { label: '审批通过', bgColor: green },
  4: { label: '审批不通过', bgColor: red },
  5: { label: '已出库', bgColor: blue },
  6: { label: '待供应商确认', bgColor: orange },
  7: { label: '供应商确认不通过', bgColor: red },
};

/** What a receipt's tag in the list says. */
export const ReturnStatusTag = (status: number): StatusTag =>
  tags[status] ?? { label: '待确认', bgColor: orange };

/** The states to choose from. Two of them have other names on the tags. */
export const ReturnStatusFilter: StatusChoice[] = [
  { label: '全部' },
  { label: '待供应商确认', value: 6, bgColor: orange },
  { label: '供应商确认不通过', value: 7, bgColor: red },
  { label: '待采购审批', value: 2, bgColor: orange },
  { label: '采购审批不通过', value: 4, bgColor: red },
  { label: '审批通过', value: 3, bgColor: green },
  { label: '已出库', value: 5, bgColor: blue },
];
