/*
 * Answers the calls about corrections after an order: changed prices, quantities and charges.
 * Price adjustments are rows with an outcome, which the supplier can list by page and settle until
 * a deadline. Quantity and charge corrections are instead computed for each request by
 * `changedDays`, which supplies the dates and amounts for the period asked for. They come with a
 * count and a rounded total, not in pages.
 */
import { type Call, type Handlers, page, Refusal } from '../call';
import { goods } from '../state/goods';
import { type Outcome, type PriceAdjustment, priceAdjustments } from '../state/priceAdjustments';
import { day } from '../state/purchaseOrders';
import { dayText, timeText } from '../state/wireOrders';

/**
 * Rounds the total to cents, because adding decimals leaves residues: 0.1 + 0.2 gives 0.3. An
 * empty list gives 0.
 */
const sum = (values: number[]) => Number(values.reduce((total, value) => total + value, 0).toFixed(2));

/** The record's own state for each outcome. */
const statuses: Record<Outcome, number> = { 1: 1, 2: 5, 3: 5, 4: 2 };

/**
 * The difference is the old price minus the new one, so a cut from 5.00 to 4.50 shows as `0.50`.
 * The deadline is sent in seconds, not milliseconds.
 */
const priceRecord = (row: PriceAdjustment) => ({
  id: row.id,
  skuName: row.goods.name,
  warehouseName: row.warehouseName,
  reason: row.reason,
  lastPriceStr: row.before.toFixed(2),
  priceStr: row.after.toFixed(2),
  diffPriceStr: (row.before - row.after).toFixed(2),
  status: statuses[row.outcome],
  confirmDeadline: Math.floor(row.deadline.getTime() / 1000),
  expectWeightStr: `${row.weight}${row.goods.priceUnit}`,
  instockWeightStr: `${row.weight * 0.98}${row.goods.priceUnit}`,
  priceUnit: row.goods.priceUnit,
  fProcurementOrder: 7_101_003,
  fProcurementItem: 710_100_301,
  uTStr: dayText(row.createdAt),
  orderTimeStr: dayText(row.createdAt),
});

/** A change every other day: up, down or none. */
const changes = [-12.5, 8, 0, -230.75];
/**
 * Both ends of the period are included, and dates are compared as text. If a bound is missing, the
 * comparison is false and nothing is found. Filtering comes last, so that an entry keeps its `at`,
 * and with it its id and amount, whatever period is asked for.
 */
const changedDays = ({ body }: Call) =>
  Array.from({ length: 40 }, (_, at) => ({
    at,
    time: timeText(day(-at * 2, 11, at)),
    change: changes[at % 4]!,
  })).filter(({ time }) => time.slice(0, 10) >= body.gteCtStr && time.slice(0, 10) <= body.lteCtStr);

/**
 * Makes the handler for one kind of order; the two uses differ in their first id and reason. Ids
 * count down from the newest entry, so 210600 is followed by 210599.
 */
const quantityAdjustments = (firstId: number, reason: string) => (call: Call) => {
  const rows = changedDays(call).map(({ at, time, change }) => {
    // Steps through the goods by three and starts again at the end of the list.
    const item = goods[(at * 3) % goods.length]!;
    return {
      amount: change * item.price,
      id: firstId - at,
      // Goods that are no longer sold have no record.
      skuDTO: at % 7 === 6 ? null : { name: item.name, valuationUnitName: item.priceUnit },
      originWeightStr: '1200.5',
      afterWeightStr: String(1200.5 + change),
      diffMoneyStr: String(change),
      diffAmountStr: (change * item.price).toFixed(2),
      lastPrice: item.price,
      fProcurementOrder: 7_101_000 + at,
      fProcurementItem: 710_100_000 + at,
      cTStr: time,
      reason,
    };
  });
  // Adds up the unrounded `amount` of the rows and rounds once, instead of adding the rounded
  // texts. At a price of 4, a change of -12.5 contributes -50.
  return { rows, count: rows.length, diffSumAmout: sum(rows.map(({ amount }) => amount)) };
};

export const supplier: Handlers = {
  '/procurementorder/listPriceAdjustByCondWithPage': call => {
    const { status, gtCtStr, ltCtStr } = call.body;
    // A `status` that is empty, zero or not a number lets all outcomes through. Otherwise it is
    // compared with `outcome`, not with the `status` that `priceRecord` sends back.
    const found = priceAdjustments(call).filter(({ outcome, createdAt }) => {
      const created = dayText(createdAt);
      return created >= gtCtStr && created <= ltCtStr && (!Number(status) || outcome === Number(status));
    });
    // Pages are cut after filtering, so `total` counts all matches and not just the rows sent.
    const { rows, total } = page(found, call.body);
    return { rows: rows.map(priceRecord), total };
  },

  '/procurementorder/adjustPriceConfirm': call => {
    const row = priceAdjustments(call).find(({ id }) => id === Number(call.body.id));
    if (!row) throw new Refusal('调整单不存在');
    // Only outcome 1 is still open, so an adjustment can't be settled twice.
    if (row.outcome !== 1) throw new Refusal('调整单已处理，请刷新后查看');
    if (row.deadline.getTime() < Date.now()) {
      // Set before the refusal is thrown, so the late request itself settles the row as confirmed
      // automatically.
      row.outcome = 3;
      throw new Refusal('已超过确认时间，系统已自动确认');
    }
    // Any value other than 1, even a missing one, counts as a rejection. `priceRecord` then shows
    // outcome 2 as status 5 and outcome 4 as status 2.
    row.outcome = Number(call.body.confirmStatus) === 1 ? 2 : 4;
    return null;
  },

  '/procurementorder/adjustPriceConfig': () => [
    { fClass1: '蔬菜', upStr: '次月3日前可调整上月订单', downStr: '次月5日前可调整上月订单' },
    { fClass1: '水果', upStr: '不可跨月', downStr: '次月5日前可调整上月订单' },
    { fClass1: '禽蛋、冻品及米面粮油', upStr: '不可跨月', downStr: '不可跨月' },
  ],

  '/procurementAdjustOrder/mapListInstockOrder': quantityAdjustments(210_600, '入库称重复核后更正'),
  '/procurementAdjustOrder/mapListReturnOrder': quantityAdjustments(240_600, '退货出库数量与签收数量不一致'),

  '/supplierChargeReceipts/mapListAdjustInfo': call => {
    // The first change, -12.5, turns 860.00 into `847.50`. `change` stays a number beside its text
    // so that it can be added up below.
    const rows = changedDays(call).map(({ at, time, change }) => ({
      id: 270_600 - at,
      chargeTypeStr: at % 2 ? '仓储装卸费' : '平台技术服务费',
      originAmontStr: '860.00',
      afterAmontStr: (860 + change).toFixed(2),
      diffAmontStr: change.toFixed(2),
      change,
      originId: 660_201 - at,
      class1Name: '蔬菜',
      class2Name: at % 3 ? '叶菜类' : null,
      uTStr: time,
    }));
    return { rows, count: rows.length, sumApplyAmount: sum(rows.map(({ change }) => change)) };
  },
};
