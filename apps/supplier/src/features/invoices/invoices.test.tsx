/*
 * Tests the invoice pages against answers made up per server path. Each test renders a page or a
 * part of it, lets the pending requests settle inside act, and then reads the labelled values from
 * the screen with readFacts. The shared invoice and the fixed date make the expected texts and
 * months predictable.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { FlatList } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { MonthButton } from '../../ui/MonthButton';
import { readFacts } from '../../ui/testing';
import type { SupplierInvoice } from './api';
import { Invoice } from './Invoice';
import { InvoiceBill } from './InvoiceBill';
import { InvoiceDetailInfo } from './InvoiceDetailInfo';

jest.mock('../../core/server/postMethod');

const path = '/supplierInvoice/mapListInvoiceInfoWithPage';
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
/**
 * Status 4 is what leads to the 'dismissed' stamp and the colour #FC6464 expected below. The
 * amount has three decimals so that rounding shows.
 */
const invoice: SupplierInvoice = {
  id: 3,
  taskCode: 'FP3',
  invoiceMoney: 1234.561,
  status: 4,
  statusStr: '已驳回',
  invoiceDateStr: '2026-12-21',
  cTStr: '2026-12-20',
  invoiceNumber: '04417',
  invoiceCode: '1100',
};

// Months count from 0 in this constructor, so 11 is December and a tab without a chosen month asks
// for 2026-12.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23) }));

test('each tab keeps its month, and only the open tab loads', async () => {
  const calls = answerServers({ [path]: { rows: [invoice] } });
  render(
    <PortalHost>
      <Invoice history={history} params={{}} />
    </PortalHost>,
  );
  // An empty async act lets the answer of the first request arrive and render before anything is
  // read.
  await act(async () => {});
  // The list rounds the amount up to the cent, 1234.561 to 1,234.57, whereas the detail page in
  // the next test shows it as it came.
  expect(readFacts()).toMatchObject({
    发票编号: 'FP3',
    发票金额: '1,234.57 元',
    生成发票时间: '2026-12-21',
  });
  expect(screen.getByTestId('dismissed')).toBeTruthy();
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('tab', { name })));
  await press('待审核');
  await act(async () => screen.UNSAFE_getByType(MonthButton).props.onChange('2026-11'));
  await press('已驳回');
  await press('待审核');
  // The first call has an empty status because fetchInvoices sends '' for 0. The tab with status 2
  // loads December, then November once that is picked. The tab with status 4 still asks for
  // December, and going back to status 2 asks for November again.
  expect(calls.map(({ statusListStr, invoiceMonth }) => [statusListStr, invoiceMonth])).toEqual([
    ['', '2026-12'],
    [2, '2026-12'],
    [2, '2026-11'],
    [4, '2026-12'],
    [2, '2026-11'],
  ]);
});

test('an invoice without bills still shows its own data', async () => {
  // With null rows the page can take its facts only from the InvoiceInfo parameter.
  answerServers({ '/supplierInvoice/mapListInvoiceItemInfoWithPage': { rows: null } });
  render(<InvoiceDetailInfo history={history} params={{ InvoiceInfo: invoice }} />);
  await act(async () => {});
  expect(readFacts()).toMatchObject({
    发票编号: 'FP3',
    发票金额: '1234.561',
    生成时间: '2026-12-20',
    发票号码: '04417',
    发票代码: '1100',
    开票日期: '2026-12-21',
  });
  expect(screen.getByText('[已驳回]')).toHaveStyle({ color: '#FC6464' });
  expect(screen.getByText('暂无数据')).toBeTruthy();
});

test('a bill whose lines come on two pages keeps the first ones', async () => {
  const bills = Array.from({ length: 20 }, (_, at) => ({ fSupplierBill: at, itemList: [{ id: at }] }));
  answerServers({
    '/supplierInvoice/mapListInvoiceItemInfoWithPage': ({ page }: { page: number }) => ({
      rows: page === 1 ? bills : [{ fSupplierBill: 19, itemList: [{ id: 20 }] }],
    }),
  });
  render(<InvoiceDetailInfo history={history} params={{ InvoiceInfo: invoice }} />);
  await act(async () => {});
  await act(async () => void fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', {}));
  // The 20 entries of page 1 and the one of page 2 make 21. If the second part of bill 19 replaced
  // the first, there would be 20.
  expect(screen.UNSAFE_getByType(FlatList).props.data).toHaveLength(21);
});

test('a bill of an invoice shows the figures of each line', () => {
  const line = {
    id: 1,
    goodsName: '番茄',
    fSupplierBillItem: 31,
    billAmount: 90,
    tax: 9,
    amount: 100,
    price: 2.5,
    taxAmount: 8.26,
    discount: 10,
    weight: 40,
  };
  render(<InvoiceBill bill={{ fSupplierBill: 7, itemList: [line] }} />);
  expect(readFacts()).toMatchObject({
    账单ID: '7',
    番茄: '账单行 ID：31',
    '账单行 ID': '31',
    账单金额: '￥90',
    税率: '9%',
    总金额: '100',
    单价: '2.5',
    税额: '8.26',
    折扣金额: '10',
    数量: '40',
  });
});
