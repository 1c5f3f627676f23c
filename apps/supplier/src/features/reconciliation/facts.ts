/*
 * Turns a statement and its documents into label and value pairs for the detail screen, in the
 * order in which they are shown. Amounts are converted from cents to yuan here. Most fields keep
 * their line even when empty; those passed through filled lose it.
 */
import { centsToYuan } from '../../core/format/decimals';
import type { Fact } from '../../ui/Facts';
import { isAcceptance } from './acceptance';
import type { AccountStatement, PayableInvoice, Payment, WriteOff } from './api';

/**
 * Drops null, undefined and the empty string. The number 0 stays, since it is a real value.
 */
const filled = (facts: Fact[]) => facts.filter(([, value]) => value != null && value !== '');

export const headFacts = (statement: AccountStatement): Fact[] => [
  ['城市: ', statement.cityName],
  ['付款时间: ', statement.payDate],
  ['结算方式: ', statement.settlementMethodName],
  ...(isAcceptance(statement) ? acceptanceFacts(statement) : []),
];

/**
 * The face amount is the statement's paid amount: money 1500 gives 15.00. headFacts can call this
 * function although it is defined later, because the call happens after the module has loaded.
 */
const acceptanceFacts = (statement: AccountStatement): Fact[] => [
  ['银承票号: ', statement.billNo],
  ['日期: ', statement.closeDate],
  ['票面金额: ', centsToYuan(statement.money)],
  ['承兑状态: ', statement.acceptStatusName],
  ...filled([['备注: ', statement.acceptRemark]]),
];

/**
 * Two amounts of one invoice: with invoiceMoney 5000 and money 1999, the total reads 50.00 and the
 * city's part 19.99.
 */
export const invoiceFacts = (invoice: PayableInvoice): Fact[] => [
  ['发票号码: ', invoice.invoiceNum],
  ['开票日期: ', invoice.invoiceDate],
  ['发票代码: ', invoice.invoiceCode],
  ['总金额: ', centsToYuan(invoice.invoiceMoney)],
  ['城市金额: ', centsToYuan(invoice.money)],
  ['发票类型: ', invoice.invoiceTypeName],
];

export const paymentFacts = (payment: Payment): Fact[] => [
  ['城市: ', payment.cityName],
  ['付款金额: ', centsToYuan(payment.money)],
  ['付款日期: ', payment.payDate],
  ['单据状态: ', payment.docStatusName],
  ['结算方式: ', payment.settlementMethodName],
];

/** Empty fields of a write-off get no line. */
export const writeOffFacts = (writeOff: WriteOff): Fact[] => [
  ['单据ID: ', writeOff.docId],
  ['单据金额: ', centsToYuan(writeOff.docMoney)],
  ['核销金额: ', centsToYuan(writeOff.money)],
  ...filled([
    ['备注: ', writeOff.remark],
    ['核销类型:', writeOff.typeName],
    ['委托方: ', writeOff.entruster],
    ['受托方: ', writeOff.corpOperatorName],
    ['费用管理城市: ', writeOff.sourceCityName],
  ]),
];
