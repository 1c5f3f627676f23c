/*
 * Lists a supplier's returns and takes the supplier's answer to a pending one. The listing filters
 * the stored rows, totals them all and converts just the requested page to wire fields. An answer
 * changes the stored row itself, which moves it out of the pending status.
 */
import { type Handlers, page, Refusal } from '../call';
import { type Return, returns } from '../state/returns';
import { dayText } from '../state/wireOrders';

const seconds = (date: Date) => Math.floor(date.getTime() / 1000);

/**
 * Rounds each return to two decimals before the rows are added.
 */
const amountOf = ({ weight, goods }: Return) => Math.round(weight * goods.price * 100) / 100;

/**
 * The real weight appears as a text once the status is 5, at 96 percent of the expected weight, so
 * 10 becomes "9.6". In other states it is null.
 */
const record = (row: Return) => ({
  returnNo: row.no,
  status: row.status,
  cT: seconds(row.createdAt),
  uT: seconds(row.updatedAt),
  curWareName: row.warehouse.name,
  expectWeight: row.weight,
  realWeight: row.status === 5 ? String(row.weight * 0.96) : null,
  price: String(row.goods.price),
  returnReason: row.reason,
  failReason: row.failReason,
  procurementOrder: 7_101_000 + (row.goods.id % 90),
  procurementItem: 710_100_000 + row.goods.id,
  skuId: row.goods.id,
  skuName: row.goods.name,
  priceUnit: row.goods.priceUnit,
});

export const supplier: Handlers = {
  '/procurementorder/listMiddleReturnInfoWithPage': call => {
    const { gteCtStr, lteCtStr, status } = call.body;
    const found = returns(call).filter(row => {
      const created = dayText(row.createdAt);
      // An empty status means all states. It needs its own test, because Number('') is 0 and would
      // look for status 0.
      return created >= gteCtStr && created <= lteCtStr && (status === '' || row.status === Number(status));
    });
    // The count and the money cover all matches, not just the page in rows.
    return {
      count: found.length,
      money: found.reduce((sum, row) => sum + amountOf(row), 0),
      rows: page(found, call.body).rows.map(record),
    };
  },

  '/procurementorder/returnConfirmBySupplier': call => {
    const { returnNo, confirmType, reason } = call.body;
    const row = returns(call).find(({ no }) => no === returnNo);
    if (!row) throw new Refusal('退货单不存在');
    // Both outcomes leave status 6, so a second answer to the same return is refused.
    if (row.status !== 6) throw new Refusal('退货单状态已变化，请刷新后重试');
    const isAgreed = Number(confirmType) === 1;
    if (!isAgreed && !reason) throw new Refusal('请填写不同意的原因');
    Object.assign(row, { status: isAgreed ? 3 : 7, updatedAt: new Date() });
    return null;
  },
};
