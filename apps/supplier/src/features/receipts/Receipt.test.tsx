/*
 * Tests the receipts hub as a whole, with answers given by path in place of the servers and a
 * clock that stands at noon on 23 December 2026. `open` draws the hub, makes it appear once and
 * hands back the recorded requests; `choose` and `press` then act as the user. Most checks read
 * either the texts on the page or the requests sent since the last look. Tests about late answers
 * hold the promises themselves and settle them in the order they need.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle, Screen } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { readFacts } from '../../ui/testing';
import { ReceiptDetailPriceAdjust } from './adjustments/ReceiptDetailPriceAdjust';
import { Receipt } from './Receipt';
import { ReturnReceiptDetail } from './returns/ReturnReceiptDetail';

jest.mock('../../core/server/postMethod');
jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

/**
 * The keys of the answers and the filter of `asked`, so both sides of a test name the same path.
 */
const paths = {
  stock: '/procurementorder/listInstockCountWithPage',
  dayOrders: '/procurementorder/listSupAllInstockOrder',
  returns: '/procurementorder/listMiddleReturnInfoWithPage',
  fines: '/supplierFine/mapListFineInfo',
  prices: '/procurementorder/listPriceAdjustByCondWithPage',
  quantities: '/procurementAdjustOrder/mapListInstockOrder',
  returnQuantities: '/procurementAdjustOrder/mapListReturnOrder',
  rebates: '/supplierRebate/mapListRebateInfo',
  contract: '/supplierChargeReceipts/mapListInfo',
  charges: '/supplierChargeReceipts/mapListAdjustInfo',
  service: '/supplierChargeReceipts/extra/chargesByMonthV2',
};
/**
 * Unix seconds of a local time, as the strings carry no zone.
 */
const seconds = (time: string) => Math.floor(new Date(time).getTime() / 1000);
const nothing = { rows: [] };

/**
 * `uT` lies 23 hours before the fake present, and the page is expected to show 60 minutes left,
 * which fits 24 hours counted from `uT`, not from `cT`. The money is 2.5 × 3.1 = 7.75.
 */
const returned = {
  returnNo: 'TH1',
  status: 6,
  cT: seconds('2026-12-21T09:00:00'),
  uT: seconds('2026-12-22T13:00:00'),
  expectWeight: 2.5,
  price: 3.1,
  curWareName: '一号仓',
};
/**
 * What the servers answer unless a test says otherwise. An override replaces the whole answer of
 * its path; the two are not merged.
 */
const usual = {
  [paths.stock]: {
    rows: [{ instockDate: '2026-12-20', instockCount: 3, instockAmount: '99.50' }],
    extDataMap: { countInstockPoi: 4, countALlAmountInstock: '120.00' },
  },
  [paths.returns]: { rows: [returned], count: 1, money: 7.75 },
  [paths.fines]: { rows: [], count: 2, money: 3061.5 },
  [paths.prices]: { ...nothing, total: 0 },
  [paths.quantities]: nothing,
  [paths.returnQuantities]: nothing,
  [paths.charges]: nothing,
  [paths.service]: { ...nothing, total: 0, amount: 0 },
};

/**
 * Draws the hub and waits for its first loads. The first appearance belongs to the setup, so a
 * later `appear()` in a test already counts as a return to the page.
 */
async function open(answers: Record<string, unknown> = {}) {
  const calls = answerServers({ ...usual, ...answers });
  const history = { push: jest.fn(), goBack: jest.fn() };
  const ref = createRef<LifeCycle>();
  const list = render(
    <PortalHost>
      <Receipt ref={ref} history={history as unknown as History} params={{}} />
    </PortalHost>,
  );
  // Calls the hub through its ref, as the host would. The asynchronous `act` also lets answers
  // that are ready reach the page.
  const appear = (params?: object) => act(async () => ref.current?.componentDidAppear?.({ ...params }));
  await appear();
  /** The requests to a path since `asked` was last called for it. */
  const asked = (path: string) => {
    // Leaves the path out, so that the tests compare only what was sent.
    const found = calls.filter(call => call.path === path).map(({ path: _, ...sent }) => sent);
    // Emptied in place, because `calls` is also handed to the tests and must stay the same array.
    // Requests to other paths remain for their own `asked`.
    calls.splice(0, calls.length, ...calls.filter(call => call.path !== path));
    return found;
  };
  return { history, list, appear, asked, calls };
}

/**
 * `void` drops the result of the press; the asynchronous `act` waits for the loads that the tap
 * starts.
 */
const choose = (tab: string) => act(async () => void fireEvent.press(screen.getByRole('tab', { name: tab })));
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

