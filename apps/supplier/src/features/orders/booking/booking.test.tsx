/*
 * Renders the booking screens on a faked server and checks what they show, what they send and
 * where they lead. The builders `line`, `order` and `booking` make server records, `orders` hands
 * them to a screen as the answer to a load, and the tests then press, type and read. An answer
 * made with `pending` is held back, so that a test can act while a request is running. Calls of
 * the mocks are cleared before each test, but an answer that was set stays until it is replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host, type LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { putInViews, tapTwice, thing, touchCounts } from '@zv/phone/src/testing';
import { createRef } from 'react';
import { FlatList } from 'react-native';
import { api } from '../../../core/server/api';
import { orderNodeService } from '../../../core/server/orderNodeService';
import { turnPage } from '../../../core/server/telling';
import { sessionStores } from '../../../core/session/sessionStores';
import { readFacts } from '../../../ui/testing';
import { unansweredWords } from '../../../ui/useSubmit';
import type { SubListHandle } from '../subList';
import { AlreadyRow } from './AlreadyRows';
import type { BookingOrderItem, DeliveryBooking, WaitBookingOrder } from './api';
import { Barcode, QrCode } from './Codes';
import { DeliverySignIn } from './DeliverySignIn';
import { OrderGoodsList } from './OrderGoodsList';
import { ReservationPort } from './ReservationPort';
import { SearchOrderGoods } from './SearchOrderGoods';
import * as waitRows from './WaitRows';

jest.mock('../../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
// The code between the screens and these four functions stays real, `accepted` and `taken`
// included, so the answers in the tests must look like raw server answers.
jest.mock('../../../core/server/api', () => ({
  api: {
    bookingOrder: jest.fn(),
    bookingCancel: jest.fn(),
    preOccupyWarehousePort: jest.fn(),
    createReservationOrders: jest.fn(),
  },
}));
jest.mock('../../../core/server/orderNodeService', () => ({
  orderNodeService: { signinFromApp: jest.fn() },
}));

const place = { id: 8, lat: '39.90', lng: '116.3', name: '一号仓', address: '东门内200米' };

/**
 * The amounts fit together: 30 ordered, 10 booked, 20 left to book. Changing one of them through
 * `more` leaves the others as they are.
 */
const line = (more: Partial<BookingOrderItem> = {}) =>
  ({
    fProcurementOrder: 1,
    fProcurementItem: 11,
    skuId: 7,
    skuName: '番茄',
    skuUnit: '斤',
    expectWeight: 30,
    poiWeight: 10,
    bookingWeight: 20,
    isWeight: 1,
    lastPrice: 0,
    globalWarehouse: 8,
    ...more,
  }) as BookingOrderItem;

const order = (more: Partial<WaitBookingOrder> = {}): WaitBookingOrder => ({
  fProcurementOrder: 1,
  bType: 1,
  warehouseName: '一号仓',
  globalWarehouse: 8,
  wareHouse: place,
  arrivalTimeStr: '2026-12-23 06:00',
  procurementOrderItemList: [line()],
  ...more,
});

const booking = (bookId: number, bookType = 1, more: Partial<DeliveryBooking> = {}): DeliveryBooking => {
  // The line goes without its order's id, as the server sends it. The 5 that the screens show can
  // come only from the entry in `poList`.
  const { fProcurementOrder: _, ...booked } = line({ bookType, fProcurementItem: bookId });
  const poList = [{ fProcurementOrder: 5, bTypeStr: '补采', procurementOrderItemList: [booked as never] }];
  return {
    bookId,
    receivingStartTimeStr: '2026-12-23 07:00',
    warehouseName: '一号仓',
    receivingPort: `${bookId}号口`,
    bookAmount: 25,
    globalWarehouse: 8,
    wareHouse: place,
    poList,
    ...more,
  };
};

const history = { push: jest.fn(), goBack: jest.fn() };
const orders = jest.mocked(api.bookingOrder);
const cancel = jest.mocked(api.bookingCancel);
/** Presses the last element with this text, or the one at an index. */
const press = (text: string, at = -1) =>
  act(async () => {
    fireEvent.press(screen.getAllByText(text).at(at)!);
  });

