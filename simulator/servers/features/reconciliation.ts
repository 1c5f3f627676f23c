/*
 * Generates account statements for a supplier and answers searches on them by payment date and
 * city. Each statement follows from its position alone, apart from the supplier id in the bill
 * number, and the remainders of that position select the special cases such as acceptances, unpaid
 * parts and empty requests. The search filters first, then cuts out one page and drops the fields
 * that served only for filtering.
 */
import { type Handlers, Refusal } from '../call';
import { day } from '../state/purchaseOrders';
import { cities } from '../state/sales';
import { dayText, timeText } from '../state/wireOrders';
import { supplierState } from '../World';

const bankAcceptance = 3001;
/**
 * Acceptance statements walk through these in order and start again after the fifth.
 */
const acceptances = ['待签收', '已签收', '开票中', '退票', '待开票'];

/** Amounts are whole cents. */
function makeStatement(supplierId: number, at: number) {
  // A larger position means an older payment. Position 10 is paid 12 days ago at 12:10.
  const paidAt = day(-Math.floor(at * 1.2), 10 + (at % 8), at % 60);
  // The first three cities take turns, and each seventh statement goes to the fourth, so cities
  // needs at least four entries.
  const city = cities[at % 7 === 6 ? 3 : at % 3]!;
  const requestMoney = at % 11 === 5 ? 0 : 1999 + at * 731_203;
  // The retained and unpaid parts are rounded down and the paid part takes the rest, so the three
  // add up exactly to requestMoney. At position 10, 7314029 splits into 219420 retained, 731402
  // unpaid and 6363207 paid. When the request is 0, the retained part is 0 too and balancePayList
  // stays empty.
  const balanceMoney = Math.floor(requestMoney * 0.03);
  const unPaidMoney = at % 5 === 0 ? Math.floor(requestMoney * 0.1) : 0;
  const money = requestMoney - balanceMoney - unPaidMoney;
  // True for positions 1, 5, 9 and so on. Dividing such a position by four and rounding down gives
  // 0, 1, 2, which picks the acceptance state without gaps.
  const isAcceptance = at % 4 === 1;
  const settlementMethodName = isAcceptance ? '银行承兑汇票' : '银行转账';
  // The second invoice takes the odd cent: 1464405 is split into 732202 and 732203.
  const half = Math.floor(requestMoney / 2);
  return {
    ...city,
    paidAt,
    requestMoney,
    money,
    balanceMoney,
    unPaidMoney,
    payDate: timeText(paidAt),
    settlementMethod: isAcceptance ? bankAcceptance : 1001,
    settlementMethodName,
    acceptStatusName: isAcceptance ? acceptances[Math.floor(at / 4) % acceptances.length] : '',
    acceptRemark: isAcceptance && at % 8 === 5 ? '开户行信息有误，请核对后联系采购重新开具承兑汇票' : '',
    billNo: isAcceptance ? `1${String(supplierId).padStart(9, '0')}${String(at).padStart(20, '0')}` : '',
    closeDate: isAcceptance ? dayText(day(180 - at)) : '',
    rptReqpayInvoices: [half, requestMoney - half].map((part, index) => ({
      invoiceNum: String(26_110_000 + at * 10 + index),
      invoiceDate: dayText(day(-at - 20)),
      invoiceCode: '011002600311',
      invoiceMoney: part + 50_000,
      money: part,
      invoiceTypeName: index ? '增值税普通发票' : '增值税专用发票',
    })),
    rptReqpayHoldRepayList: [
      {
        cityName: city.cityName,
        money,
        payDate: dayText(paidAt),
        docStatusName: '付款成功',
        settlementMethodName,
      },
    ],
    balancePayList: balanceMoney
      ? [
          {
            docId: 900_000 + at,
            docMoney: balanceMoney,
            money: balanceMoney,
            ...(at % 2 && {
              remark: '12月品质扣款',
              typeName: '供应商罚款',
              entruster: '北京泽沃供应链管理有限公司',
              corpOperatorName: '泽沃（廊坊）农产品有限公司',
              sourceCityName: city.cityName,
            }),
          },
        ]
      : [],
  };
}

/** More than two months of statements. The last 30 days fit on one page of 50, as for real suppliers. */
const statements = supplierState(supplierId =>
  Array.from({ length: 64 }, (_, at) => makeStatement(supplierId, at)),
);

export const supplier: Handlers = {
  '/accountStatement/list': call => {
    const { page, pageSize, payDateSt, payDateEt, cityId } = call.body;
    // The comparison is negated so that a missing or unreadable date, which becomes NaN, is
    // refused too.
    if (!(Number(payDateSt) < Number(payDateEt))) throw new Refusal('请选择正确的付款日期');
    const found = statements(call).filter(statement => {
      // The bounds are in seconds, while getTime counts milliseconds. The start is included and
      // the end is not, so adjoining periods do not share a statement.
      const paidAt = statement.paidAt.getTime() / 1000;
      return (
        paidAt >= Number(payDateSt) &&
        paidAt < Number(payDateEt) &&
        (!cityId || statement.cityId === Number(cityId))
      );
    });
    // Pages count from 1, so page 2 with a size of 50 starts at index 50.
    const start = (Number(page) - 1) * Number(pageSize);
    return found
      .slice(start, start + Number(pageSize))
      .map(({ paidAt: _, cityId: _city, ...shown }) => shown);
  },

  '/accountStatement/noti': ({ supplierId }) => ({
    hasWaitSignNoti: supplierId < 7200,
    hasSignedNoti: supplierId < 7200,
  }),
};