// The ranges and months expected below follow from this date, and the city is the name shown in
// the rows of service receipts.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00:00') });
  sessionStores.userInfo.syncUserInfo({ cityName: '北京' });
});
afterEach(() => jest.useRealTimers());

// Follows two tabs through changes of range, to show that a choice in one leaves the other's days
// alone.
test('the first tabs load once when the hub opens; other tabs load when they are chosen, with their own range', async () => {
  const { calls, asked, appear } = await open();
  // Sorted on both sides, as the order of the first requests doesn't matter. Fines are not among
  // them.
  expect(calls.map(({ path }) => path).sort()).toEqual([paths.service, paths.returns, paths.stock].sort());
  // The last week counts today: 17 to 23 December are seven days.
  expect(asked(paths.stock)).toEqual([{ gteInstockTimeStr: '2026-12-17', lteInstockTimeStr: '2026-12-23' }]);

  await choose('罚款单');
  expect(asked(paths.fines)).toEqual([{ gteCtStr: '2026-12-17', lteCtStr: '2026-12-23' }]);
  expect(screen.getByText('￥3061.50')).toBeTruthy();
  // The later day is tapped first, and the request still runs from the 5th to the 20th.
  await press('选择日期');
  await press('2026年12月20日');
  await press('2026年12月5日');
  expect(asked(paths.fines)).toEqual([{ gteCtStr: '2026-12-05', lteCtStr: '2026-12-20' }]);
  // Drops the request from the opening, so that the next check sees only the one made by the tap.
  asked(paths.returns);
  await choose('退货单');
  // Returns begin at the first of the month, untouched by the days chosen for fines.
  expect(asked(paths.returns)).toMatchObject([{ gteCtStr: '2026-12-01', lteCtStr: '2026-12-23', page: 1 }]);
  await choose('罚款单');
  expect(asked(paths.fines)).toEqual([{ gteCtStr: '2026-12-05', lteCtStr: '2026-12-20' }]);

  // After a while in the background the chosen days stay.
  await appear({ wasAway: true });
  expect(asked(paths.fines)).toEqual([{ gteCtStr: '2026-12-05', lteCtStr: '2026-12-20' }]);
  // Without `wasAway` the tab in front goes back to the last week, and the 5th to the 20th are
  // given up.
  await appear();
  expect(asked(paths.fines)).toEqual([{ gteCtStr: '2026-12-17', lteCtStr: '2026-12-23' }]);
});

// The answer is held back, so that both taps fall into the first load.
test('a tap on a tab keeps its first load running, and loads rows that are there again', async () => {
  // Replaced by the resolver once the returns are asked for; the empty function only gives it a
  // type and a first value.
  let answer = (_returns: unknown) => {};
  const { asked } = await open({ [paths.returns]: () => new Promise(resolve => (answer = resolve)) });
  for (const _tap of ['first', 'second']) await choose('退货单');
  // One request in all, from the opening: neither tap sent another.
  expect(asked(paths.returns)).toHaveLength(1);
  await act(async () => answer(usual[paths.returns]));
  expect(screen.getByText('退货单ID：TH1')).toBeTruthy();
  await choose('退货单');
  // `asked` had removed the first request, so this one comes from the third tap, made with the
  // rows already shown.
  expect(asked(paths.returns)).toHaveLength(1);
});

// Marks 5 to 20 first, then taps the 10th inside it.
test('the first day tapped after a whole range begins another one', async () => {
  const { asked } = await open();
  const tap = (day: number) => press(`2026年12月${day}日`);
  await press('选择日期');
  await tap(20);
  await tap(5);
  asked(paths.stock);
  await press('选择日期');
  await tap(10);
  // The white text that `RangeDay` gives to marked days.
  const marked = { color: '#FFFFFF' };
  expect(screen.getByText('10')).toHaveStyle(marked);
  // The 15th lay within the old range, so its plain colour shows that the old band is gone.
  expect(screen.getByText('15')).not.toHaveStyle(marked);
  // Half a range loads nothing; the request follows with the second day.
  expect(asked(paths.stock)).toEqual([]);
  await tap(12);
  expect(asked(paths.stock)).toEqual([{ gteInstockTimeStr: '2026-12-10', lteInstockTimeStr: '2026-12-12' }]);
});

// The stock list has rows by the time the servers start to fail, so the test can see them go.
test('a new range that fails to load offers another try, under its own days', async () => {
  await open();
  answerServers({ ...usual, [paths.stock]: () => Promise.reject(new Error('offline')) });
  await press('选择日期');
  await press('近半年');
  expect(screen.queryByText('2026-12-20')).toBeNull();
  // `getByText` throws if a text is missing, so each entry is a check of its own. Half a year back
  // from 23 December is 23 June.
  expect([screen.getByText('加载失败，点击重试'), screen.getByText('2026/06/23~2026/12/23')]).toBeTruthy();
});

