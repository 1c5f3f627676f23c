/*
 * Tests the order tab as a user meets it: sub-tabs are pressed by their label, and the host's
 * lifecycle calls are made by hand through the `page` ref. Server and usage tracking are replaced
 * by mocks, whose recorded calls are what the tests mostly compare. Each test starts with the tab
 * freshly rendered and appeared once, so the first load of orders is already recorded. Time is
 * faked, which makes durations exact and lets a test decide when timers run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { api } from '../../core/server/api';
import { tracking } from '../../core/usage/tracking';
import { OrderTabPage } from './OrderTabPage';
import { toBooked } from './subList';

// Jest moves these mocks above the imports, so the page gets them instead of the real modules.
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn(), page: jest.fn() } }));
jest.mock('../../core/server/api', () => ({
  api: Object.fromEntries(
    ['listSupOrder', 'listWareHouseCoordsByCity', 'listInstockCountWithPage', 'bookingOrder'].map(name => [
      name,
      jest.fn(),
    ]),
  ),
}));

/**
 * A whole second, so that rounding down loses nothing at the start.
 */
const start = new Date('2026-12-22T06:00:00');
const push = jest.fn();
const page = createRef<LifeCycle>();
/**
 * Runs the page's zero-delay timers, such as the one that moves the pager, and the updates that
 * follow.
 */
const settle = () => act(async () => jest.advanceTimersByTime(1000));
const choose = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));
/**
 * The filter of each order request, in the order of the calls.
 */
const orderLoads = () => jest.mocked(api.listSupOrder).mock.calls.map(([filter]) => filter);

// The clock must be faked before rendering, because the page notes its start time while it is
// first drawn.
beforeEach(async () => {
  jest.useFakeTimers({ now: start });
  jest.clearAllMocks();
  for (const call of Object.values(api)) jest.mocked(call).mockResolvedValue([]);
  const noop = () => {};
  render(<OrderTabPage ref={page} history={{ push } as never} showCityView={noop} changeTab={noop} />, {
    wrapper: PortalHost,
  });
  // Parameters without a `page` neither move the pager nor load again.
  await act(async () => page.current?.componentDidAppear?.({ switchTab: true }));
});
afterEach(() => {
  jest.useRealTimers();
});

test('choosing a sub-tab reports the click, loads the list and shows its icon', async () => {
  await choose('待入库');
  await choose('异常订单');
  expect(screen.queryByRole('button', { name: /说明|搜索|导出|日期/ })).toBeNull();
  await choose('待确认');
  // The first entry is the load on mounting. Going back to 待确认 asks the server again, hence the
  // repeated filter at the end.
  expect(orderLoads()).toEqual([
    { itemStatus: 1 },
    { itemStatus: 2 },
    { exceptionStatus: 1 },
    { itemStatus: 1 },
  ]);
  fireEvent.press(screen.getByLabelText('规则说明'));
  expect(screen.getByText('确认超时')).toBeTruthy();
  // Three clicks come from the sub-tabs, the fourth from opening the rules.
  expect(jest.mocked(tracking.click).mock.calls.flat()).toEqual([
    'n.4012.8634.0',
    'n.4012.8636.0',
    'n.4012.8632.0',
    'n.4279.8216.0',
  ]);
  await choose('预约送货');
  fireEvent.press(screen.getByLabelText('搜索'));
  expect(push).toHaveBeenCalledWith('SearchOrderGoods');
  // The user may have booked a delivery there, so the list loads again.
  await act(async () => page.current?.componentDidAppear?.());
  // Once for choosing the sub-tab and once for coming back.
  expect(api.bookingOrder).toHaveBeenCalledTimes(2);
});

// Choosing a sub-tab reports nothing by itself. The first report counts from 0 to 5 seconds.
// Coming back at 60 restarts the count, and 67.9 is rounded down to 67, which leaves 7.
test('leaving the tab reports how long the list was shown, and the list before it', async () => {
  jest.setSystemTime(start.getTime() + 5_000);
  await choose('待入库');
  expect(tracking.page).not.toHaveBeenCalled();
  page.current?.componentDidDisappear?.();
  jest.setSystemTime(start.getTime() + 60_000);
  await act(async () => page.current?.componentDidAppear?.());
  jest.setSystemTime(start.getTime() + 67_900);
  page.current?.componentDidDisappear?.();
  expect(jest.mocked(tracking.page).mock.calls).toEqual([
    ['Storage', { sapp_page_source: '', sapp_duration: 5 }],
    ['Storage', { sapp_page_source: 'Storage', sapp_duration: 7 }],
  ]);
});

// Exactly one call shows that the missed load is made up for and not doubled.
test('a list that is told to load before it is mounted loads once it is', async () => {
  await act(async () => page.current?.componentDidAppear?.({ switchTab: true, page: 3 }));
  await settle();
  expect(api.listInstockCountWithPage).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('选择日期')).toBeTruthy();
});

test('the shown list loads again when the user comes back', async () => {
  await choose('待入库');
  await act(async () => page.current?.componentDidAppear?.());
  // Mounting, choosing and coming back make one request each.
  expect(orderLoads()).toEqual([{ itemStatus: 1 }, { itemStatus: 2 }, { itemStatus: 2 }]);
});

// Page 0 is shown already, so the load on mounting is the only one.
test('opening the orders from the home loads them once', async () => {
  await act(async () => page.current?.componentDidAppear?.({ switchTab: true, page: 0 }));
  await settle();
  expect(orderLoads()).toEqual([{ itemStatus: 1 }]);
});

test('a screen can close with a result that shows the booked deliveries', async () => {
  await choose('预约送货');
  await act(async () => page.current?.componentReceiveResult?.(toBooked as never));
  // Choosing the sub-tab asks for type 2; the result then switches the list to type 1.
  expect(jest.mocked(api.bookingOrder).mock.calls).toEqual([[{ type: 2 }], [{ type: 1 }]]);
});