/** A promise that the test resolves with `answer`. */
function pending() {
  // The promise runs its callback at once, so `answer` is the real `resolve` before it is handed
  // out.
  let answer: (data: unknown) => void = () => {};
  const promise = new Promise(resolve => {
    answer = resolve;
  });
  return { promise: promise as Promise<never>, answer: (data: unknown) => act(async () => answer(data)) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({ passportPhone: '13800000001' });
});

afterEach(() => jest.useRealTimers());

describe('预约送货', () => {
  const list = createRef<SubListHandle>();
  const changeTab = jest.fn();

  // Shows that the list asks for nothing until `initAndRefresh` is called, then loads it. The same
  // answer serves later loads until a test replaces it.
  async function open(...loaded: unknown[]) {
    orders.mockResolvedValue(loaded);
    render(<OrderGoodsList ref={list} history={history as never} changeTab={changeTab} />, {
      wrapper: PortalHost,
    });
    expect(orders).not.toHaveBeenCalled();
    expect(screen.getByText('加载中…')).toBeTruthy();
    await act(async () => list.current?.initAndRefresh?.());
  }

  test('the selected lines and amounts are handed to the screen where a port is chosen', async () => {
    await open(order());
    await press('订单ID 1');
    expect(readFacts()).toMatchObject({
      '订单ID 1': '一号仓',
      东门内200米: '2026-12-23 06:00送货',
      '7-番茄': '单价: 0',
      单价: '0',
      订单量: '30斤',
      已预约量: '10',
      称重类型: '生鲜',
    });
    const button = screen.getByRole('button', { name: '预约' });
    expect(button).toBeDisabled();
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    // Typed key by key, as on a phone. Digits after the point are ignored.
    const field = () => screen.getByLabelText('番茄未预约量');
    fireEvent.changeText(field(), '');
    // The input is looked up anew for each key, since the next text builds on the value just
    // drawn. If the field dropped the point at once, the 7 would arrive as 127.
    for (const key of '12.7') fireEvent.changeText(field(), field().props.value + key);
    expect(field().props.value).toBe('12');
    fireEvent.press(button);
    const [route, params, options] = history.push.mock.calls[0]!;
    expect([route, options]).toEqual(['ReservationPort', { componentName: 'SupplierNew' }]);
    expect(params).toMatchObject({ globalWarehouseId: 8, warehouseName: '一号仓', amount: 12 });
    expect(params.skuList).toMatchObject([{ poiId: 11, amount: '12' }]);
  });

  // Of 20 that could be booked, 12 are booked, so 8 remain. A tab that still shows 20 goes down to
  // min(20, 8) = 8 and loses its tick. One that has already loaded the 8 stays at min(8, 8) = 8
  // and keeps it; taking off the 12 again would give -4 and drop the line.
  test.each([
    ['doesn’t reload', 20, true],
    ['has reloaded during the booking', 8, false],
  ])(
    'what is booked in the search can’t be booked again in the tab, even when that %s',
    async (_, bookingWeight, losesTick) => {
      await open(order({ procurementOrderItemList: [line({ bookingWeight })] }));
      await press('订单ID 1');
      fireEvent.press(screen.getAllByRole('checkbox')[1]!);
      // Rendering the port screen makes `screen` stand for that one, so the queries of the tab are
      // kept here.
      const tab = screen;
      jest.setSystemTime(new Date(2026, 11, 22, 7));
      const port = { receivePortId: 1, beginStr: '8:00' };
      jest.mocked(api.preOccupyWarehousePort).mockResolvedValue({ usableReceivePortList: [port] });
      jest.mocked(api.createReservationOrders).mockResolvedValue(null);
      // `oriReservations` is what could be booked when the line was chosen. `withoutBooked` takes
      // the 12 from it, not from the list's present amount.
      const skuList = [{ poiId: 11, skuId: 7, amount: '12', oriReservations: 20 }];
      const params = { skuList, globalWarehouseId: 8 };
      render(<ReservationPort history={history as never} params={params} />);
      await act(async () => {});
      await press('预约');
      expect(tab.getByLabelText('番茄未预约量').props.value).toBe('8');
      expect(tab.getByRole('button', { name: '预约' }).props.accessibilityState.disabled).toBe(losesTick);
    },
  );

  test('when less can be booked than before, a typed amount stays if it fits; otherwise the user is told', async () => {
    await open(order());
    await press('订单ID 1');
    const field = () => screen.getByLabelText('番茄未预约量');
    fireEvent.changeText(field(), '5');
    const told = '可预约量有变化，请重新选择：番茄';
    // The typed 5 fits into 17 and stays, but not into 4, which replaces it.
    for (const [bookingWeight, shown] of [
      [17, '5'],
      [4, '4'],
    ] as const) {
      // In the second round this proves that the change to 17 went by without a message.
      expect(screen.queryByText(told)).toBeNull();
      orders.mockResolvedValue([order({ procurementOrderItemList: [line({ bookingWeight })] })]);
      await act(async () => list.current?.initAndRefresh?.());
      expect(field().props.value).toBe(shown);
    }
    expect(screen.getByText(told)).toBeTruthy();
  });

  describe('a tick that is lost while the user changes sub-tabs on a slow network', () => {
    const told = () => screen.queryByText('可预约量有变化，请重新选择：番茄') !== null;
    const less = [order({ procurementOrderItemList: [line({ bookingWeight: 4 })] })];
    // `void` keeps `act` from waiting for the load, which doesn't end until the test answers it.
    const load = () => act(async () => void list.current?.initAndRefresh?.());
    let reload = pending();

    beforeEach(async () => {
      reload = pending();
      await open(order());
      // The order of these steps matters: the tick is set on the list of 20, then the slow load
      // starts, and the page turns while it is running.
      fireEvent.press(screen.getAllByRole('checkbox')[0]!);
      orders.mockReturnValue(reload.promise);
      await load();
      turnPage();
    });

    test('is told on the list, also if two loads were running', async () => {
      turnPage();
      // Both loads wait for the same promise, so one answer ends the two.
      await load();
      await reload.answer(less);
      expect(told()).toBe(true);
    });

    test('is told as soon as the user returns', async () => {
      await reload.answer(less);
      expect(told()).toBe(false);
      turnPage();
      // This load gets no answer, so the message must come with the return itself, not with new
      // data.
      orders.mockReturnValue(pending().promise);
      await load();
      expect(told()).toBe(true);
    });
  });

  test('a delivery that mixes standard and fresh goods is refused, and its orders open', async () => {
    const fresh = order({ fProcurementOrder: 2, procurementOrderItemList: [line({ fProcurementOrder: 2 })] });
    const standard = order({ procurementOrderItemList: [line({ isWeight: 0 })] });
    // The third order isn't ticked and stays closed, which is why two lines, not three, show their
    // type below.
    await open(standard, fresh, order({ fProcurementOrder: 3 }));
    const boxes = screen.getAllByRole('checkbox');
    for (const box of boxes.slice(0, 2)) await act(async () => fireEvent.press(box));
    await press('预约');
    expect(screen.getByText('标品、生鲜不能同时预约')).toBeTruthy();
    expect(screen.getAllByText(/称重类型/)).toHaveLength(2);
    expect(history.push).not.toHaveBeenCalled();
  });

  test('an empty record in place of a list counts as an empty list', async () => {
    await open();
    orders.mockResolvedValue({} as never);
    await act(async () => list.current?.initAndRefresh?.());
    expect(screen.getByText('暂无数据')).toBeTruthy();
  });

  test('a late answer for the other view is dropped, and a refused load leaves the list', async () => {
    await open(order());
    const booked = pending();
    orders.mockReturnValueOnce(booked.promise);
    await press('已预约');
    expect([list.current?.currentPagePath, changeTab.mock.calls]).toEqual([
      'AlreadyBooked',
      [['Appointment']],
    ]);
    await press('待预约');
    // Arrives after the view has changed back. If it were taken, a booking would replace the
    // orders.
    await booked.answer([booking(1)]);
    expect(screen.getByText('订单ID 1')).toBeTruthy();
    orders.mockResolvedValueOnce({ ret: 0, error: { msg: '系统繁忙' } });
    await act(async () => list.current?.initAndRefresh?.());
    expect(screen.getByText('订单ID 1')).toBeTruthy();
  });

  test('a booked delivery shows the buttons that its type allows, and each line with its order', async () => {
    await open();
    orders.mockResolvedValue([booking(1, 4)]);
    await press('已预约');
    await press('预约单ID: 1');
    expect(screen.getByText('RDC预约')).toBeTruthy();
    expect(screen.queryByText('取消预约')).toBeNull();
    // The 25 belongs to the delivery and the 20 to its line, so a mix-up of the two would show.
    expect(readFacts()).toMatchObject({
      预约时间: '2026-12-23 07:00送货',
      '一号仓-1号口': '东门内200米',
      25: '预约量',
      补采: '订单ID: 5',
      '订单ID: 5': '7-番茄',
      订单量: '30斤',
      已预约量: '10',
      预约量: '20',
    });
    await press('预约码');
    for (const text of ['预约时间: 2026-12-23 07:00', '仓库名称: 一号仓', '预约单ID:1'])
      expect(screen.getByText(text)).toBeTruthy();
    const codes = [screen.UNSAFE_getByType(QrCode), screen.UNSAFE_getByType(Barcode)];
    expect(codes.map(({ props }) => props.value)).toEqual(['1', '1']);
    // The view with the codes writes the id without a space after the colon, the list with one,
    // which keeps the presses apart.
    await press('预约单ID:1');
    const markLocation = jest.fn();
    host.SCMMapMarker = { markLocation };
    fireEvent.press(screen.getByRole('link', { name: /东门/ }));
    expect(markLocation).toHaveBeenCalledWith(39.9, 116.3, '一号仓', '东门内200米', null, 'off');
  });

  // The last column counts the buttons that can be pressed before the new list arrives. After a
  // refusal the booking stands, so both steps stay on offer. After a lost answer it may or may not
  // be cancelled, so neither is.
  test.each([
    ['a success without data', () => Promise.resolve(null), '取消预约成功', 0],
    ['a refusal', () => Promise.resolve({ ret: -1 }), null, 2],
    ['a lost answer', () => Promise.reject({ isUnanswered: true }), unansweredWords, 0],
  ])('cancelling asks first, and loads the list again after %s', async (_, answer, message, steps) => {
    await open();
    orders.mockResolvedValue([booking(1)]);
    await press('已预约');
    await press('取消预约');
    expect(cancel).not.toHaveBeenCalled();
    cancel.mockImplementation(answer as never);
    const reload = pending();
    orders.mockReturnValueOnce(reload.promise);
    await press('确定');
    const offered = screen.queryAllByRole('button', { name: /^(取消|重新)预约/, disabled: false });
    expect(offered).toHaveLength(steps);
    await reload.answer([]);
    expect(screen.queryByText('重新预约')).toBeNull();
    expect(cancel.mock.calls).toEqual([[{ bookingId: 1 }]]);
    // One load in `open`, one for the booked view and one after the cancelling.
    expect(orders).toHaveBeenCalledTimes(3);
    expect(screen.queryByText(/^(取消预约成功|网络中断.*)$/)?.props.children ?? null).toBe(message);
  });

  test('after a cancelled booking the others stay open, and the list stays scrolled', async () => {
    await open();
    orders.mockResolvedValue([booking(1), booking(2)]);
    await press('已预约');
    await press('预约单ID: 2');
    // The same instance afterwards means that the list wasn't mounted anew, which would have lost
    // its scroll position.
    const { instance } = screen.UNSAFE_getByType(FlatList);
    cancel.mockResolvedValue(null as never);
    orders.mockResolvedValue([booking(2)]);
    await press('取消预约', 0);
    await press('确定');
    expect(screen.queryByText('预约单ID: 1')).toBeNull();
    expect(screen.getByText('订单ID: 5')).toBeTruthy();
    expect(screen.UNSAFE_getByType(FlatList).instance === instance).toBe(true);
  });

  test('a tap just after a reload has moved the orders does nothing', async () => {
    const goods = thing('番茄');
    putInViews(goods);
    const load = async (...ids: number[]) => {
      await act(async () => jest.advanceTimersByTime(2000));
      orders.mockResolvedValue(ids.map(fProcurementOrder => order({ fProcurementOrder })));
      await act(async () => list.current?.initAndRefresh?.());
      return touchCounts(100, 300, goods);
    };
    await open();
    // The first load fills an empty list, and the third takes order 1 away, so that order 2 moves
    // up: a tap after either is ignored. The second changes nothing, so the tap counts.
    expect([await load(1, 2), await load(1, 2), await load(2)]).toEqual([false, true, false]);
  });

  test('重新预约 cancels the old booking first, once, and stops when that is refused', async () => {
    await open();
    orders.mockResolvedValue([booking(1)]);
    await press('已预约');
    cancel.mockResolvedValueOnce({ ret: 0 });
    await press('重新预约');
    expect(history.push).not.toHaveBeenCalled();
    const cancelled = pending();
    cancel.mockReturnValueOnce(cancelled.promise);
    // The reload stays unanswered, so what vanishes below can't be the work of a new list.
    orders.mockReturnValue(pending().promise);
    await tapTwice(screen.getByText('重新预约'));
    await cancelled.answer(null);
    // One call for the refused try and one for the double tap.
    expect(cancel).toHaveBeenCalledTimes(2);
    const [, params] = history.push.mock.calls[0]!;
    expect(params.skuList).toEqual([{ skuId: 7, amount: 20, poiId: 1 }]);
    // Asks for the key itself, because an `amount` that is present but `undefined` would pass a
    // check of its value.
    expect('amount' in params).toBe(false);
    // The cancelled booking is gone, although the list hasn't loaded yet.
    expect(screen.queryByText('重新预约')).toBeNull();
  });
});

