/*
 * Tests the home tab as a whole, with the real cells, dialogs and data hook, and `CountCell` once
 * on its own. Only the edges are mocked: the server's requests, the click reports, the update
 * check and the chart. A test sets the server's answers, mounts the page with `open`, acts through
 * the page's life cycle or by pressing texts, and checks what stands on the screen or which mock
 * was called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { LifeCycle } from '@zv/host';
import { createRef } from 'react';
import { api } from '../../core/server/api';
import { sessionStores } from '../../core/session/sessionStores';
import { update } from '../../core/update/update';
import { crashReporter } from '../../core/usage/crashReporter';
import { tracking } from '../../core/usage/tracking';
import { Chart } from '../../ui/chart';
import { readFacts } from '../../ui/testing';
import { CountCell } from './CountCell';
import { HomeTabPage } from './HomeTabPage';

jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
jest.mock('../../core/update/update', () => ({ update: jest.fn() }));
// Draws nothing, but records its props, which `chart` below reads.
jest.mock('../../ui/chart', () => ({ Chart: jest.fn(() => null) }));
// Jest moves these calls above the imports, so the page already gets the mocks when it is loaded.
// A request that isn't in this list would be undefined, and calling it would throw.
jest.mock('../../core/server/api', () => ({
  api: Object.fromEntries(
    ['homeIndex', 'forceMsgList', 'readForceMsg', 'isFristNotice', 'noticeRead', 'zehengShow'].map(name => [
      name,
      jest.fn(),
    ]),
  ),
}));

/**
 * The cast to a plain `jest.Mock` lets tests answer with just the fields they need.
 */
const call = (name: keyof typeof api) => jest.mocked(api[name]) as jest.Mock;
/**
 * The props of the latest render. It throws if no chart has been drawn yet.
 */
const chart = () => jest.mocked(Chart).mock.lastCall![0];
/**
 * A refusal arrives as a normal answer and doesn't reject. A lost connection is the other kind of
 * failure, and the tests cover both.
 */
const refusal = { ret: 0, error: { msg: '系统繁忙' } };
const loan = { status: 4 };
/**
 * The picture's address is the target itself, which gives each banner its own key in the carousel.
 */
const banner = (pic_click: string, pic_name = pic_click) => ({ pic_src: pic_click, pic_click, pic_name });
const week = (weekStart: string, def1: number, circleRatio: number | string) => ({
  weekStart,
  def1,
  circleRatio,
});
/**
 * A full answer. The weeks stand newest first, as the server sends them, and stranger is a task
 * that the page doesn't know and must leave out.
 */
const home = {
  picInfoList: [banner('https://a.cn/guide', '指南|n.1.2.0'), banner('zeliandai'), banner('survey')],
  waitTaskList: [
    { key: 'contract', value: 1 },
    { key: 'bill', value: { billNum: 2, billAmount: '10.5' } },
    { key: 'poi', value: 3 },
    { key: 'stranger', value: 1 },
  ],
  supplierLoan: loan,
  supplierStatistics: { statisticsData: [week('C', 300, 0.5), week('B', 200, 1), week('A', 100, '--')] },
  lightData: { yellow: [{ skuId: 7, skuName: '黄瓜' }], red: [{ skuId: 8, skuName: '土豆' }] },
  supplierId: 71,
};

const history = { push: jest.fn() };
const changeTab = jest.fn();
const showCityView = jest.fn();
const page = createRef<LifeCycle>();

/**
 * The empty `act` lets the mocked answers arrive and the page render them before a test looks at
 * it.
 */
async function open() {
  render(
    <HomeTabPage ref={page} history={history as never} changeTab={changeTab} showCityView={showCityView} />,
  );
  await act(async () => {});
}

beforeEach(() => {
  // Clears the recorded calls but keeps the answers that were set, so the defaults below are set
  // again for each test. `noticeRead` and `readForceMsg` have none; a test that answers a dialog
  // sets its own.
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({ name: '绿源', cityName: '北京', fSupplierBasic: 71 });
  call('homeIndex').mockResolvedValue(home);
  call('forceMsgList').mockResolvedValue({ forceMsgList: [], redPointSize: 0 });
  call('isFristNotice').mockResolvedValue({ isFirstNotice: false });
  call('zehengShow').mockResolvedValue({ ZEHENG_SHOW: 'yes' });
});

