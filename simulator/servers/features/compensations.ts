/*
 * Serves a fixed list of price compensations and lets a supplier confirm or reject a slip. Both
 * answers run the same function, so a slip can be answered once, whichever way.
 */
import { type Call, type Handlers, page, Refusal } from '../call';
import { goods } from '../state/goods';
import { day } from '../state/purchaseOrders';
import { dayText } from '../state/wireOrders';
import { supplierState } from '../World';

const answered = supplierState(() => new Set<string>());

/** Answers a slip. Slips whose number ends in 0 have expired. */
function answer(call: Call) {
  const number = String(call.body.deductionNo);
  if (number.endsWith('0')) throw new Refusal('补偿单已失效，请联系采购');
  if (answered(call).has(number)) throw new Refusal('补偿单已处理，请勿重复操作');
  // Noted only after both checks, so a refused number is not marked as answered.
  answered(call).add(number);
  return null;
}

/**
 * Four rows share a date, beginning with yesterday. Row 5 is dated two days ago, has amount 10.5
 * and difference '1.15', and is a promotion row because 5 divides by 5.
 */
const rows = Array.from({ length: 43 }, (_, at) => {
  const item = goods[at % goods.length]!;
  return {
    skuId: item.id,
    skuName: item.name,
    datekey: dayText(day(-Math.floor(at / 4) - 1)),
    saleAmount: [3, 10.5, 128, 0][at % 4],
    priceDiff: ['1.5', '1.15', '0.08', '2'][at % 4],
    changeTypeStr: at % 5 ? '进价下调补偿' : '促销差价补偿',
  };
});

export const second: Handlers = {
  'GET /bills/deduction/detailByPage': ({ body }) => page(rows, body),
  'GET /bills/deduction/confirm': answer,
  'GET /bills/deduction/reject': answer,
};
