/*
 * Answers the calls about a supplier's loan: balance, contracts, daily movements, daily interest
 * and the application. Balance and contracts come from the loan state, while the daily figures are
 * computed from the day of the month and so stay the same between calls. Both daily lists take
 * their dates from daysOf, which refuses an unknown contract.
 */
import { type Call, type Handlers, page, Refusal } from '../call';
import { apply, loans } from '../state/loans';
import { dayText } from '../state/wireOrders';

/** The days of a month on which the contract was running, newest first. */
function daysOf(call: Call): Date[] {
  const { contractNo, year, month } = call.body;
  const contract = loans(call).contracts.find(one => one.contractNo === contractNo);
  if (!contract) throw new Refusal('借款合同不存在');
  // Day 0 of the following month is the last day of the wanted one: year 2024 and month 2 give 29
  // days.
  const [at, days] = [Number(month) - 1, new Date(Number(year), Number(month), 0).getDate()];
  // Counts down from the last day. The contract's from is included and its to is not, so a month
  // outside the term gives an empty list.
  return Array.from({ length: days }, (_, index) => new Date(Number(year), at, days - index)).filter(
    date => date >= contract.from && date < contract.to,
  );
}

export const supplier: Handlers = {
  '/fiDfmSupLoan/getFiBalanceAndRate': call => ({ fiBalance: loans(call).balance, rateOfDay: '0.035%' }),

  '/fiDfmSupLoan/listContractWithPage': call =>
    loans(call).contracts.map(({ contractNo }) => ({ contractNo })),

  '/fiDfmSupLoan/listDfmBalanceWithPage': call => {
    const rows = daysOf(call).map(date => {
      // The figures hang on the day alone: day 10 has a loan of 15100.5, a refund of 20, a
      // repayment of 11850 and an end balance of 197072.5.
      const of = date.getDate();
      return {
        cTStr: dayText(date),
        loanMoneyStr: of % 3 === 0 ? '0' : `${12_000 + of * 310}.5`,
        refundMoneyStr: of % 5 === 0 ? '20' : '0',
        repayMoneyStr: of % 2 === 0 ? String(9800 + of * 205) : '0',
        endBalanceStr: String(186_000 + of * 1107.25),
        depositBalanceStr: '15000.00',
      };
    });
    return page(rows, call.body);
  },

  '/fiDfmSupLoan/listDfmInterestSettlementWithPage': call =>
    page(
      daysOf(call).map(date => ({
        cTStr: dayText(date),
        moneyStr: (65 + date.getDate() * 0.385).toFixed(3),
      })),
      call.body,
    ),

  '/fiDfmSupLoan/applySupplierLoan': apply,

  '/supplierContract/mapContractInfo': ({ supplierId }) => ({
    supplierName: '北京绿源蔬菜配送有限公司',
    fCategory1Str: '蔬菜,水果,禽蛋',
    // A supplier who has signed the loan's agreements needn't do so again.
    isView: supplierId !== 7203,
  }),
};