test('a sub-supplier sees the ids of its own orders and those of the platform', () => {
  const item = line({ subSupplier: 1, mnPoId: 88 });
  // The order carries 12 and its item 11, so the test sees which of the two is shown: 12 in the
  // head, 11 in the row.
  const sectionData = order({ subSupplier: 1, fProcurementItem: 12, procurementOrderItemList: [item] });
  render(
    <waitRows.RenderSection sectionData={sectionData} sectionChecked={false} poCheckBoxChecked={() => {}} />,
  );
  expect(readFacts()).toMatchObject({ '订单ID 88': '一号仓', 入库单ID: '1', 订单行ID: '12' });
  render(<AlreadyRow rowItem={item} onPressSku={() => {}} />);
  expect(readFacts()).toMatchObject({ 订单ID: '88', 入库单ID: '1', 订单行ID: '11' });
});

test('a search shows only the latest answer; after clearing the text all orders load', async () => {
  const page = createRef<LifeCycle>();
  orders.mockResolvedValue([order()]);
  render(<SearchOrderGoods ref={page} history={history as never} params={{}} />, { wrapper: PortalHost });
  await act(async () => page.current?.componentDidAppear?.());
  const field = screen.getByPlaceholderText('请输入搜索关键词');
  const search = async (text: string) => {
    fireEvent.changeText(field, text);
    await act(async () => {
      fireEvent(field, 'submitEditing', { nativeEvent: { text } });
    });
  };
  const slow = pending();
  orders.mockReturnValueOnce(slow.promise);
  await search('3');
  // A new search clears the old results at once.
  expect(screen.queryByText(/^订单ID/)).toBeNull();
  orders.mockResolvedValueOnce([order({ fProcurementOrder: 34 })]);
  await search('34');
  // Comes last but belongs to the older search, so order 34 must stay.
  await slow.answer([order({ fProcurementOrder: 3 })]);
  // Clearing the text leaves the results alone; all orders load when the page appears again.
  fireEvent(screen.getByLabelText('清除'), 'touchStart');
  expect(screen.getByText('订单ID 34')).toBeTruthy();
  await act(async () => page.current?.componentDidAppear?.());
  expect(orders.mock.calls.map(([filter]) => filter?.poId)).toEqual(['', '3', '34', '']);
});

