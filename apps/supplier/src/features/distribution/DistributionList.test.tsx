/*
 * Runs the list with its real boxes and replaces only the way to the server, so the tests can
 * compare the bodies that would be sent. Each test mounts one tab through `open`, acts on visible
 * text and then reads `sent`. `lines` and `answer` are shared by the whole module and read at the
 * time of a request, so a test can change the server's behaviour midway.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { history } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice, touchCounts } from '@zv/phone/src/testing';
import { postMethod } from '../../core/server/postMethod';
import { isReached, readFacts } from '../../ui/testing';
import type { DistributionOrderItem } from './api';
import { DistributionList, type TabList } from './DistributionList';
import { sampleLine } from './testing';

// Jest lifts this call above the imports, so the modules under test receive the mock too.
jest.mock('../../core/server/postMethod', () => ({ postMethod: jest.fn() }));
const post = postMethod as jest.Mock;

/** The server's answer to all requests but the list's. */
let answer: unknown = { code: 1 };
/**
 * The mock reads this variable at each request. That is why `open` can set the rows after
 * `beforeEach` has installed the mock.
 */
let lines: DistributionOrderItem[] = [];

/**
 * Bodies of the requests to one path, oldest first. The slash makes the whole last segment match,
 * not just the end of a longer name.
 */
const sent = (path: string) =>
  post.mock.calls.filter(([url]) => url.endsWith(`/${path}`)).map(([, body]) => body);

/**
 * The list waits for its first `refresh`, so mounting alone would leave it empty. The async `act`
 * lets the rows arrive before the test goes on.
 */
async function open(orderStatus: number, ...shown: DistributionOrderItem[]) {
  lines = shown;
  const list: { current: TabList | null } = { current: null };
  render(
    <PortalHost>
      <DistributionList ref={list} orderStatus={orderStatus} />
    </PortalHost>,
  );
  await act(async () => list.current?.refresh());
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The load made by `open` is not a reload: two list requests in all give 1.
 */
const reloads = () => sent('mapListDistributionOrderNew').length - 1;

// Time stands still until a test advances it, or until `waitFor` or a `findBy…` query does so
// while it waits. `mockReset` also drops what an earlier test put in place of the implementation.
beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset();
  answer = { code: 1 };
  // `answer` may be a promise as well. The async function then settles with it, which lets a test
  // hold a reply back.
  post.mockImplementation(async (url: string) =>
    url.endsWith('mapListDistributionOrderNew') ? { rows: lines, extDataMap: { roleId: 3 } } : answer,
  );
});

// The sample orders 2 boxes of 20斤 each, so '40.0' is read as 40, equals the order and ships
// without a question. The body carries it as '40.00'.
test('the ordered quantity ships at once, however often the button is tapped', async () => {
  await open(21, sampleLine({ orderStatus: 21 }));
  expect(isReached(screen.getByRole('button', { name: '出库' }))).toBe(true);
  press('出库');
  type('实际出库量', '40.0');
  expect(screen.getByText('约 2.00箱')).toBeTruthy();
  await tapTwice(screen.getByText('确定'));
  expect(await screen.findByText('出库量确认成功，请开始配送')).toBeTruthy();
  expect(sent('changeOmcOrderNew')).toEqual([{ fOmcOrderItem: 1, distributeWeight: '40.00' }]);
  expect(reloads()).toBe(1);
  await waitFor(() => expect(screen.queryAllByText('出库量确认').length).toBe(0));
});

test('while a slow list reloads, the next line can be shipped, but not the same one again', async () => {
  await open(21, ...[1, 2].map(omcOrderItemId => sampleLine({ omcOrderItemId, orderStatus: 21 })));
  fireEvent.press(screen.getAllByText('出库')[0]!);
  type('实际出库量', '40');
  post.mockImplementation((url: string) =>
    url.endsWith('mapListDistributionOrderNew') ? new Promise(() => {}) : Promise.resolve(answer),
  );
  press('确定');
  await waitFor(() => expect(screen.queryAllByText('出库量确认').length).toBe(0));
  press('出库');
  expect(screen.getByLabelText('实际出库量').props.value).toBe('');
  type('实际出库量', '40');
  await act(async () => press('确定'));
  expect(sent('changeOmcOrderNew').map(({ fOmcOrderItem }) => fOmcOrderItem)).toEqual([1, 2]);
});

// The entry is compared with the 40斤 of the order, not with its 2 boxes. So '2' counts as
// different although the digit is the same.
test('the user must confirm a quantity that differs from the order, after the box has closed', async () => {
  await open(21, sampleLine({ orderStatus: 21 }));
  press('出库');
  type('实际出库量', '2');
  act(() => void jest.advanceTimersByTime(2000));
  touchCounts(270, 310);
  // A finger stays down for a moment.
  act(() => void jest.advanceTimersByTime(100));
  press('确定');
  expect(await screen.findByText('您输入的出库量和下单量不一致, 是否继续操作出库?')).toBeTruthy();
  // The user knows this question and answers it at once.
  expect(touchCounts(260, 380)).toBe(true);
  expect(screen.queryAllByText('出库量确认').length).toBe(0);
  expect(sent('changeOmcOrderNew')).toEqual([]);
  // With the box gone, 确定 names only the button of the question. Two matches would make `press`
  // throw.
  press('确定');
  await waitFor(() =>
    expect(sent('changeOmcOrderNew')).toEqual([{ fOmcOrderItem: 1, distributeWeight: '2.00' }]),
  );
});

