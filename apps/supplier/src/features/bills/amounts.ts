/** An amount with its ￥ sign; ￥0.00 when it is missing, empty or zero. */
export const money = (amount?: string | null): string => `￥${Number(amount ?? 0) === 0 ? '0.00' : amount}`;

/** What an automatic deduction took, and at which rate: 12.50元|2%. */
export const deduction = (amount?: string | null, rate?: string | null): string =>
  `${amount ? `${amount}元` : ''}${rate ? `|${rate}` : ''}`;
