import { render, screen } from '@testing-library/react-native';
import { unpaid } from './charges/ChargeTabs';
import { ReceiptTotalHeader, type ReceiptTotals } from './ReceiptTotalHeader';

const parts = { prepaid: '30.5', pendingPayments: '' };
test.each<[ReceiptTotals, string]>([
  [{}, '0单   | ￥0'],
  [{ count: 3, totalPrice: 0 }, '3单  '],
  [{ count: 3, totalPrice: '' }, '3单  '],
  [{ count: 3, totalPrice: '0.00' }, '3单   | ￥0.00'],
  [{ ContractBillAmount: parts }, '已付30.5元 丨 待付元'],
])('the totals %j read "%s"', (totalData, text) => {
  render(<ReceiptTotalHeader totalData={totalData} />);
  expect(screen.getByText(text, { normalizer: words => words })).toBeTruthy();
});

test('before an answer nobody knows the totals', () => {
  render(<ReceiptTotalHeader isKnown={false} rebate totalData={{ ContractBillAmount: parts }} />);
  expect(screen.getByText('--单 | ￥--(已分摊¥--)')).toBeTruthy();
  expect(screen.getByText('已付--元 丨 待付--元')).toBeTruthy();
});

test.each([
  ['100.00', '30.5', '69.50'],
  ['0.3', 0.1, '0.20'],
  ['1,200.5', '200', '1000.50'],
  ['100', undefined, ''],
  [null, '1', ''],
])('of %s with %s paid, %j is left', (amount, paid, left) => expect(unpaid(amount, paid)).toBe(left));
