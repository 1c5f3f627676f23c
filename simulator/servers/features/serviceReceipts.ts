/*
 * Reports service charges by month, day and week, and accepts appeals against reported losses.
 * Monthly figures are generated from the days that daysOf yields, while the receipts come from
 * shared state. An appeal is stored as an item id in the set of the call, and the detail and daily
 * answers consult that set to show the receipt as appealed.
 */
import { type Handlers, page, Refusal } from '../call';
import { day } from '../state/purchaseOrders';
import { appealed, olderReceipts, serviceReceipts, weeklyReceipts } from '../state/serviceReceipts';
import { dayText } from '../state/wireOrders';

/** The days of a month (YYYYMM) until today, newest first. There are none in October. */
function daysOf(feeMonth: string): string[] {
  if (feeMonth.endsWith('10')) return [];
  // The index equals the age in days, so ages 3, 7, 11 and so on are left out, which puts gaps in
  // the calendar. Months more than a year back give an empty list.
  return Array.from({ length: 366 }, (_, age) => dayText(day(-age))).filter(
    (text, at) => text.replaceAll('-', '').startsWith(feeMonth) && at % 4 !== 3,
  );
}

/** The loss that the warehouse reported, in the unit in which the supplier types it. */
function lossOf(bmsItemId: unknown): number {
  const isMeant = (receipt: { bmsItemId: number }) => receipt.bmsItemId === Number(bmsItemId);
  const older = olderReceipts.flatMap(({ feeList }) => feeList).find(isMeant);
  // Older receipts hold the loss in thousandths, so 2500 becomes 2.5, while lossQuantitySum is
  // used as it is. A loss of 0 is a valid result, and undefined alone means that the item was not
  // found.
  const loss = serviceReceipts.find(isMeant)?.lossQuantitySum ?? (older && older.lossQuantity / 1000);
  if (loss === undefined) throw new Refusal('服务单不存在');
  return loss;
}

export const supplier: Handlers = {
  '/supplierChargeReceipts/extra/chargesByMonthV2': ({ body }) => {
    // The position counts the listed days, not the age. Each fifth row is negative, to include a
    // day with a credit.
    const rows = daysOf(String(body.feeMonth)).map((feeDay, at) => ({
      feeDay,
      totalCount: (at % 6) + 1,
      totalAmount: at % 5 === 4 ? -4520 : 12_345 + at * 990,
      lossWeight: 250 + at * 75,
      lossAmount: 1899 + at * 310,
      sortingWeight: 250 + at,
      sortingAmount: (88.5 + at).toFixed(2),
      items: [],
    }));
    // The row amounts are hundredths of the total's unit: a single row of 12345 gives "123.45".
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
    // These row amounts are texts, so they must become numbers before adding; otherwise they would
    // be joined together.
    return {
      rows,
      totalCount: rows.reduce((sum, { totalCount }) => sum + totalCount, 0),
      totalAmount: rows.reduce((sum, { totalAmountStr }) => sum + Number(totalAmountStr), 0),
    };
  },

  'GET /bills/getChargeReceiptsDetail': call => {
    const receipt = serviceReceipts.find(({ id }) => id === Number(call.body.receiptsNewId));
    if (!receipt) throw new Refusal('服务单不存在');
    const { bmsItemId, appealable } = receipt;
    // The receipts are shared, so the appeal state of this call goes into a copy.
    return { ...receipt, appealable: appealable && !appealed(call).has(bmsItemId) };
  },

  'GET /bills/chargesByDay': call => {
    // An appealed receipt gets a new gradeFee in a copy, and the others pass through unchanged.
    const withAppeals = olderReceipts.map(({ feeList, ...sku }) => ({
      ...sku,
      feeList: feeList.map(receipt =>
        appealed(call).has(receipt.bmsItemId) ? { ...receipt, gradeFee: { billStatus: 0 } } : receipt,
      ),
    }));
    return { feeItem: withAppeals };
  },

  'POST /bills/chargeReceipts/appeal': call => {
    const { bmsItemId, adjustQuality, adjustReason } = call.body;
    // The negated comparison also refuses texts that are not numbers.
    if (!(Number(adjustQuality) > 0)) throw new Refusal('报损数量必须大于0');
    if (!adjustReason) throw new Refusal('请填写备注');
    // An appeal for the whole loss is allowed. An unknown item is refused inside lossOf, before
    // anything is stored.
    if (Number(adjustQuality) > lossOf(bmsItemId)) throw new Refusal('申诉数量不能大于报损数量');
    if (appealed(call).has(Number(bmsItemId))) throw new Refusal('该服务单已申诉，请勿重复提交');
    // The id is stored as a number, so the text "12" and the number 12 count as the same receipt.
    appealed(call).add(Number(bmsItemId));
    return null;
  },

  'POST /bills/getChargeReceiptsOfWeek': ({ body }) => {
    const { startTime, endTime } = body;
    // Both ends of the period are included, and createdOn is dropped from the answer after
    // filtering.
    const found = weeklyReceipts.filter(({ createdOn }) => createdOn >= startTime && createdOn <= endTime);
    const { rows, total } = page(found, body);
    return { list: rows.map(({ createdOn: _, ...receipt }) => receipt), total };
  },
};
