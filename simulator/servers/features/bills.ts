/*
 * Lists a supplier's bills by status, type and date, shows the lines of one bill, and takes the
 * supplier's answer: a confirmation or an objection. Both answers pass through one status check,
 * which then changes the bill object in place. Amounts are counted in cents and leave as yuan
 * text.
 */
import { type Call, type Handlers, page, Refusal } from '../call';
import {
  type Bill,
  type BillLine,
  type BillStatus,
  bills,
  billTypes,
  payableOf,
  totalOf,
} from '../state/bills';
import { dayText } from '../state/wireOrders';

/**
 * 125050 cents become '1250.50', without a currency sign or separators.
 */
const yuan = (cents: number) => (cents / 100).toFixed(2);
/** The platform sends an empty text for an amount of 0. */
const orEmpty = (cents: number) => (cents === 0 ? '' : yuan(cents));

const billRecord = (bill: Bill) => ({
  id: bill.id,
  billType: bill.billType,
  billTypeStr: billTypes[bill.billType],
  billDateStr: dayText(bill.date),
  bizOccurDateStr: dayText(bill.occurredAt),
  amountStr: yuan(totalOf(bill, 'amount')),
  rebateAmountStr: orEmpty(totalOf(bill, 'rebate')),
  marketingAmountStr: orEmpty(totalOf(bill, 'marketing')),
  billAmountStr: yuan(payableOf(bill)),
  supplierMemo: bill.memo,
});

/**
 * `at` is the line's position in its bill. It varies the invoice state and keeps the ids apart: a
 * third line (`at` 2) with a rebate gets rebateId 8102, one without gets null.
 */
const lineRecord = (line: BillLine, at: number) => ({
  id: line.id,
  fProcurementItem: line.id + 3_000_000,
  itemStatusStr: at % 2 ? '已开票' : '未开票',
  skuDTO: { id: line.goods.id, name: line.goods.name, priceUnit: line.goods.priceUnit },
  amountStr: yuan(line.amount),
  weightStr: String(line.weight),
  priceStr: String(line.goods.price),
  rebateAmountStr: orEmpty(line.rebate),
  rebateId: line.rebate ? 8100 + at : null,
  rebateRateStr: line.rebate ? '2%' : '',
  marketingAmountStr: orEmpty(line.marketing),
  marketingId: line.marketing ? 8600 + at : null,
  marketingRateStr: line.marketing ? '0.5%' : '',
  supDiscountDTOList: line.discounts.map(({ id, kind, sourceId, amount }) => ({
    id,
    sourceTypeStr: kind,
    sourceId,
    amountStr: yuan(amount),
  })),
});

function billOf(call: Call, id: unknown): Bill {
  const bill = bills(call).find(one => one.id === Number(id));
  if (!bill) throw new Refusal('账单不存在');
  return bill;
}

/** Answers a bill that still waits for an answer. */
function answer(bill: Bill, from: BillStatus[], to: BillStatus, memo = bill.memo) {
  // The check comes before the change, so a refused bill keeps its status and memo.
  if (!from.includes(bill.status)) throw new Refusal('账单状态已变更，请刷新后重试');
  Object.assign(bill, { status: to, memo });
  return { code: 1 };
}

export const supplier: Handlers = {
  '/pfcSupBill/mapListInfoWithPage': call => {
    const { billType, billDateGtStr, billDateLtStr, status } = call.body;
    // Dates are compared as text, which works because dayText puts the year first. Both ends
    // count. If a bound is missing, the comparison is false and no bill is found.
    const found = bills(call).filter(bill => {
      const date = dayText(bill.date);
      return (
        bill.status === Number(status) &&
        (!billType || bill.billType === Number(billType)) &&
        date >= billDateGtStr &&
        date <= billDateLtStr
      );
    });
    return page(found.map(billRecord), call.body);
  },

  /** All lines in one page. */
  '/pfcSupBill/listBillItemInfo': call => billOf(call, call.body.fSupplierBill).lines.map(lineRecord),

  '/pfcSupBill/confirmBill': call => {
    const bill = billOf(call, call.body.id);
    if (bill.billType !== Number(call.body.billType)) throw new Refusal('账单类型不符');
    // A bill with an objection (3) can still be confirmed, and its memo stays.
    return answer(bill, [1, 3], 2);
  },

  '/pfcSupBill/confirmErrorBill': call => {
    // Spaces around the text don't count towards the 50 characters, and a memo of spaces alone is
    // refused as empty.
    const memo = String(call.body.supplierMemo ?? '').trim();
    if (!memo || memo.length > 50) throw new Refusal('异议内容不能为空，且最多50字');
    return answer(billOf(call, call.body.id), [1], 3, memo);
  },
};
