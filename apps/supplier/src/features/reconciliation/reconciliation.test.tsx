/*
 * Tests the statement list and its detail screen against fake server answers. The open helper
 * renders the list with default answers that a test can replace, waits for the first ones, and
 * returns a function that gives the list requests made so far. The detail tests skip it and pass a
 * statement straight in as params. Time is fixed, so the default range has known ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { Picker, PortalHost } from '@zv/legacy-kit';
import { createRef, type Ref } from 'react';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import type { AccountStatement } from './api';
import { Reconciliation } from './Reconciliation';
import { ReconciliationDetail } from './ReconciliationDetail';

// Jest hoists this call above the imports, so the screens already load the replaced module.
jest.mock('../../core/server/postMethod');

const paths = { list: '/accountStatement/list', notice: '/accountStatement/noti', cities: '/city/getCity' };
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
/**
 * Method 3001 makes this an acceptance, so the status, the remark and the bill's fields are shown.
 * The sums add up in cents: 1500 paid, 300 written off and 199 unpaid make 1999.
 */
const statement: AccountStatement = {
  cityName: '北京',
  requestMoney: 1999,
  money: 1500,
  balanceMoney: 300,
  unPaidMoney: 199,
  payDate: '2026-12-01',
  settlementMethod: 3001,
  settlementMethodName: '银行承兑汇票',
  acceptStatusName: '退票',
  acceptRemark: '户名不符',
  billNo: 'YP7',
  closeDate: '2026-12-31',
};

async function open(answers: object = {}, page?: Ref<LifeCycle>) {
  // The caller's answers are spread last, so they replace the defaults for the same path.
  const calls = answerServers({
    [paths.list]: [statement],
    [paths.notice]: { hasWaitSignNoti: true, hasSignedNoti: true },
    [paths.cities]: { cityList: [{ cityId: 2, cityName: '上海' }] },
    ...answers,
  });
  render(
    <PortalHost>
      <Reconciliation ref={page} history={history} params={{}} />
    </PortalHost>,
  );
  // An empty async act lets the pending answers resolve and their state updates reach the screen
  // before the test goes on.
  await act(async () => {});
  // Filters the recorded calls anew each time, so requests made after opening are included.
  return () => calls.filter(({ path }) => path === paths.list);
}

// The clock stands at 23 December 2026, 10:00 local time. Months count from 0, so 11 is December.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23, 10) }));

test('a range includes its first and last day; after a change of city the old city’s answer is ignored', async () => {
  // Each list request stores its resolver here, so the test decides when and in which order the
  // answers arrive.
  const answers: ((rows: AccountStatement[]) => void)[] = [];
  const asked = await open({
    [paths.list]: () => new Promise<AccountStatement[]>(resolve => answers.push(resolve)),
  });
  const now = Date.now() / 1000;
  const day = 24 * 60 * 60;
  // Local midnight on 23 November, 30 days before the fixed day. The time of day is left out, as
  // the first day must count in full.
  const payDateSt = +new Date(2026, 10, 23) / 1000;
  expect(asked()[0]).toMatchObject({ payDateSt, payDateEt: now + day, cityId: '', page: 1 });
  expect(screen.getByText(/签收. 您有已签收的承兑汇票/)).toBeTruthy();

  // Calls the picker's handler directly with the id of 上海, in the array form that a one-column
  // picker gives.
  await act(async () => screen.UNSAFE_getByType(Picker).props.onOk([2]));
  expect(asked()[1]).toMatchObject({ cityId: 2, page: 1 });
  // The answer for the new city arrives first and the one for all cities after it. The late answer
  // must not replace the rows on screen.
  await act(async () => answers[1]!([{ ...statement, cityName: '上海市' }]));
  await act(async () => answers[0]!([statement]));
  expect(screen.getByText('上海市')).toBeTruthy();
  expect(screen.queryByText('北京')).toBeNull();
});

test('cities that failed to load are requested again when the user opens the city picker', async () => {
  let isClosed = true;
  const cityList = [{ cityId: 2, cityName: '上海' }];
  // The function runs for each request, so clearing isClosed makes the next one succeed. An answer
  // with ret 0 and an error counts as a failure.
  await open({ [paths.cities]: () => (isClosed ? { ret: 0, error: { msg: '系统维护中' } } : { cityList }) });
  isClosed = false;
  // The header shows 全部 as the chosen city. Pressing it opens the picker, which asks again because
  // there is no answer yet.
  await act(async () => void fireEvent.press(screen.getByText('全部')));
  expect(screen.getByText('上海')).toBeTruthy();
});