// An empty entry has words of its own; text and negative numbers share the others. After each the
// box is still open for a correction.
test.each([
  ['', '到货量不能为空'],
  ['两箱', '请输入正确的数量'],
  ['-5', '请输入正确的数量'],
])('the entry "%s" is no quantity', async (entry, words) => {
  await open(23, sampleLine());
  press('到货');
  type('实际到货量', entry);
  await act(async () => press('确定'));
  expect(screen.getByText(words)).toBeTruthy();
  expect(screen.getByText('到货量确认')).toBeTruthy();
  expect(sent('sendCompanySmsBatch')).toEqual([]);
});

// 40.5 differs from 40, so the question comes first. The upper limit is checked only after the
// user agrees, hence the second 确定 before the refusal.
test('more than was ordered cannot arrive', async () => {
  await open(23, sampleLine());
  press('到货');
  type('实际到货量', '40.5');
  press('确定');
  await screen.findByText('您输入的到货量和下单量不一致, 是否继续验证?');
  press('确定');
  expect(await screen.findByText('到货量不能大于下单量')).toBeTruthy();
  expect(sent('sendCompanySmsBatch')).toEqual([]);
});

test('the box stays open until the answer, and a refusal keeps what was typed', async () => {
  // The promise below runs its function at once and replaces this placeholder, so the test can
  // refuse whenever it likes.
  let refuse = () => {};
  answer = new Promise(resolve => (refuse = () => resolve({ ret: 0, error: { msg: '订单状态已变化' } })));
  await open(23, sampleLine());
  press('到货');
  type('实际到货量', '40');
  await act(async () => press('确定'));
  expect(screen.getByTestId('cover')).toBeTruthy();
  await act(async () => refuse());
  expect(sent('sendCompanySmsBatch')).toEqual([{ fOmcOrderItem: 1, distributeWeight: '40.00' }]);
  // Long enough for the box to close.
  act(() => void jest.advanceTimersByTime(1000));
  expect(screen.getByLabelText('实际到货量').props.value).toBe('40');
  // The list reloads, since a colleague may have been quicker.
  expect(reloads()).toBe(1);
});

// Six characters send without a button. The arrived quantity, 38, comes from the row and goes
// along as a number. '123 457' is sent as 123457, so the space must go before the characters are
// counted.
test('a code is sent with its last character, and again after a correction', async () => {
  answer = { ret: 0, error: { msg: '验证码错误' } };
  await open(23, sampleLine({ status: '1', distributeWeight: 38 }));
  press('校验验证码');
  type('验证码', '12345');
  expect(sent('checkOmcVerifyCodeBatch')).toEqual([]);
  await act(async () => type('验证码', '123456'));
  // Screen readers find only the field, not the boxes.
  expect(screen.getByText('6', { includeHiddenElements: true })).toBeTruthy();
  answer = { code: 1 };
  // A seventh character sends nothing.
  await act(async () => type('验证码', '1234567'));
  type('验证码', '12345');
  await act(async () => type('验证码', '123 457'));
  expect(sent('checkOmcVerifyCodeBatch')).toEqual(
    ['123456', '123457'].map(verifyCode => ({ fOmcOrderItem: 1, verifyCode, distributeWeight: 38 })),
  );
  expect(screen.getByText('验证码校验成功')).toBeTruthy();
});

// Status '2' offers the same two buttons as '1'. The body names the line and its order, but no
// quantity.
test('a code is cancelled only after the user has confirmed it', async () => {
  await open(23, sampleLine({ status: '2', distributeWeight: 38 }));
  press('取消验证码');
  expect(sent('cancelVerifyCodeBatch')).toEqual([]);
  await act(async () => press('确定'));
  expect(sent('cancelVerifyCodeBatch')).toEqual([{ fOmcOrderItem: 1, fMallOrder: 20417300 }]);
  expect(screen.getByText('验证码取消成功')).toBeTruthy();
});

// The 23 given to `open` is the state of the tab, not of the line. The cell goes by the row alone,
// so lines in state 21 and 24 can be tried in the same tab.
test.each<[string, Partial<DistributionOrderItem>, string[]]>([
  ['waiting in the store', { orderStatus: 21, status: '1' }, ['出库']],
  ['on the road', {}, ['到货']],
  ['on the road, with null as the code’s status', { status: null }, ['到货']],
  ['on the road, from a source that needs no arrival', { source: 22 }, []],
  ['whose code has been sent', { status: '1' }, ['取消验证码', '校验验证码']],
  ['completed', { orderStatus: 24, status: '1' }, []],
])('a line %s offers its next steps', async (_state, fields, buttons) => {
  await open(23, sampleLine(fields));
  // The count catches a surplus button, which the loop would not notice. The card's head is
  // announced as a link and doesn't count.
  expect(screen.queryAllByRole('button').length).toBe(buttons.length);
  for (const button of buttons) expect(screen.getByText(button)).toBeTruthy();
});

// One line arrived with 0 and the other has no quantity, so the label appears exactly once.
// Pressing '0 斤' reaches the `onPress` of the card around it. The role 3 comes from `extDataMap`
// in the mocked list answer.
test('an arrived quantity of 0 is shown, an unknown one is not; the details get the `roleId` of the answer', async () => {
  const push = jest.spyOn(history, 'push').mockImplementation(() => {});
  const line = sampleLine({ distributeWeight: 0 });
  await open(23, line, sampleLine({ omcOrderItemId: 2, skuName: '黄瓜' }));
  expect(readFacts()).toMatchObject({
    '20417300 番茄（沙瓤，直径6-8厘米）': '配送中',
    配送中: '京华国际大酒店餐饮管理有限公司中央厨房采购部',
    下单量: '2箱 / 40斤',
    配送时间: '2026-03-12 05:30',
  });
  expect(screen.getAllByText('到货量:')).toHaveLength(1);
  press('0 斤');
  expect(push).toHaveBeenCalledWith('DistributionDetail', { infoDetail: line, roleId: 3 });
});