test('typing in the search field redraws no order', async () => {
  const page = createRef<LifeCycle>();
  orders.mockResolvedValue([order()]);
  // The spy still draws the real row. It replaces the function on the module object, hence the
  // import of the whole module.
  const drawn = jest.spyOn(waitRows, 'RenderSection');
  render(<SearchOrderGoods ref={page} history={history as never} params={{}} />, { wrapper: PortalHost });
  await act(async () => page.current?.componentDidAppear?.());
  const before = drawn.mock.calls.length;
  fireEvent.changeText(screen.getByPlaceholderText('请输入搜索关键词'), '3');
  // Without `before > 0` the test would pass even if the spy saw no drawing.
  expect([before > 0, drawn.mock.calls.length]).toEqual([true, before]);
});

describe('送货签到', () => {
  const signIn = jest.mocked(orderNodeService.signinFromApp);
  const getLocation = jest.fn();

  async function open(...waiting: DeliveryBooking[]) {
    host.NativeSupport = { getLocation } as never;
    getLocation.mockResolvedValue({ latitude: 39.8, longitude: 116.3 });
    // Status 5 asks for the deliveries already signed in. That list is empty here, so what shows
    // comes from `waiting`.
    orders.mockImplementation(async filter => (filter?.bookStatus === 5 ? [] : waiting) as never);
    render(<DeliverySignIn history={history as never} params={{}} />, { wrapper: PortalHost });
    // Unlike the booking tab, this screen loads by itself once mounted; this lets the answers
    // arrive.
    await act(async () => {});
  }

  test('a double tap signs in once, and the delivery goes even when the reload fails', async () => {
    await open(booking(1, 1, { unloadType: '1' }));
    await press('预约单ID: 1');
    expect(readFacts()).toMatchObject({ 泽沃卸货: '需要', 订单ID: '5', 番茄: '数量:20' });
    const arrived = pending();
    signIn.mockReturnValue(arrived.promise);
    await tapTwice(screen.getAllByText('签到').at(-1)!);
    // Set after the taps but before the answer, so that it is the reload after signing in that
    // fails.
    orders.mockRejectedValue(new Error('offline'));
    await arrived.answer(null);
    const sent = { globalWarehouseId: 8, bookingCode: 1, driverPhone: '13800000001' };
    expect(signIn.mock.calls).toEqual([[{ ...sent, latitude: 39.8, longitude: 116.3 }]]);
    expect([screen.getByText('签到成功'), screen.queryByText('预约单ID: 1')]).toEqual([
      expect.anything(),
      null,
    ]);
    expect(orders).toHaveBeenCalledTimes(3);
  });

  test('refusals and lost answers are told; without a warehouse nothing is sent', async () => {
    // Booking 2 has no `wareHouse`. Its button, the last one, must send nothing, which leaves the
    // count at the two tries of booking 1.
    await open(booking(1), booking(2, 1, { wareHouse: null }));
    signIn.mockRejectedValueOnce({ isUnanswered: true });
    await press('签到', 0);
    expect(screen.getByText(unansweredWords)).toBeTruthy();
    await act(() => jest.advanceTimersByTimeAsync(4000));
    signIn.mockRejectedValue({ ret: 0, error: { message: '您距离仓库位置有点远' } });
    // The reload is refused as well, so the delivery must still be listed afterwards.
    orders.mockResolvedValue({ ret: 0 });
    await press('签到', 0);
    expect(screen.getByText('您距离仓库位置有点远')).toBeTruthy();
    expect(screen.getByText('预约单ID: 1', { includeHiddenElements: true })).toBeTruthy();
    await press('确定');
    await press('签到');
    expect(signIn).toHaveBeenCalledTimes(2);
  });

  // The last column is the time in ms after which the driver must have been told: at once for a
  // denial, 8000 for a position that doesn't come.
  test.each([
    ['is denied', () => Promise.reject(new Error('denied')), 0],
    ['never comes', () => new Promise(() => {}), 8000],
  ])('when the position %s the driver is told, and can try again', async (_case, answer, wait) => {
    await open(booking(1));
    getLocation.mockImplementation(answer);
    await press('签到');
    await act(() => jest.advanceTimersByTimeAsync(wait));
    expect(screen.getByText('定位失败，请重试')).toBeTruthy();
    expect(signIn).not.toHaveBeenCalled();
    getLocation.mockResolvedValue({ latitude: 39.8, longitude: 116.3 });
    await press('签到');
    expect(signIn).toHaveBeenCalledTimes(1);
  });
});