test('the page loads once when it is mounted and again when it appears; it looks for an update only once', async () => {
  await open();
  // Both appearances come within one `act` and must lead to one load between them. With the one
  // from mounting that makes two calls of each request.
  await act(async () => {
    page.current?.componentDidAppear?.();
    page.current?.componentDidAppear?.({ switchTab: true });
  });
  for (const name of ['homeIndex', 'forceMsgList', 'isFristNotice', 'zehengShow'] as const) {
    expect(call(name)).toHaveBeenCalledTimes(2);
  }
  expect(update).toHaveBeenCalledTimes(1);
  // The id is the number 71 in the session and reaches the crash reporter as text.
  expect(crashReporter.user).toEqual({ username: '绿源', userId: '71' });
});

test('each button opens its screen and reports its click', async () => {
  await open();
  // Each row holds the text to press, the mock that must be called followed by its arguments, and
  // the click id.
  const touches: [touch: string, effect: unknown[], clickId?: string][] = [
    ['北京', [showCityView], 'n.4101.8194.0'],
    ['直送', [history.push, 'DistributionOrder'], 'n.4101.8197.0'],
    ['预约', [changeTab, 2, { page: 1 }], 'n.4101.8198.0'],
    ['更多', [history.push, 'More', { isShowZehengLoan: true, supplierLoan: loan }], 'n.4101.8206.0'],
    ['7-黄瓜', [history.push, 'RedLight', { supplierId: 71 }], 'n.4101.10556.0'],
    ['去订单中心', [changeTab, 2, { page: 0 }], 'n.4101.8207.0'],
  ];
  for (const [touch, [target, ...given], clickId] of touches) {
    // Without this, `lastCall` could still hold the click of the row before.
    jest.clearAllMocks();
    fireEvent.press(screen.getByText(touch));
    expect(target).toHaveBeenCalledWith(...given);
    // Compares just the first argument, because the quality row reports the supplier's id as a
    // second one.
    expect(jest.mocked(tracking.click).mock.lastCall?.[0]).toBe(clickId);
  }
  // Both cells have a button with the same words. They come in the order of `waitTaskList`, the
  // contract before the bills.
  const [contract, bill] = screen.getAllByText('去确认');
  fireEvent.press(contract!);
  expect(history.push).toHaveBeenLastCalledWith('ContractModify', undefined);
  fireEvent.press(bill!);
  expect(history.push).toHaveBeenLastCalledWith('BillManager', undefined);
});

test('banners open web pages and screens; the loan’s banner shows only while the loan is switched on', async () => {
  await open();
  // Takes the first match, so the test doesn't depend on how many copies of a banner the carousel
  // draws.
  const press = (name: string) => fireEvent.press(screen.getAllByLabelText(name)[0]!);
  press('指南');
  expect(history.push).toHaveBeenLastCalledWith('WebViewLite', { url: 'https://a.cn/guide', title: '指南' });
  expect(tracking.click).toHaveBeenLastCalledWith('n.1.2.0');
  press('zeliandai');
  expect(history.push).toHaveBeenLastCalledWith('LoanDetail', { supplierLoan: loan });
  // A switch that can't be loaded counts as off, even though an earlier load said yes.
  call('zehengShow').mockRejectedValue(new Error('offline'));
  await act(async () => page.current?.componentDidAppear?.());
  expect(screen.queryAllByLabelText('zeliandai')).toEqual([]);
});

test('what stands on the page stays after a refused load; a missing list of notices counts as empty', async () => {
  await open();
  // The facts pair a text with its neighbour, such as the figure 2 with the label below it. The
  // amounts show that 300 becomes 300.00 and "10.5" becomes 10.50.
  expect(readFacts()).toMatchObject({
    预警: expect.stringContaining('触碰门槛值1次'),
    '7-黄瓜': expect.stringMatching(/^停采:.*触碰门槛值2次/),
    2: '待确认账单',
    '10.50': '账单金额',
    总金额: '300.00',
  });
  expect(screen.getByText('环比上升50%')).toBeTruthy();
  // The answer has the weeks as C, B, A, and the chart must get them as A, B, C.
  expect(chart().option).toMatchObject({
    xAxis: { data: ['A', 'B', 'C'] },
    series: [{ data: [100, 200, 300] }],
  });
  // The home data is refused while the other requests succeed. The tasks, the total and the loan
  // passed on by the banner must then come from the load before.
  call('homeIndex').mockResolvedValue(refusal);
  call('forceMsgList').mockResolvedValue({ forceMsgList: null });
  await act(async () => page.current?.componentDidAppear?.());
  expect(screen.getByText('今日有订单需确认')).toBeTruthy();
  expect(screen.getByText('300.00')).toBeTruthy();
  fireEvent.press(screen.getAllByLabelText('zeliandai')[0]!);
  expect(history.push).toHaveBeenLastCalledWith('LoanDetail', { supplierLoan: loan });
});