// The first answer is a refusal with a message, the second a month with one day.
test('service receipts that fail to load offer another try, with the server’s reason if there is one', async () => {
  const answers = { [paths.service]: () => Promise.reject({ ret: 0, error: { message: '本月尚未结算' } }) };
  await open(answers);
  await choose('服务单');
  expect(screen.getByText('本月尚未结算')).toBeTruthy();
  // Whole numbers here are in hundredths: 12050 shows as ¥120.50, 250 as 2.50斤 and 1075 as ￥10.75.
  // The sorting figures in the next line are shown as they come, 40 as 40斤.
  const day = { feeDay: '2026-12-20', totalCount: 3, totalAmount: 12050, lossWeight: 250, lossAmount: 1075 };
  const rows = [{ ...day, sortingWeight: 40, sortingAmount: '6.5' }];
  answerServers({ ...usual, [paths.service]: { rows, total: 4, amount: '150.00' } });
  await act(async () => void fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(readFacts()).toMatchObject({
    '2026年12月（4单|¥150.00）': '结算服务单',
    报损总数量: '2.50斤',
    报损总金额: '￥10.75',
    加工总数量: '40斤',
    加工总金额: '￥6.5',
  });
  expect(readFacts('2026年12月（4单|¥150.00）')).toMatchObject({
    '2026-12-20': '北京',
    北京: '3单 | ¥120.50',
  });
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
});

// `answer` is read at each request, so changing it between two loads changes what the second one
// gets.
test('the month’s service receipts stay on the page while they load again', async () => {
  const rows = [{ feeDay: '2026-12-20', totalCount: 3 }];
  let answer: unknown = { rows, total: 4, amount: '150.00' };
  const { appear, asked } = await open({ [paths.service]: () => answer });
  await choose('服务单');
  // A promise that never settles keeps the second load running while the page is checked.
  answer = new Promise(() => {});
  asked(paths.service);
  await appear();
  expect(asked(paths.service)).toEqual([{ feeMonth: '202612' }]);
  expect([screen.getByText('2026年12月（4单|¥150.00）'), screen.getByText('2026-12-20')]).toBeTruthy();
});

// The clock passes into January while the hub is away. The service tab must take its month from
// the new date, not from its last load.
test('service receipts that load again in another month are those of the new month', async () => {
  const { appear, asked } = await open();
  await choose('服务单');
  jest.setSystemTime(new Date('2027-01-01T08:00:00'));
  await appear({ wasAway: true });
  // The last request counts, as the opening has already asked for December.
  expect(asked(paths.service).at(-1)).toEqual({ feeMonth: '202701' });
  expect(screen.getByText(/^2027年01月/)).toBeTruthy();
});

// Each tap on a day adds a resolver to `answers`, so the index is the order of the taps.
test('a day that loads late doesn’t open over the day or the tab tapped after it', async () => {
  const answers: ((orders: unknown) => void)[] = [];
  const days = ['2026-12-20', '2026-12-19'].map(instockDate => ({ instockDate }));
  const { history } = await open({
    [paths.stock]: { rows: days },
    [paths.dayOrders]: () => new Promise(resolve => answers.push(resolve)),
  });
  await act(async () => void fireEvent.press(screen.getByText('2026-12-20')));
  await act(async () => void fireEvent.press(screen.getByText('2026-12-19')));
  // The second tap is answered first and opens its page; the late answer to the first tap must
  // then do nothing.
  await act(async () => answers[1]!([]));
  await act(async () => answers[0]!([]));
  expect(history.push.mock.calls.map(([route, { totalData }]) => [route, totalData.instockDate])).toEqual([
    ['StorageReceiptDetails', '2026-12-19'],
  ]);
  await act(async () => void fireEvent.press(screen.getByText('2026-12-20')));
  // Here the tab changes while the third answer is still due, and the number of opened pages stays
  // at one.
  await choose('退货单');
  await act(async () => answers[2]!([]));
  expect(history.push).toHaveBeenCalledTimes(1);
});

// The refusal arrives as an ordinary answer with `ret: 0`, not as a rejected promise.
test('a refused day opens nothing', async () => {
  const { history } = await open({ [paths.dayOrders]: { ret: 0, error: { msg: '稍后再试' } } });
  await act(async () => void fireEvent.press(screen.getByText('2026-12-20')));
  expect(history.push).not.toHaveBeenCalled();
});

test('returns show how long they can be answered, and reload when the page of a return closes', async () => {
  // Already weighed: 2 × 3.1 gives the actual amount of ￥6.20, beside the expected 7.75 of the
  // other return.
  const shipped = { ...returned, returnNo: 'TH2', status: 5, realWeight: 2 };
  const { history, asked } = await open({
    [paths.returns]: { rows: [returned, shipped], count: 2, money: 15.5 },
  });
  await choose('退货单');
  expect(screen.getByText('60 分 0 秒')).toBeTruthy();
  expect(readFacts()).toMatchObject({
    '2单   | ￥15.50': '全部',
    '退货单ID：TH1': '待供应商确认',
    '退货时间：2026-12-21 09:00:00': '一号仓',
    退货数量: '2.5',
    实际退货数量: '2',
    退货金额: '￥7.75',
    实际退货金额: '￥6.20',
  });
  // `press` fails if several buttons match, so just one of the two returns offers this.
  await press('去确认');
  expect(history.push).toHaveBeenCalledWith(
    'ReturnReceiptDetail',
    expect.objectContaining({ item: returned, isConfirm: 1 }),
  );
  asked(paths.returns);
  // Another tab is in front when the event comes, and the returns load again all the same, from
  // page 1 and for all states.
  await choose('入库单');
  await act(async () => void DeviceEventEmitter.emit('refresh'));
  expect(asked(paths.returns)).toMatchObject([{ page: 1, status: undefined }]);
});

/**
 * The deadline is 24 hours after the fake present, so the price can still be accepted.
 */
const changedPrice = { id: 9, status: 1, confirmDeadline: seconds('2026-12-24T12:00:00') };

// Three loads overlap with the decision: the first ends before it, the second starts before and
// ends after it, the third starts after it.
test('a list that began to load before a price was accepted doesn’t show it as 待确认 again', async () => {
  const answers: ((list: unknown) => void)[] = [];
  const { appear } = await open({ [paths.prices]: () => new Promise(resolve => answers.push(resolve)) });
  const answer = (at: number, status: number) =>
    act(async () => answers[at]!({ rows: [{ ...changedPrice, status }], total: 1 }));
  await choose('调整单');
  await answer(0, 1);
  await choose('调整单');
  await act(async () => void DeviceEventEmitter.emit('priceDecided', { ...changedPrice, status: 5 }));
  await appear();
  // This answer still says 1, since it was asked for before the event. The row must keep the state
  // 5 that the event brought.
  await answer(1, 1);
  expect([screen.queryByText('待确认'), screen.getByText('生效')]).toEqual([null, expect.anything()]);
  await answer(2, 5);
  expect(screen.getByText('生效')).toBeTruthy();
});

// Each case gives the tab, its row, the detail page with its params, the buttons to press in turn,
// and the state before and after. The page of a return takes the row as `item`; that of a price
// takes its fields directly.
test.each([
  [
    '退货单',
    returned,
    ReturnReceiptDetail,
    { item: returned },
    ['去确认', '确认'],
    ['待供应商确认', '待审批'],
  ],
  ['调整单', changedPrice, ReceiptDetailPriceAdjust, changedPrice, ['接受'], ['待确认', '生效']],
])(
  'a row of %s that was answered on its own page shows its new state at once',
  async (tab, row, Detail, params, taps, states) => {
    // One answer serves both lists, so it carries `total` as well as `count`, and a return number
    // for either row.
    const answer = { rows: [{ returnNo: 'TH1', ...row }], total: 1, count: 1 };
    const { history, list } = await open({
      [paths.returns]: answer,
      [paths.prices]: answer,
      '/procurementorder/returnConfirmBySupplier': null,
      '/procurementorder/adjustPriceConfirm': null,
    });
    await choose(tab);
    // Reads the hub through its own `list`, because `screen` belongs to whatever was rendered
    // last, which is soon the detail page.
    const shown = () => states.filter(state => list.queryByText(state));
    expect(shown()).toEqual([states[0]]);
    const Shown = Detail as Screen;
    // Drawn beside the hub, which stays mounted and can hear of the decision.
    render(
      <PortalHost>
        <Shown history={history as unknown as History} params={params} />
      </PortalHost>,
    );
    for (const name of taps) {
      // The last match is taken, as a button of the same name may stand earlier on the page.
      await act(async () => void fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!));
      await act(async () => jest.advanceTimersByTime(300));
    }
    expect(history.goBack).toHaveBeenCalledTimes(1);
    // The hub has not appeared again by now, so the new state doesn't depend on a reload by the
    // life cycle.
    expect(shown()).toEqual([states[1]]);
  },
);

