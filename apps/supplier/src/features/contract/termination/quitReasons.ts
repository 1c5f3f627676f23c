export const quitReasons = [
  '不能提供稳定的货源',
  '销量差',
  '价格无优势',
  '账期过长，资金周转困难',
  '收货标准过于苛刻，交付时间长',
  '订单时间不确定',
  '其他',
];

/** The longest reason that the supplier can write, in characters. */
export const longestReason = 200;

/** With this choice the supplier writes its own reason. */
export const other = '其他';

interface Request {
  isAgree: boolean;
  /** The choice in the list. */
  reason?: string;
  quitReason: string;
}

/** The first mistake in the request. */
export function mistakeOf({ isAgree, reason, quitReason }: Request): string | undefined {
  if (!isAgree) return '请同意泽沃解约协议';
  if (quitReason.length > longestReason) return `最多输入${longestReason}字`;
  if (quitReason) return undefined;
  return reason === other ? '请输入退场原因' : '请选择退场原因';
}
