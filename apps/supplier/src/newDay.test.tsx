/*
 * Checks that screens left open over midnight ask for the new day's data instead of keeping the
 * dates of their first render. Each case draws a screen on the evening of 31 December, moves the
 * clock to the next morning and loads again by a pull or, without a list to pull, by appearing.
 * Then the request and, where given, the date on screen must belong to the new day.
 */
import { act, render, screen } from '@testing-library/react-native';
import { host, type LifeCycle, type Screen } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { RefreshControl } from 'react-native';
import { answerServers } from './core/server/testing';
import { BillManager } from './features/bills/BillManager';
import { SupplierPunish } from './features/fines/SupplierPunish';
import { Invoice } from './features/invoices/Invoice';
import { AlreadyToWareHouse } from './features/orders/AlreadyToWareHouse';
import { Receipt } from './features/receipts/Receipt';
import { HistoryServiceReceipt } from './features/receipts/service/HistoryServiceReceipt';
import { SettlementServiceReceipt } from './features/receipts/service/SettlementServiceReceipt';
import { Reconciliation } from './features/reconciliation/Reconciliation';
import { Visit } from './features/visits/Visit';

jest.mock('./core/server/postMethod');
jest.mock('./core/server/clients');
jest.mock('./core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

/**
 * A time without a zone is read as local time, like the faked clock below.
 */
const seconds = (time: string) => new Date(time).getTime() / 1000;

afterEach(() => jest.useRealTimers());

// Columns: title, screen, fields that a request must hold, and the date to be seen, or null where
// none is checked. Spans move as a whole: 26 December to 1 January is seven days with both ends.
test.each<[string, Screen, object, RegExp | null]>([
  ['已入库', AlreadyToWareHouse, { gteInstockTimeStr: '2026-12-26', lteInstockTimeStr: '2027-01-01' }, null],
  [
    '入库单',
    Receipt,
    { gteInstockTimeStr: '2026-12-26', lteInstockTimeStr: '2027-01-01' },
    /26~2027\/01\/01/,
  ],
  ['供应商罚款', SupplierPunish, {}, /^12\/2-1\/1$/],
  ['对账单', Reconciliation, { payDateSt: seconds('2026-12-02T00:00:00') }, /至 2027-01-01/],
  ['发票', Invoice, { invoiceMonth: '2027-01' }, null],
  ['历史服务单', HistoryServiceReceipt, {}, /^2027年01月$/],
  ['结算服务单', SettlementServiceReceipt, { startTime: '2027-01-01' }, /- 2027-01-01/],
  ['我的拜访', Visit, { visitDate: '2027-01-01' }, null],
  ['账单', BillManager, { billDateLtStr: '2027-01-02' }, null],
])('%s left open overnight loads the new day and shows its date', async (_name, Shown, asked, named) => {
  // Eleven hours pass until the second load, and day, month and year all change, so month screens
  // are tested too.
  jest.useFakeTimers({ now: new Date('2026-12-31T20:00:00') });
  host.ZVRNStorage = { getItem: async () => '1', getItems: jest.fn(), setItem: jest.fn() };
  const calls = answerServers({ '': null });
  const ref = createRef<LifeCycle & { refresh?: () => void }>();
  // Some screens load through the life cycle, others through refresh; the optional calls serve
  // both.
  const appear = () =>
    act(async () => {
      ref.current?.componentDidAppear?.();
      ref.current?.refresh?.();
    });
  render(<Shown ref={ref} history={{}} params={{}} />, { wrapper: PortalHost });
  await appear();
  jest.setSystemTime(new Date('2027-01-01T07:00:00'));
  // Emptied in place, as later requests are added to this same array; last evening's must not
  // count.
  calls.length = 0;
  // The query gives an empty array where there is no pull control, which leaves list undefined.
  const [list] = screen.UNSAFE_queryAllByType(RefreshControl);
  if (list) await act(async () => list.props.onRefresh());
  else await appear();
  // Other requests and further fields are allowed.
  expect(calls).toContainEqual(expect.objectContaining(asked));
  if (named) expect(screen.getAllByText(named)).toBeTruthy();
});