// The heads use the totals of the answer, not the rows: fines have one row here but show 2单 and
// ￥61.50.
test('each list shows the total of its receipts, and how much of it is settled', async () => {
  const reason = { fineReason: '送货晚点', fineReasonNote: '晚到两小时' };
  const fine = { id: 2, fineMoneySappStr: '60.00', fineTimeStr: '2026-12-19', ...reason };
  const period = { startTimeStr: '2026-11-01 00:00', endTimeStr: '2026-11-30 23:59' };
  const rebate = {
    id: 3,
    rebateAmountStr: '80',
    billedAmountStr: '30',
    rebateTimeStr: '2026-12-20',
    ...period,
  };
  // Of 100.00 in all, 30.50 is paid, which leaves the 69.50 expected as still to pay.
  const charge = {
    id: 4,
    chargeTypeStr: '陈列费',
    amontStr: '100.00',
    balanceStr: '30.5',
    class1Name: '蔬菜',
    uTStr: '2026-12-21',
  };
  await open({
    [paths.fines]: { rows: [fine], count: 2, money: 61.5 },
    [paths.rebates]: { rows: [rebate], count: 1, rebateMoney: '80.00', billedMoney: '30.00' },
    [paths.contract]: { rows: [charge], count: 1, sumApplyAmount: '100.00', sumReceivedAmount: '30.50' },
  });
  // Visited one after another; the lists stay drawn, so a single reading of the page covers them
  // all.
  for (const tab of ['罚款单', '返利单', '费用管理']) await choose(tab);
  expect(readFacts()).toMatchObject({
    '4单   | ￥120.00': '2026-12-20',
    '2026-12-20': '3单︱',
    '3单︱': '￥99.50',
    '2单   | ￥61.50': '罚款单ID: 2',
    '罚款单ID: 2': '罚¥60.00',
    罚款时间: '2026-12-19',
    罚款原因: '送货晚点。',
    备注: '晚到两小时',
    '1单   | ￥80.00(已分摊¥30.00)': '返利单ID3',
    返利单ID3: '返¥80',
    '返利时间：2026-12-20': '已分摊¥30',
    返利周期: '2026-11-01~2026-11-30',
    '1单   | ￥100.00': '已付30.50元 丨 待付69.50元',
    '费用单ID：4': '100.00 ',
    '分类：蔬菜': '已付30.5元',
    '时间：2026-12-21': '待付69.50元',
  });
});

