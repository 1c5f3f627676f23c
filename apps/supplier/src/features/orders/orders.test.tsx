/*
 * Checks the supplier's order lists, from the functions that prepare and select records up to the
 * drawn screens. Server calls are mocks, so a test decides what a load or an answer returns and
 * when it arrives. The screen tests mostly follow one path: set the server's answer, render a
 * list, load it through its ref handle, press what a user would press, then read the drawn texts
 * and the calls that went out. `line` and `order` build the records for both kinds of test. The
 * mocks and the session store are shared by the tests, so a test has to set the answers it depends
 * on.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { readingTime } from '@zv/toasts';
import { createRef } from 'react';
import { FlatList, Linking, RefreshControl } from 'react-native';
import { nativeSupport } from '../../core/device/nativeSupport';
import { api } from '../../core/server/api';
import { sessionStores } from '../../core/session/sessionStores';
import { readFacts } from '../../ui/testing';
import { unansweredWords } from '../../ui/useSubmit';
import { AbNormalList } from './AbNormalList';
import { AlreadyToWareHouse } from './AlreadyToWareHouse';
import { OrderHeader, WareDimensionOrderHeader } from './OrderRows';
import { OrderSelection } from './OrderSelection';
import { OrderStocked } from './OrderStocked';
import { type ProcurementOrder, type ProcurementOrderItem, prepareOrders, quantityText } from './records';
import type { SubListHandle } from './subList';
import { WaitConfirmList } from './WaitConfirmList';
import { WaitToWareHouseList } from './WaitToWareHouseList';
import { handleOriginData } from './warehouseGroups';

jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
// Jest lifts this call above the imports, so the factory builds its names inline instead of using
// a constant of the module. A server method that a newly tested screen calls has to be added to
// the list, or it is undefined here.
jest.mock('../../core/server/api', () => ({
  api: Object.fromEntries(
    [
      'listSupOrder',
      'confirmPurchaseOrder',
      'listWareHouseCoordsByCity',
      'startDeliver',
      'batchSupplierSigninOrder',
      'listInstockCountWithPage',
      'listSupInstockOrder',
    ].map(name => [name, jest.fn()]),
  ),
}));

const line = (id: number, amount: unknown, more: Partial<ProcurementOrderItem> = {}) =>
  ({
    id,
    fProcurementOrder: Math.floor(id / 10),
    fLuStandardItem: id,
    skuName: `商品${id}`,
    skuUnit: '箱',
    skuPriceUnit: '斤',
    expectNum: 2,
    expectWeight: 20,
    lastPrice: 1,
    amount,
    itemStatus: 1,
    doubleUnitAmountView: '2箱|20斤',
    cTStr: '2026-12-22 15:00',
    arrivalTimeStr: '2026-12-23 06:00',
    warehouseId: 1,
    warehouseName: '一号仓',
    ...more,
  }) as ProcurementOrderItem;

const order = (id: number, ...items: ProcurementOrderItem[]): ProcurementOrder => ({
  fProcurementOrder: id,
  bType: 1,
  bTypeName: '预采',
  supplierSignin: 0,
  items,
});

/**
 * Gives the mocked server method with its mock type, so that answers can be set and calls read
 * without a cast in each test.
 */
const call = (name: keyof typeof api) => jest.mocked(api[name]);

beforeEach(() => {
  // This forgets the recorded calls but keeps the answers set with mockResolvedValue. Counts such
  // as toHaveBeenCalledTimes(1) start from zero in each test, while an answer from an earlier test
  // stays in force until it is replaced.
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({ name: '绿源' });
});

