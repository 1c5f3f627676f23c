/** An amount text with its sign; one that is missing, empty or zero reads ￥0.00. */
export const money = (amount?: string | null): string => `￥${Number(amount ?? 0) === 0 ? '0.00' : amount}`;

/** What an automatic deduction took, and at which rate: 12.50元|2%. */
export const deduction = (amount?: string | null, rate?: string | null): string =>
  `${amount ? `${amount}元` : ''}${rate ? `|${rate}` : ''}`;
