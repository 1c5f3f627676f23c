/** The state of an appeal, by the codes of the second server. */
export const BILL_STATUS_MAP: Record<number, string> = {
  0: '申诉中',
  10: '申诉中',
  11: '申诉驳回',
  20: '申诉成功',
  21: '申诉驳回',
  30: '申诉成功',
  31: '申诉驳回',
};

const [pending, refused, granted] = ['#01C675', '#FE5151', '#0091FF'];

export const BILL_STATUS_COLOR_MAP: Record<number, string> = {
  0: pending,
  10: pending,
  11: refused,
  20: granted,
  21: refused,
  30: granted,
  31: refused,
};

/** The older receipts have another name for a granted appeal. */
export const olderBillStatus = (status: number): string =>
  (BILL_STATUS_MAP[status] ?? '').replace('申诉成功', '申诉通过');