describe('selecting', () => {
  // A function, so that each test gets fresh records. The amounts mix numbers and a string on
  // purpose: 10 + '5.5' + 3.25 gives 18.75.
  const orders = () => [order(1, line(11, 10), line(12, '5.5')), order(2, line(21, 3.25))];

  test('a tick on a line, an order or 全选 changes the other boxes and the total', () => {
    const selection = new OrderSelection();
    const [first, second] = orders() as [ProcurementOrder, ProcurementOrder];
    selection.show([first, second]);
    expect([selection.moneyCount, selection.hasAll()]).toEqual(['18.75', true]);
    selection.toggleOrder(true, first);
    expect([selection.moneyCount, selection.hasAll()]).toEqual(['3.25', false]);
    selection.toggleLine(false, first.items[0]!);
    expect(selection.hasOrder(first)).toBe(false);
    selection.toggleLine(false, first.items[1]!);
    expect([selection.moneyCount, selection.hasAll(), selection.lineIds()]).toEqual([
      '18.75',
      true,
      [11, 12, 21],
    ]);
  });

  test('the total has no rounding errors when lines are selected one by one', () => {
    const selection = new OrderSelection();
    const thirds = order(1, line(11, 3.333), line(12, 3.333), line(13, 3.333));
    selection.show([thirds]);
    for (const one of thirds.items) selection.toggleLine(true, one);
    // Three times 3.333 is added and taken away again, and no remainder such as 0.01 or -0.00 may
    // show.
    expect(selection.moneyCount).toBe('0.00');
    // Unlike the toggles, `selectAll` takes the wanted state. After `false` the total is the
    // number 0, not the text '0.00'.
    selection.selectAll(false);
    expect(selection.moneyCount).toBe(0);
    selection.selectAll(true);
    selection.show([order(2, line(21, 1.005), line(22, 1.005), line(23, 1.005))]);
    // The exact sum 3.015 is rounded once, at the end. Rounding each line first would give 3.03 or
    // 3.00.
    expect(selection.moneyCount).toBe('3.02');
  });

  test('a load selects new lines only if all others are selected; after an answer none is selected', () => {
    const selection = new OrderSelection();
    const [first, second, third] = [1, 2, 3].map(id => order(id, line(id * 10, 1))) as ProcurementOrder[];
    selection.show([first!]);
    selection.show([first!, second!]);
    expect(selection.lineIds()).toEqual([10, 20]);
    selection.toggleLine(true, first!.items[0]!);
    selection.show([first!, second!, third!]);
    expect(selection.lineIds()).toEqual([20]);
    // `takeAway` returns the orders that still have lines; order 2 is gone with its only line.
    expect(selection.takeAway([20])).toMatchObject([first!, third!]);
    expect(selection.lineIds()).toEqual([]);
    selection.takeAway([10, 30]);
    selection.show([second!]);
    expect(selection.lineIds()).toEqual([20]);
  });

  test('an order without lines is never selected, and 全选 can still be', () => {
    const selection = new OrderSelection();
    const empty = order(3);
    selection.show([...orders(), empty]);
    expect([selection.hasOrder(empty), selection.hasAll()]).toEqual([false, true]);
  });
});

test('unreadable amounts count nothing, and quantities name both units where they differ', () => {
  // 3.333 + 1.1 is 4.433, shown as 4.43. The null and the text add nothing and don't turn the sum
  // into NaN.
  const [sum] = prepareOrders([order(1, line(11, 3.333), line(12, 1.1), line(13, null), line(14, '暂无'))]);
  expect(sum?.amount).toBe('4.43');
  expect([quantityText(line(1, 0)), quantityText(line(1, 0, { skuUnit: '斤' }))]).toEqual([
    '2箱|20斤',
    '20斤',
  ]);
});

test.each([
  ['the supplier’s own', undefined, '一号仓'],
  ['a sub-supplier’s', 1, '平台仓'],
])('%s order names the warehouse as its supplier knows it', (_whose, subSupplier, name) => {
  const first = line(11, 1, { zvWareName: '平台仓', subSupplier });
  render(
    <>
      <OrderHeader sectionData={{ ...order(1, first), subSupplier }} />
      <WareDimensionOrderHeader sectionData={{ ...first, key: '1', items: [first] }} />
    </>,
  );
  // Each of the two headers draws one text that ends in 仓. The order's header gets `subSupplier`
  // from the order, the warehouse header from the line that is spread into its section.
  expect(screen.getAllByText(/仓$/).map(({ props }) => props.children)).toEqual([name, name]);
});