// Goes from prices to stock quantities, which have a row, and on to return quantities, whose load
// fails.
test('each type of adjustment has rows of its own, also when the next type fails', async () => {
  // From 20.00 to 18.00 is 2 斤 less, and 2 × 3.1 makes the 6.2. The row shows the sign before the
  // currency, as -¥6.2.
  const change = {
    id: 7,
    skuDTO: { name: '番茄', valuationUnitName: '斤' },
    originWeightStr: '20.00',
    afterWeightStr: '18.00',
    diffMoneyStr: '-2',
    diffAmountStr: '-6.2',
    lastPrice: 3.1,
    fProcurementOrder: 731,
    fProcurementItem: 912,
    cTStr: '2026-12-20',
    reason: '有压伤',
  };
  await open({
    [paths.quantities]: { rows: [change], count: 1 },
    [paths.returnQuantities]: () => Promise.reject(new Error('offline')),
  });
  await choose('调整单');
  // Opens the picker by the label of the current type, moves its wheel one step and confirms. The
  // fake clock must run after each part, or the timers of the picker would stay pending.
  const nextType = async (current: string) => {
    await act(async () => void fireEvent.press(screen.getByText(current)));
    const increment = { nativeEvent: { actionName: 'increment' } };
    act(() => void fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', increment));
    act(() => jest.advanceTimersByTime(500));
    await press('确定');
    await act(async () => jest.advanceTimersByTime(500));
  };
  await nextType('单价调整单');
  expect(readFacts()).toMatchObject({
    '20.00': '调整前数量',
    2: '入库量下调(斤)',
    '18.00': '调整后数量',
    '调整单ID：7': '调整额：-¥6.2',
    '采购单ID：731': '调整量：-2斤|¥3.1',
    采购单行ID: '912',
    调整时间: '2026-12-20',
    调整原因: '有压伤',
  });
  await nextType('入库数量调整单');
  // The label has moved on although the load failed, and no row of the type before may stay under
  // it.
  expect(screen.getByText('退货调整单')).toBeTruthy();
  expect(screen.queryByText('番茄')).toBeNull();
  expect(screen.queryByText(/下调/)).toBeNull();
});