// Each failure is set for one call, so the second try gets the default answer from `beforeEach`.
test.each([
  ['refused', () => call('homeIndex').mockResolvedValueOnce(refusal)],
  ['lost', () => call('homeIndex').mockRejectedValueOnce(new Error('offline'))],
])('a first load that is %s can be tried again', async (_, fail) => {
  fail();
  await open();
  await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  expect(screen.getByText('300.00')).toBeTruthy();
});

test('the contract’s dialog stays until its answer is recorded; then the notices stay until they are read', async () => {
  jest.useFakeTimers();
  // Gives a closing dialog 400 ms of fake time to leave the tree before looking for its text.
  const gone = async (text: string) => {
    await act(async () => void (await jest.advanceTimersByTimeAsync(400)));
    expect(screen.queryByText(text)).toBeNull();
  };
  const msgList = [
    { id: 1, content: '检修', url: 'https://a.cn/1' },
    { id: 2, content: '放假' },
  ];
  call('forceMsgList').mockResolvedValue({ forceMsgList: msgList, redPointSize: 9 });
  // Will hold the promise's `resolve`, so that the test decides when the answer about the contract
  // arrives.
  let answerFirstNotice = (_answer: object) => {};
  call('isFristNotice').mockReturnValueOnce(
    new Promise(resolve => {
      answerFirstNotice = resolve;
    }),
  );
  await open();
  expect(screen.getByText('9')).toBeTruthy();
  // The notices have been loaded, as the 9 on the badge shows, but they wait while it is still
  // open whether the contract's dialog comes first.
  expect(screen.queryByText('放假')).toBeNull();
  await act(async () => answerFirstNotice({ isFirstNotice: true }));
  expect(screen.queryByText('放假')).toBeNull();

  // The first answer is refused and the second is recorded.
  call('noticeRead').mockResolvedValueOnce(refusal).mockResolvedValue({ code: 1 });
  // After the refusal the page asks again whether an answer is needed. It still is, so the dialog
  // stays for the second press.
  call('isFristNotice').mockResolvedValueOnce({ isFirstNotice: true });
  await act(async () => fireEvent.press(screen.getByText('不同意')));
  expect(call('noticeRead')).toHaveBeenLastCalledWith({ isAgree: 0 });
  await act(async () => fireEvent.press(screen.getByText('同意签署')));
  await gone('同意签署');

  // If the notices can't be marked as read, the dialog closes anyway. The next load opens it again.
  call('readForceMsg').mockRejectedValueOnce(new Error('offline')).mockResolvedValue(null);
  await act(async () => fireEvent.press(screen.getByText('我知道了')));
  await gone('放假');
  // The messages weren't marked as read, so the number on the badge stays.
  expect(screen.getByText('9')).toBeTruthy();
  await act(async () => page.current?.componentDidAppear?.());
  await act(async () => fireEvent.press(screen.getByText('我知道了')));
  expect(call('readForceMsg')).toHaveBeenLastCalledWith({ msgIds: '1,2' });
  await gone('放假');
  // The two notices come off the 9 unread messages without a new load.
  expect(screen.getByText('7')).toBeTruthy();

  // The mocked server still sends both notices, so this load opens the dialog again. Only the
  // first one has an address, and so there is a single 查看详情 to press.
  await act(async () => page.current?.componentDidAppear?.());
  fireEvent.press(screen.getByText('查看详情'));
  expect(history.push).toHaveBeenLastCalledWith('NotificationDetail', { url: 'https://a.cn/1' });
  await gone('放假');
  jest.useRealTimers();
});

