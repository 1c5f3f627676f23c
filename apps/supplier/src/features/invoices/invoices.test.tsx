import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { answerServers } from '../../core/server/testing';
import { MonthButton } from '../../ui/MonthButton';
import type { SupplierInvoice } from './api';
import { Invoice } from './Invoice';
import { InvoiceDetailInfo } from './InvoiceDetailInfo';

jest.mock('../../core/server/postMethod');

const path = '/supplierInvoice/mapListInvoiceInfoWithPage';
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
const invoice: SupplierInvoice = {
  id: 3,
  taskCode: 'FP3',
  invoiceMoney: 1234.561,
  status: 4,
  statusStr: '已驳回',
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23) }));

test('each tab keeps its month, and only what is shown is asked for', async () => {
  const calls = answerServers({ [path]: { rows: [invoice] } });
  render(
    <PortalHost>
      <Invoice history={history} params={{}} />
    </PortalHost>,
  );
  await act(async () => {});
  expect(screen.getByText('1,234.57')).toBeTruthy();
  expect(screen.getByTestId('dismissed')).toBeTruthy();
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('tab', { name })));
  await press('待审核');
  await act(async () => screen.UNSAFE_getByType(MonthButton).props.onChange('2026-11'));
  await press('已驳回');
  await press('待审核');
  expect(calls.map(({ statusListStr, invoiceMonth }) => [statusListStr, invoiceMonth])).toEqual([
    ['', '2026-12'],
    [2, '2026-12'],
    [2, '2026-11'],
    [4, '2026-12'],
    [2, '2026-11'],
  ]);
});

test('an invoice without bills shows what it is all the same', async () => {
  answerServers({ '/supplierInvoice/mapListInvoiceItemInfoWithPage': { rows: null } });
  render(<InvoiceDetailInfo history={history} params={{ InvoiceInfo: invoice }} />);
  await act(async () => {});
  expect(screen.getByText('1234.561')).toBeTruthy();
  expect(screen.getByText('[已驳回]')).toHaveStyle({ color: '#FC6464' });
  expect(screen.getByText('暂无数据')).toBeTruthy();
});