describe('answering', () => {
  async function open() {
    const list = createRef<SubListHandle>();
    call('listSupOrder').mockResolvedValue([order(1, line(11, 10), line(12, 5))]);
    render(<WaitConfirmList ref={list} history={{} as never} />, { wrapper: PortalHost });
    await act(async () => list.current?.querypoitemtoconfirm?.());
    return list;
  }

  test('a double tap answers the selected lines once, and the list loads again', async () => {
    await open();
    expect(readFacts()).toMatchObject({
      '订单ID 1': '一号仓',
      一号仓: '2026/12/23 06:00送货',
      商品11: '单价：¥1.00',
      '数量：2箱|20斤': '¥10.00',
      合计: '¥15.00',
    });
    // The promise is held open, so the second tap falls into the time in which the first answer is
    // still on its way.
    let answer: (data: unknown) => void = () => {};
    call('confirmPurchaseOrder').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    await tapTwice(screen.getByText('有货'));
    expect(call('confirmPurchaseOrder').mock.calls).toEqual([[{ poiIdListStr: '12', status: 2 }]]);
    // The page is covered, so that the shown selection stays what was sent.
    expect(screen.getByTestId('cover')).toBeTruthy();
    // Set before the answer is released, because the answer starts the next load at once.
    call('listSupOrder').mockResolvedValue([]);
    await act(async () => answer({ code: 1 }));
    expect([screen.getByText('已确认1条'), screen.getByText('暂无数据')]).toBeTruthy();
  });

  test('无货 asks first; after a refusal neither the reload nor a pull selects unselected lines', async () => {
    await open();
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    // A colleague has answered line 12 meanwhile, and order 2 is new.
    call('confirmPurchaseOrder').mockResolvedValue({ ret: 0 });
    const now = [order(1, line(11, 10)), order(2, line(21, 3))];
    call('listSupOrder').mockResolvedValue(now);
    fireEvent.press(screen.getByText('无货'));
    fireEvent.press(await screen.findByText('确定'));
    expect(await screen.findByText('商品21')).toBeTruthy();
    expect(call('confirmPurchaseOrder').mock.calls).toEqual([[{ poiIdListStr: '12', status: 4 }]]);
    // The sum of the selected lines is written with a full-width ￥, the amounts of lines and
    // orders with ¥, so a query for one can't match the other. `getByText` throws when it finds
    // nothing, hence `expect.anything()` is enough for its place.
    expect([screen.queryByText('商品12'), screen.getByText('￥0.00')]).toEqual([null, expect.anything()]);
    call('listSupOrder').mockResolvedValue([...now, order(3, line(31, 7))]);
    await act(async () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    expect([screen.getByText('商品31'), screen.getByText('￥0.00')]).toBeTruthy();
  });

  test('when 无货 asks twice, both questions refuse the lines that were selected at the tap', async () => {
    await open();
    call('confirmPurchaseOrder').mockResolvedValue({ code: 1 });
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    await tapTwice(screen.getByText('无货'));
    // Two dialogs lie over each other, and the query has to find the buttons of a dialog that
    // counts as hidden too.
    const questions = screen.getAllByText('确定', { includeHiddenElements: true });
    for (const confirm of questions) await act(async () => fireEvent.press(confirm));
    // The first confirmation has already been answered when the second is pressed. The same id
    // twice shows that each question keeps the ids of its tap and doesn't read the selection
    // again.
    expect(call('confirmPurchaseOrder').mock.calls).toEqual(
      Array(2).fill([{ poiIdListStr: '12', status: 4 }]),
    );
  });

  test('a lost answer reloads the list, and selects nothing new; until then nothing more is sent', async () => {
    // With fake timers the reading time of the message can pass without a real wait.
    jest.useFakeTimers();
    await open();
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    call('confirmPurchaseOrder').mockRejectedValue({ isUnanswered: true });
    let answer: (orders: ProcurementOrder[]) => void = () => {};
    // The reload is held open, which keeps the screen in the state between the lost answer and the
    // new list.
    call('listSupOrder').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
    fireEvent.press(screen.getByText('有货'));
    expect(await screen.findByText(unansweredWords)).toBeTruthy();
    await act(() => jest.advanceTimersByTimeAsync(readingTime));
    fireEvent.press(screen.getByText('有货'));
    expect([screen.getByText('商品12'), screen.getByText('￥5.00')]).toBeTruthy();
    await act(async () => answer([order(1, line(11, 10)), order(2, line(21, 3))]));
    expect([screen.getByText('商品21'), screen.getByText('￥0.00')]).toBeTruthy();
    expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
    expect(call('confirmPurchaseOrder')).toHaveBeenCalledTimes(1);
    jest.useRealTimers();
  });

  // `isTicked` says whether the remaining lines are selected after the answer: not after 有货, but
  // all of them after 无货. It also marks the button that asks for confirmation first.
  test.each([
    ['有货', false, '￥0.00'],
    ['无货', true, '￥18.00'],
  ])(
    '%s removes the answered lines at once, and ticks made while the list loads stay',
    async (button, isTicked, sum) => {
      await open();
      const lines = [line(11, 10), line(12, 5), line(13, 8)];
      call('listSupOrder').mockResolvedValueOnce([order(1, ...lines)]);
      await act(async () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
      const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
      tick('商品11');
      tick('商品13');
      let fail = () => {};
      call('listSupOrder').mockReturnValueOnce(new Promise((_, reject) => (fail = reject)) as never);
      call('confirmPurchaseOrder').mockResolvedValue({ code: 1 });
      fireEvent.press(screen.getByText(button));
      if (isTicked) fireEvent.press(await screen.findByText('确定'));
      expect(await screen.findByText(sum)).toBeTruthy();
      // The order's own amount falls from 23 to 10 + 8 = 18 in both places where it is drawn,
      // before the reload has answered.
      expect([screen.queryByText('商品12'), screen.getAllByText('¥18.00')]).toEqual([
        null,
        Array(2).fill(expect.anything()),
      ]);
      tick('商品11');
      await act(async () => fail());
      expect(screen.getByRole('checkbox', { name: '商品11', checked: !isTicked })).toBeTruthy();
      call('listSupOrder').mockResolvedValueOnce([order(1, lines[0]!, lines[2]!)]);
      await act(async () => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
      expect(screen.getByRole('checkbox', { name: '商品11', checked: !isTicked })).toBeTruthy();
      expect(screen.getByRole('checkbox', { name: '商品13', checked: isTicked })).toBeTruthy();
    },
  );

  test.each([
    ['有货', '￥0.00'],
    ['无货', '￥10.00'],
  ])('after %s the selected lines are worth %s, and a later load selects all', async (answer, sum) => {
    const list = await open();
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    call('confirmPurchaseOrder').mockResolvedValue({ code: 1 });
    call('listSupOrder').mockResolvedValue([order(1, line(11, 10))]);
    fireEvent.press(screen.getByText(answer));
    if (answer === '无货') fireEvent.press(await screen.findByText('确定'));
    expect(await screen.findByText(sum)).toBeTruthy();
    expect(screen.queryByText('商品12')).toBeNull();
    // Called without an argument, the load selects everything again, whatever was ticked before:
    // the sum is 10.00 even after 有货 had left it at 0.00.
    await act(async () => list.current?.querypoitemtoconfirm?.());
    expect(screen.getByText('￥10.00')).toBeTruthy();
  });

  test('a user who comes back finds the list as it was scrolled and ticked, with new lines unselected', async () => {
    const list = await open();
    const [scrolled] = screen.UNSAFE_getAllByType(FlatList);
    fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    let answer: (orders: ProcurementOrder[]) => void = () => {};
    call('listSupOrder').mockReturnValue(new Promise(resolve => (answer = resolve)) as never);
    await act(async () => list.current?.querypoitemtoconfirm?.(true));
    expect(screen.getByText('￥5.00')).toBeTruthy();
    await act(async () => answer([order(2, line(21, 3)), order(1, line(11, 10), line(12, 5))]));
    expect([screen.getByText('商品21'), screen.getByText('￥5.00')]).toBeTruthy();
    // The same instance means that the list was never mounted anew; a new FlatList would start at
    // its top.
    expect(screen.UNSAFE_getAllByType(FlatList)[0]!.instance === scrolled!.instance).toBe(true);
  });

  test('without selected lines nothing is sent; a corporation’s supplier has no answer buttons', async () => {
    await open();
    // Everything is selected after the first load, so this press on 全选 unselects it all.
    fireEvent.press(screen.getByText('全选'));
    fireEvent.press(screen.getByText('有货'));
    expect(await screen.findByText('请选择要确认的订单')).toBeTruthy();
    expect(call('confirmPurchaseOrder')).not.toHaveBeenCalled();
    screen.unmount();
    sessionStores.userInfo.syncUserInfo({ isCorporationSup: 1 });
    await open();
    expect(screen.queryByText('有货')).toBeNull();
  });
});

test('solved exceptions go with the next load; a refused or failed load changes nothing', async () => {
  const list = createRef<SubListHandle>();
  render(<AbNormalList ref={list} history={{} as never} />, { wrapper: PortalHost });
  const load = () => act(async () => list.current?.querypoitemtoconfirm?.());
  const late = order(
    1,
    line(11, 1.1, { itemStatus: 9, supplierSignin: 1 }),
    line(12, 2.25, { itemStatus: 7 }),
  );
  call('listSupOrder').mockResolvedValueOnce([late]);
  await load();
  // 1.1 + 2.25 is 3.35, drawn in two places for the order.
  expect(screen.getAllByText('¥3.35')).toHaveLength(2);
  expect(screen.getAllByTestId(/^(img_|timeout)/).map(({ props }) => props.testID)).toEqual([
    'img_yiqiandao',
    'timeoutNotPutInStorage',
    'timeoutUnConfirmed',
  ]);
  // Two answers in a row: the first load below is refused by the server, the second fails on the
  // way. The old entries must outlive both.
  call('listSupOrder').mockResolvedValueOnce({ ret: 0 }).mockRejectedValueOnce(new Error('offline'));
  await load();
  await load();
  expect(screen.getByText('商品11')).toBeTruthy();
  call('listSupOrder').mockResolvedValueOnce([]);
  await load();
  expect(screen.getByText('暂无数据')).toBeTruthy();
});

test('fields that the server sends as null are drawn empty', async () => {
  // Sets each field of a record to null. Only the order's number is put back, so that its header
  // can be found by its text.
  const nothing = (record: object) => Object.fromEntries(Object.keys(record).map(name => [name, null]));
  const empty = { ...nothing(order(1)), fProcurementOrder: 1, items: [nothing(line(11, 1))] };
  call('listSupOrder').mockResolvedValue([empty]);
  const day = { instockDate: null, instockCount: null, instockAmount: null };
  call('listInstockCountWithPage').mockResolvedValue({ rows: [day], extDataMap: null });
  const [orders, days] = [createRef<SubListHandle>(), createRef<SubListHandle>()];
  render(
    <>
      <AbNormalList ref={orders} history={{} as never} />
      <AlreadyToWareHouse ref={days} history={{} as never} />
    </>,
  );
  await act(async () => orders.current?.querypoitemtoconfirm?.());
  await act(async () => days.current?.refresh?.());
  expect([screen.getByText('订单ID 1'), screen.getByText('订单行')]).toBeTruthy();
  expect(screen.queryByText(/null|NaN|undefined/)).toBeNull();
});

test('a day’s stock shows the ordered and the received amounts', async () => {
  // The line was ordered for 50 and received for 45. The received amount is the one that the day's
  // page shows and sums up.
  const arrived = { instockWeight: 18, instockAmount: 45, instockTimeStr: '2026-12-23 07:10' };
  call('listSupInstockOrder').mockResolvedValue([order(1, line(11, 50, arrived))]);
  const infoDetail = { instockDate: '2026-12-23', instockCount: 3, instockAmount: '99.50' };
  const extDataMap = { countInstockPoi: 4, countALlAmountInstock: '120.00' };
  call('listInstockCountWithPage').mockResolvedValue({ rows: [infoDetail], extDataMap });
  const days = createRef<SubListHandle>();
  const push = jest.fn();
  render(<AlreadyToWareHouse ref={days} history={{ push } as never} />);
  await act(async () => days.current?.refresh?.());
  // The same text can be the value of one fact and the name of the next, as ￥99.50 is here.
  expect(readFacts()).toMatchObject({
    ' 订单行': '4',
    '2026/12/23': '￥99.50',
    '￥99.50': '订单行3',
  });
  expect(screen.getByText('¥120.00')).toBeTruthy();
  fireEvent.press(screen.getByText('2026/12/23'));

  const page = createRef<LifeCycle>();
  // The second argument of `push` is what the list hands to the day's page, so the page is tested
  // with the parameters it really gets.
  const params = push.mock.lastCall![1];
  // From here on `screen` reads this second render, not the list.
  render(<OrderStocked ref={page} history={{} as never} params={params} />, { wrapper: PortalHost });
  await act(async () => page.current?.componentDidAppear?.());
  expect(readFacts()).toMatchObject({
    ' 订单行3': '¥99.50',
    '¥99.50': '2026-12-23',
    商品11: '¥45.00',
    下单量: '2箱|20斤',
    入库量: '18斤',
    计价单位: '斤',
    下单时间: '2026-12-22 15:00',
    入库时间: '2026-12-23 07:10',
    合计: '¥45.00',
  });
});

describe('on the way to the warehouse', () => {
  test('products of one warehouse and day are merged', () => {
    // Product 7 occurs three times. The two lines for warehouse 1 on the 23rd become one, 1.5 +
    // '2' = '3.50'; the one on the 24th stays apart, as does the line for warehouse 2. Merged
    // quantities are texts with two decimals, while single ones keep their number.
    const groups = handleOriginData([
      order(1, line(11, 1, { fLuStandardItem: 7, expectWeight: 1.5 }), line(12, 1, { warehouseId: 2 })),
      order(2, line(21, 1, { fLuStandardItem: 7, expectWeight: '2' })),
      order(3, line(31, 1, { fLuStandardItem: 7, expectWeight: 8, arrivalTimeStr: '2026-12-24 06:00' })),
    ]);
    expect(groups.map(({ items }) => items.map(({ expectWeight }) => expectWeight))).toEqual([
      ['3.50'],
      [20],
      [8],
    ]);
    expect(groups[0]!.items[0]!.expectNum).toBe('4.00');
  });

  const open = async () => {
    const list = createRef<SubListHandle>();
    call('listSupOrder').mockResolvedValue([
      order(1, line(11, 1)),
      order(2, line(21, 1, { warehouseId: 2 })),
    ]);
    // The coordinates name the warehouse as '1', the lines as 1. The two must still be matched, or
    // the distance could not be checked. Warehouse 2 has no coordinates here.
    call('listWareHouseCoordsByCity').mockResolvedValue([{ warehouseId: '1', lat: 1, lng: 2 }]);
    render(<WaitToWareHouseList ref={list} history={{} as never} haveSignIn />, { wrapper: PortalHost });
    await act(async () => list.current?.loadData?.());
    fireEvent.press(screen.getByText('按订单查看'));
    return list.current!;
  };

  test('only lines of one warehouse can be signed in together, and only near that warehouse', async () => {
    await open();
    const [first, , second] = screen.getAllByRole('checkbox');
    fireEvent.press(first!);
    fireEvent.press(second!);
    expect(await screen.findByText('不能跨仓签到')).toBeTruthy();
    // The limit is inclusive: 3000.5 is too far, 3000 is near enough.
    const distance = jest.spyOn(nativeSupport, 'getDistance').mockResolvedValue({ distance: 3000.5 });
    fireEvent.press(screen.getByText('到货签到'));
    expect(await screen.findByText('您距离仓库位置有点远，请到仓库再签到')).toBeTruthy();
    distance.mockResolvedValue({ distance: 3000 });
    fireEvent.press(screen.getByText('到货签到'));
    await waitFor(() =>
      expect(call('batchSupplierSigninOrder')).toHaveBeenCalledWith({ poiList: '11', warehouseId: 1 }),
    );
  });

  test.each([
    ['开始送货', 'startDeliver', 'img_songhuozhong'],
    ['到货签到', 'batchSupplierSigninOrder', 'img_yiqiandao'],
  ] as const)(
    'lines that %s has reported are stamped and unselected, even when the reload fails',
    async (step, name, stamp) => {
      await open();
      jest.spyOn(nativeSupport, 'getDistance').mockResolvedValue({ distance: 0 });
      call(name).mockResolvedValue({ code: 1 });
      // Because the reload fails, the stamps can only come from what the phone itself noted after
      // the successful answer.
      call('listSupOrder').mockRejectedValue(new Error('offline'));
      fireEvent.press(screen.getAllByRole('checkbox')[0]!);
      fireEvent.press(screen.getByText(step));
      // Signing in can draw this test id more than once, on a line and under the order's amount,
      // so one match or more is accepted.
      expect((await screen.findAllByTestId(stamp)).length).toBeGreaterThan(0);
      // The second press finds nothing selected and asks for a selection, which keeps the same
      // lines from being reported twice.
      fireEvent.press(screen.getByText(step));
      expect(await screen.findByText(/^请选择要/)).toBeTruthy();
      expect(call(name)).toHaveBeenCalledTimes(1);
    },
  );

  test('the orders load again when 开始送货 is refused', async () => {
    await open();
    call('startDeliver').mockResolvedValue({ ret: 0 });
    fireEvent.press(screen.getAllByRole('checkbox')[0]!);
    fireEvent.press(screen.getByText('开始送货'));
    // The first of the two loads is the one made by `open`.
    await waitFor(() => expect(call('listSupOrder')).toHaveBeenCalledTimes(2));
  });

  test('closed orders stay closed when the same orders load again; when their number changes, all open', async () => {
    const list = createRef<SubListHandle>();
    const load = async (...orders: ProcurementOrder[]) => {
      call('listSupOrder').mockResolvedValue(orders);
      await act(async () => list.current?.loadData?.());
    };
    render(<WaitToWareHouseList ref={list} history={{} as never} />, { wrapper: PortalHost });
    await load(order(1, line(11, 10)));
    fireEvent.press(screen.getByText('按订单查看'));
    // A press on the header closes the order, so its line is no longer drawn.
    fireEvent.press(screen.getByText('订单ID 1'));
    await load(order(1, line(11, 10)));
    expect(screen.queryByText('商品11')).toBeNull();
    // The number of orders goes from 1 to 2, which opens order 1 again together with the new one.
    await load(order(1, line(11, 10)), order(2, line(21, 3)));
    expect([screen.getByText('商品11'), screen.getByText('商品21')]).toBeTruthy();
  });

  test('a closed order is open again after switching to the other view and back, and so is its arrow', async () => {
    await open();
    // Reads the two together, whether the line is drawn and what the header was told, since an
    // arrow could otherwise point the wrong way.
    const shown = () => [
      screen.queryByText('商品11') !== null,
      screen.UNSAFE_getAllByType(OrderHeader)[0]!.props.sectionData.openFlag,
    ];
    fireEvent.press(screen.getByText('订单ID 1'));
    expect(shown()).toEqual([false, false]);
    fireEvent.press(screen.getByText('按（仓+日期）查看'));
    fireEvent.press(screen.getByText('按订单查看'));
    expect(shown()).toEqual([true, true]);
  });

  test('the exported text is escaped for the address of a text message', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    const list = await open();
    list.showExportModal?.();
    // Under Jest, React Native reports iOS by default, hence `sms:&body=`.
    const [, body] = /^sms:&body=(.*)$/.exec(openURL.mock.calls[0]![0])!;
    // A raw & or # would end the body early and cut the message off.
    expect(body).not.toMatch(/[\n#]|&/);
    expect(decodeURIComponent(body!)).toContain(
      '下单时间:2026-12-22 15:00\n绿源\n\n订单号:1一号仓\nSIID:11商品11【2箱|20斤】',
    );
  });
});
