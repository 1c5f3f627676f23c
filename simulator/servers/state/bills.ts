/*
 * Generates each supplier's bills from a fixed list of samples and adds up their amounts. makeBill
 * turns a sample into a bill, and makeLine computes each line from the bill's id and the line's
 * position, with nothing random. The same supplier therefore gets the same ids and goods again,
 * while the dates are counted back by the sample's age. payableOf combines the sums, and
 * pendingBills uses it for the bills with status 1.
 */
import type { Call } from '../call';
import { supplierState } from '../World';
import { type Goods, goods } from './goods';
import { day } from './purchaseOrders';

/** 1 待确认, 2 待收款, 3 问题账单, 5 已收款 */
export type BillStatus = 1 | 2 | 3 | 5;

/** Amounts are whole cents. Those of a return are negative. */
export interface BillLine {
  id: number;
  goods: Goods;
  amount: number;
  weight: number;
  rebate: number;
  marketing: number;
  /** Deductions in addition to these. */
  discounts: { id: number; kind: string; sourceId: number; amount: number }[];
}

export interface Bill {
  id: number;
  billType: number;
  status: BillStatus;
  date: Date;
  occurredAt: Date;
  lines: BillLine[];
  memo: string;
}

export const billTypes: Record<number, string> = {
  1: '普通账单',
  2: '调整账单',
  3: '罚款账单',
  4: '退货账单',
};

type Amount = 'amount' | 'rebate' | 'marketing';
export const totalOf = ({ lines }: Bill, of: Amount) => lines.reduce((sum, line) => sum + line[of], 0);
/**
 * Separate from totalOf, because a line holds a list of discounts instead of one number. A bill
 * without lines gives 0.
 */
const discountsOf = ({ lines }: Bill) =>
  lines.flatMap(({ discounts }) => discounts).reduce((sum, { amount }) => sum + amount, 0);
/** The amount that the supplier gets in the end. */
export const payableOf = (bill: Bill) =>
  totalOf(bill, 'amount') - totalOf(bill, 'rebate') - totalOf(bill, 'marketing') - discountsOf(bill);

interface Sample {
  billType: number;
  status: BillStatus;
  lines: number;
  /** Days ago. */
  age: number;
  memo?: string;
}

const samples: Sample[] = [
  { billType: 1, status: 1, lines: 3, age: 1 },
  { billType: 1, status: 1, lines: 300, age: 1 },
  { billType: 4, status: 1, lines: 2, age: 2 },
  { billType: 2, status: 1, lines: 1, age: 4 },
  // A period in which sales and returns have the same value.
  { billType: 2, status: 1, lines: 0, age: 6 },
  { billType: 1, status: 3, lines: 4, age: 3, memo: '12月18日入库的番茄少记了2箱，请按签收单核对后重新出账' },
  { billType: 3, status: 3, lines: 1, age: 9, memo: '' },
  // More than one page.
  ...Array.from({ length: 26 }, (_, at) => ({
    billType: [1, 1, 1, 4, 2][at % 5]!,
    status: 2 as const,
    lines: 2 + (at % 6),
    age: 2 + at,
  })),
  ...Array.from({ length: 40 }, (_, at) => ({
    billType: [1, 1, 4, 1, 2, 3][at % 6]!,
    status: 5 as const,
    lines: 1 + (at % 5),
    age: 8 + at * 4,
  })),
];

function makeLine(bill: { id: number; billType: number }, at: number): BillLine {
  // Steps of five wrap round the list, so a bill with more lines than there are goods repeats
  // some.
  const item = goods[(bill.id + at * 5) % goods.length]!;
  // The factor runs from 1 to 9: bill 7101501 starts with 7, since 7101501 % 9 = 6.
  const weight = (((bill.id + at) % 9) + 1) * item.content;
  // Types 3 and 4 count against the supplier. Their rebates turn negative too, and payableOf
  // subtracts them: an amount of -10,000 with a rebate of -200 leaves -9,800.
  const sign = bill.billType > 2 ? -1 : 1;
  const amount = sign * Math.round(weight * item.price * 100);
  return {
    id: bill.id * 1000 + at + 1,
    goods: item,
    amount,
    weight,
    rebate: at % 3 === 0 ? Math.round(amount * 0.02) : 0,
    marketing: at % 4 === 1 ? Math.round(amount * 0.005) : 0,
    discounts:
      bill.billType === 1 && at === 0
        ? [
            { id: 1, kind: '品质扣款', sourceId: 66_201, amount: 1250 },
            { id: 2, kind: '满减活动', sourceId: 70_918, amount: 300 },
          ]
        : [],
  };
}

function makeBill({ billType, status, lines, age, memo = '' }: Sample, at: number, supplierId: number): Bill {
  // Supplier 7101 gets bills from 7101501 and lines from 7101501001. The ranges stay apart as long
  // as there are fewer than 500 samples and at most 1000 lines in a bill.
  const bill = { id: supplierId * 1000 + 501 + at, billType };
  return {
    ...bill,
    status,
    date: day(-age),
    occurredAt: day(-age - 1),
    lines: Array.from({ length: lines }, (_, index) => makeLine(bill, index)),
    memo,
  };
}

export const bills = supplierState(supplierId =>
  samples.map((sample, at) => makeBill(sample, at, supplierId)),
);

/** The summary of the bills on the home tab. */
export function pendingBills(call: Call) {
  const pending = bills(call).filter(({ status }) => status === 1);
  // Adds whole cents and divides once at the end, so no rounding error builds up. Returns lower
  // the sum.
  const cents = pending.reduce((sum, bill) => sum + payableOf(bill), 0);
  return { billNum: pending.length, billAmount: (cents / 100).toFixed(2) };
}
