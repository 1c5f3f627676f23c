import type { Handlers } from '../call';
import { day } from '../state/purchaseOrders';
import { dayText } from '../state/wireOrders';

/** The days of a month (YYYYMM) until today, newest first. In October there was none. */
function daysOf(feeMonth: string): string[] {
  if (feeMonth.endsWith('10')) return [];
  return Array.from({ length: 366 }, (_, age) => dayText(day(-age))).filter(
    (text, at) => text.replaceAll('-', '').startsWith(feeMonth) && at % 4 !== 3,
  );
}

export const supplier: Handlers = {
  '/supplierChargeReceipts/extra/chargesByMonthV2': ({ body }) => {
    const rows = daysOf(String(body.feeMonth)).map((feeDay, at) => ({
      feeDay,
      totalCount: (at % 6) + 1,
      totalAmount: at % 5 === 4 ? -4520 : 12_345 + at * 990,
      lossWeight: 250 + at * 75,
      lossAmount: 1899 + at * 310,
      sortingWeight: 250 + at,
      sortingAmount: 88 + at,
      items: [],
    }));
    return {
      rows,
      total: rows.reduce((sum, { totalCount }) => sum + totalCount, 0),
      amount: (rows.reduce((sum, { totalAmount }) => sum + totalAmount, 0) / 100).toFixed(2),
    };
  },
};

export const second: Handlers = {
  'GET /bills/chargesByMonth': ({ body }) => {
    const rows = daysOf(String(body.feeMonth)).map((feeDay, at) => ({
      feeDay,
      totalCount: (at % 4) + 1,
      totalAmountStr: String(500 + at * 12_340),
      lossWeightStr: String(250 + at * 1000),
      lossAmountStr: String(at * 3300),
      sortingWeightStr: String(at * 2000),
      sortingAmountStr: String(at * 780),
      poItem: [],
    }));
    return {
      rows,
      totalCount: rows.reduce((sum, { totalCount }) => sum + totalCount, 0),
      totalAmount: rows.reduce((sum, { totalAmountStr }) => sum + Number(totalAmountStr), 0),
    };
  },
};
