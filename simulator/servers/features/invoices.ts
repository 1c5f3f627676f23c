/*
 * Makes up a supplier's invoices and answers two calls: the invoices of one month and the bills of
 * one invoice. An invoice stores only how many lines each of its bills has, and linesOf works the
 * lines out from its id whenever they are needed. That is why the total in the list agrees with
 * the lines in the detail view.
 */
import { type Handlers, page, Refusal } from '../call';
import { goods } from '../state/goods';
import { day } from '../state/purchaseOrders';
import { dayText, timeText } from '../state/wireOrders';
import { supplierState } from '../World';

const statuses: Record<number, string> = {
  2: '待审核',
  3: '待收款',
  4: '已驳回',
  5: '已作废',
  6: '开票中',
  7: '已收款',
};

interface Invoice {
  id: number;
  status: number;
  issuedAt: Date;
  /** The bills that it covers. Each entry is the number of a bill's lines. */
  bills: number[];
}

/** Invoices of this month and the four months before, except for three months ago. */
const invoices = supplierState(supplierId =>
  [0, 1, 2, 4].flatMap(monthsAgo =>
    Array.from({ length: monthsAgo === 0 ? 24 : 7 }, (_, at): Invoice => {
      const issuedAt = new Date();
      // Month and day are set in one call, so that today's date, such as the 31st, can't spill
      // over into the next month. If day(0) falls on the 10th, entry 12 gets day 1 + 12 % 10 = 3.
      issuedAt.setMonth(issuedAt.getMonth() - monthsAgo, 1 + (at % Math.min(28, day(0).getDate())));
      // Fewer than 100 entries a month keep the ids of a supplier distinct: supplier 7200, two
      // months ago, entry 5 gives 7200205. Every fourth entry covers no bills, so its total is 0.
      return {
        id: supplierId * 1000 + monthsAgo * 100 + at,
        status: [2, 3, 7, 7, 4, 5, 6][at % 7]!,
        issuedAt,
        bills: at === 1 ? Array.from({ length: 23 }, () => 1) : [[2, 1], [4], [1, 0, 3], []][at % 4]!,
      };
    }),
  ),
);

function linesOf(invoice: Invoice, bill: number) {
  return Array.from({ length: invoice.bills[bill]! }, (_, at) => {
    const item = goods[(invoice.id + bill * 3 + at) % goods.length]!;
    const weight = ((at + bill) % 5) * item.content + item.content;
    const amount = Math.round(weight * item.price * 100) / 100;
    // Nine percent, rounded to the cent: 12.34 * 9 = 111.06 becomes 111 and then 1.11.
    const taxAmount = Math.round(amount * 9) / 100;
    return {
      id: invoice.id * 1000 + bill * 100 + at,
      goodsName: item.name,
      fSupplierBillItem: invoice.id * 10 + at,
      billAmount: (amount + taxAmount).toFixed(2),
      tax: 9,
      amount: amount.toFixed(2),
      price: item.price,
      taxAmount: taxAmount.toFixed(2),
      discount: '0.00',
      weight: `${weight}${item.priceUnit}`,
      value: amount + taxAmount,
    };
  });
}

function invoiceRecord(invoice: Invoice) {
  // The sum uses value, which is still a number; the other amounts are already text for display.
  const lines = invoice.bills.flatMap((_, bill) => linesOf(invoice, bill));
  const isIssued = [3, 7].includes(invoice.status);
  return {
    id: invoice.id,
    taskCode: `FP${dayText(invoice.issuedAt).replaceAll('-', '')}${invoice.id}`,
    invoiceMoney: Number(lines.reduce((sum, { value }) => sum + value, 0).toFixed(2)),
    invoiceDateStr: dayText(invoice.issuedAt),
    status: invoice.status,
    statusStr: statuses[invoice.status],
    cTStr: timeText(invoice.issuedAt),
    invoiceNumber: isIssued ? String(26_110_000 + (invoice.id % 10_000)) : '',
    invoiceCode: isIssued ? '011002600311' : '',
  };
}

export const supplier: Handlers = {
  '/supplierInvoice/mapListInvoiceInfoWithPage': call => {
    const { invoiceMonth, statusListStr } = call.body;
    // Also stops an empty month, which startsWith would find in every date.
    if (!/^\d{4}-\d{2}$/.test(invoiceMonth)) throw new Refusal('发票月份格式不正确');
    const found = invoices(call).filter(
      ({ issuedAt, status }) =>
        dayText(issuedAt).startsWith(invoiceMonth) && (!statusListStr || status === Number(statusListStr)),
    );
    return page(found.map(invoiceRecord), call.body);
  },

  '/supplierInvoice/mapListInvoiceItemInfoWithPage': call => {
    const invoice = invoices(call).find(({ id }) => id === Number(call.body.invoiceId));
    if (!invoice) throw new Refusal('发票不存在');
    // value only serves the sum in invoiceRecord, so it is left out of the lines sent. A bill with
    // 0 lines still gets its group, with an empty itemList.
    const groups = invoice.bills.map((_, bill) => ({
      fSupplierBill: invoice.id + bill,
      itemList: linesOf(invoice, bill).map(({ value: _value, ...line }) => line),
    }));
    return page(groups, call.body);
  },
};
