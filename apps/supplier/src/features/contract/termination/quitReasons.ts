export const quitReasons = [
  '不能提供稳定的货源',
  '销量差',
  '价格无优势',
  '账期过长，资金周转困难',
  '收货标准过于苛刻，交付时间长',
  '订单时间不确定',
  '其他',
];

/** A text of the supplier's own. */
export const longestReason = 200;

/** Stands for a text of the supplier's own. */
export const other = '其他';

interface Request {
  isAgree: boolean;
  /** As it stands in the list. */
  reason?: string;
  quitReason: string;
}

/** What is still missing; the first of several. */
export function mistakeOf({ isAgree, reason, quitReason }: Request): string | undefined {
  if (!isAgree) return '请同意泽沃解约协议';
  if (quitReason.length > longestReason) return `最多输入${longestReason}字`;
  if (quitReason) return undefined;
  return reason === other ? '请输入退场原因' : '请选择退场原因';
}