test('the notice of waiting acceptances closes when another screen opens', async () => {
  const page = createRef<LifeCycle>();
  await open({}, page);
  expect(screen.getByText(/您有待签收的承兑汇票/)).toBeTruthy();
  expect(readFacts()).toMatchObject({
    应付: '19.99',
    已付: '15.00',
    核销: '3.00',
    未付: '1.99',
    付款时间: '2026-12-01',
    结算方式: '银行承兑汇票',
    承兑状态: '退票',
    备注: '户名不符',
  });
  // The test calls the life cycle method through the ref, as the host does when another screen
  // covers this one.
  act(() => page.current?.componentDidDisappear?.());
  expect(screen.queryByText(/您有待签收的承兑汇票/)).toBeNull();
});

test('a page that fails to load clears the list', async () => {
  let fails = false;
  const asked = await open({
    [paths.list]() {
      if (fails) throw new Error('offline');
      // Exactly 50 rows fill a page, so the list expects more and asks for page 2 at its end.
      return Array.from({ length: 50 }, () => statement);
    },
  });
  fails = true;
  const list = screen.getByTestId('statements');
  await act(async () => void fireEvent(list, 'endReached'));
  expect(asked().map(({ page }) => page)).toEqual([1, 2]);
  expect(screen.queryByText('北京')).toBeNull();
  // The list is looked up again after the failure. Reaching the end of the cleared list must not
  // send a third request.
  await act(async () => void fireEvent(screen.getByTestId('statements'), 'endReached'));
  expect(asked()).toHaveLength(2);
});

test('a tap on a statement’s sum shows its documents, without their empty fields', async () => {
  // The amount 0 must keep its line, while the empty remark must lose it.
  const balancePayList = [{ docId: 5, docMoney: 1999, money: 0, remark: '' }];
  const params = { ...statement, acceptRemark: '', balancePayList };
  render(<ReconciliationDetail history={history} params={params} />);
  // Labels are the texts that end in a colon with or without a space. Comparing the whole array
  // also checks their order and that no other label appears.
  const facts = () => screen.getAllByText(/: ?$/).map(({ props }) => props.children);
  const head = ['城市: ', '付款时间: ', '结算方式: ', '银承票号: ', '日期: ', '票面金额: ', '承兑状态: '];
  expect(facts()).toEqual(head);
  fireEvent.press(screen.getByText('核销'));
  // This statement has no invoices, so opening 应付 must add no labels.
  fireEvent.press(screen.getByText('应付'));
  expect(facts()).toEqual([...head, '单据ID: ', '单据金额: ', '核销金额: ']);
});

test('a statement and its documents tell what was to be paid, how, and what is left', () => {
  const invoice = {
    invoiceNum: '04417',
    invoiceDate: '2026-11-20',
    invoiceCode: '1100',
    invoiceMoney: 5000,
    money: 1999,
    invoiceTypeName: '专票',
  };
  const payment = {
    cityName: '上海',
    money: 1500,
    payDate: '2026-12-02',
    docStatusName: '已付款',
    settlementMethodName: '电汇',
  };
  const writeOff = {
    docId: 5,
    docMoney: 400,
    money: 300,
    remark: '少记两箱',
    typeName: '补偿单',
    entruster: '绿源',
    corpOperatorName: '鲜达',
    sourceCityName: '天津',
  };
  const documents = {
    rptReqpayInvoices: [invoice],
    rptReqpayHoldRepayList: [payment],
    balancePayList: [writeOff],
  };
  render(<ReconciliationDetail history={history} params={{ ...statement, ...documents }} />);
  // Documents stay hidden until their sum is tapped, so all three sections are opened before
  // anything is read.
  for (const sum of ['应付', '已付', '核销']) fireEvent.press(screen.getByText(sum));
  expect(readFacts()).toMatchObject({
    城市: '北京',
    付款时间: '2026-12-01',
    结算方式: '银行承兑汇票',
    银承票号: 'YP7',
    日期: '2026-12-31',
    票面金额: '15.00',
    承兑状态: '退票',
    备注: '户名不符',
    未付: '1.99',
  });
  // Labels such as 城市 and 备注 occur in more than one card, so each section is read by its title.
  // The head says 北京, while the payment under 已付 says 上海.
  expect(readFacts('应付')).toMatchObject({
    应付: '19.99',
    发票号码: '04417',
    开票日期: '2026-11-20',
    发票代码: '1100',
    总金额: '50.00',
    城市金额: '19.99',
    发票类型: '专票',
  });
  expect(readFacts('已付')).toMatchObject({
    已付: '15.00',
    城市: '上海',
    付款金额: '15.00',
    付款日期: '2026-12-02',
    单据状态: '已付款',
    结算方式: '电汇',
  });
  expect(readFacts('核销')).toMatchObject({
    核销: '3.00',
    单据ID: '5',
    单据金额: '4.00',
    核销金额: '3.00',
    备注: '少记两箱',
    核销类型: '补偿单',
    委托方: '绿源',
    受托方: '鲜达',
    费用管理城市: '天津',
  });
});