test('a late answer to an older request doesn’t open an answered dialog again', async () => {
  const contract = { isFirstNotice: true };
  const notices = { forceMsgList: [{ id: 1, content: '检修' }], redPointSize: 1 };
  // These answers serve the load on mounting and open the dialogs. Later loads get the late
  // answers below, or the defaults.
  call('isFristNotice').mockResolvedValueOnce(contract);
  call('forceMsgList').mockResolvedValueOnce(notices);
  call('noticeRead').mockResolvedValue({ code: 1 });
  call('readForceMsg').mockResolvedValue(null);
  await open();
  jest.useFakeTimers();
  const answerLate: (() => void)[] = [];
  // Makes an answer that waits in `answerLate` until the test releases it.
  const late = (answer: object) => new Promise(resolve => answerLate.push(() => resolve(answer)));
  call('isFristNotice').mockReturnValueOnce(late(contract));
  call('forceMsgList').mockReturnValueOnce(late(notices));
  await act(async () => page.current?.componentDidAppear?.());
  // The order matters: the notices appear only after the contract has been answered.
  for (const button of ['同意签署', '我知道了']) {
    await act(async () => void fireEvent.press(screen.getByText(button)));
    await act(async () => void (await jest.advanceTimersByTimeAsync(400)));
  }
  // These answers were asked for before the buttons were pressed, so they describe a state that
  // has passed.
  await act(async () => {
    for (const answer of answerLate) answer();
  });
  expect(screen.queryAllByText(/合同条款变更|检修/)).toHaveLength(0);
  jest.useRealTimers();
});

test('a late answer to an older request doesn’t bring back an old task', async () => {
  await open();
  let answerLate = () => {};
  // The first visit gets no answer for now, and the second visit gets an empty task list at once.
  // The older answer, with its tasks, then arrives last and must be ignored.
  call('homeIndex').mockReturnValueOnce(new Promise(resolve => (answerLate = () => resolve(home))));
  call('homeIndex').mockResolvedValueOnce({ ...home, waitTaskList: [] });
  // Each visit has its own `act`, so each one sends its own request.
  for (const _visit of [1, 2]) await act(async () => page.current?.componentDidAppear?.());
  await act(async () => answerLate());
  expect(screen.queryAllByText('去确认')).toEqual([]);
});

test('after a lost answer both dialogs close', async () => {
  jest.useFakeTimers();
  // Rejects with a marked object and not with an ordinary error. Neither dialog learns whether its
  // answer was recorded, and both must still close.
  const lost = { isUnanswered: true };
  call('isFristNotice').mockResolvedValueOnce({ isFirstNotice: true });
  call('forceMsgList').mockResolvedValueOnce({ forceMsgList: [{ id: 1, content: '检修' }], redPointSize: 1 });
  for (const name of ['noticeRead', 'readForceMsg'] as const) call(name).mockRejectedValueOnce(lost);
  await open();
  for (const [button, text] of [
    ['同意签署', '合同条款变更'],
    ['我知道了', '检修'],
  ] as const) {
    await act(async () => void fireEvent.press(screen.getByText(button)));
    await act(async () => void (await jest.advanceTimersByTimeAsync(400)));
    expect(screen.queryByText(text)).toBeNull();
  }
  jest.useRealTimers();
});

test('the contract’s dialog closes if a colleague has already answered it', async () => {
  jest.useFakeTimers();
  // Only the first question says that an answer is needed. When the page asks again after the
  // refusal, it gets the default false and closes the dialog.
  call('isFristNotice').mockResolvedValueOnce({ isFirstNotice: true });
  call('noticeRead').mockResolvedValue(refusal);
  await open();
  await act(async () => void fireEvent.press(screen.getByText('同意签署')));
  await act(async () => void (await jest.advanceTimersByTimeAsync(400)));
  expect(screen.queryByText('同意签署')).toBeNull();
  jest.useRealTimers();
});

// Each row holds the totals, the axis's end, the left padding, the ratio and its line. The padding
// is 9 * (digits + 2.5): 0.5 has no whole digits and gives 22.5, while 20 counts for nothing
// beside 12345.6, whose five digits give 67.5. "Infinity" counts as 1 among the totals, so 8 ends
// the axis, and as a ratio it gives no line.
test.each([
  [[0.5], 0.5, 22.5, -0.031, '环比下降3.1%'],
  [[8, '3'], 8, 31.5, 0.1234, '环比上升12.34%'],
  [['12345.6', 20], 12345.6, 67.5, '--', '环比--'],
  [[], 1, 31.5, 0, undefined],
  // A server divides by 0.
  [['Infinity', 8], 8, 31.5, 'Infinity', undefined],
])('the axis for %j ends at %d, and its labels get %d points', (totals, max, left, ratio, text) => {
  render(<CountCell headerDef="" headerCircleRatio={ratio} xListData={[]} yListData={totals} />);
  expect(chart().padding).toEqual([5, 20, 30, left]);
  expect(chart().option).toMatchObject({ yAxis: [{ max }] });
  // Without a ratio line the query returns null, and the chain gives the undefined that the table
  // expects.
  expect(screen.queryByText(/环比/)?.props.children).toBe(text);
});
