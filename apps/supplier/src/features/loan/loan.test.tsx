/*
 * Tests the supplier's loan flow, from the page that a loan's state opens and the rules of the
 * form to the screens rendered against faked servers. `answerServers` takes answers keyed by path,
 * and the calls it returns show what a screen really sent. The tests share one `history` mock,
 * which is cleared after each of them, and a clock set to a fixed day, on which the expected month
 * depends. A screen test renders, lets the first answers arrive in an empty `act`, then taps and
 * reads what is shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { readingTime } from '@zv/toasts';
import { answerServers } from '../../core/server/testing';
import { openLoan } from '../../ui/menus/loanRoute';
import { readFacts } from '../../ui/testing';
import { applicationOf, type Entered, rulesOf } from './application';
import { LoanApply } from './LoanApply';
import { LoanDetail } from './LoanDetail';
import { ZelvoSupplyLoan } from './ZelvoSupplyLoan';

jest.mock('../../core/server/postMethod');

const paths = {
  balance: '/fiDfmSupLoan/getFiBalanceAndRate',
  contracts: '/fiDfmSupLoan/listContractWithPage',
  days: '/fiDfmSupLoan/listDfmBalanceWithPage',
  interest: '/fiDfmSupLoan/listDfmInterestSettlementWithPage',
  info: '/supplierContract/mapContractInfo',
  apply: '/fiDfmSupLoan/applySupplierLoan',
};
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
/**
 * The async `act` lets promises started by the tap settle before the test goes on, so the result
 * has to be awaited.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

// Months count from 0, so this is 20 February 2028, and the detail page is expected to ask for
// month '2'.
beforeEach(() => jest.useFakeTimers({ now: new Date(2028, 1, 20) }));
// `history` is shared, so without this the pushes of one test would turn up in the `mock.calls` of
// the next.
afterEach(() => jest.clearAllMocks());

test.each([
  [undefined, 'ZelvoSupplyLoan'],
  [0, 'ZelvoSupplyLoan'],
  [1, 'AuditStatus'],
  [2, 'AuditStatus'],
  [3, 'AuditStatus'],
  [4, 'LoanDetail'],
  [5, 'ZelvoSupplyLoan'],
  [6, undefined],
])('a loan in state %s opens %s', (status, route) => {
  openLoan(history, { status });
  // State 6 has no route, and the empty list proves that nothing at all was pushed.
  expect(jest.mocked(history.push).mock.calls).toEqual(route ? [[route, { supplierLoan: { status } }]] : []);
});

/**
 * Breaks no rule together with `given`, so a mistake found in a row below comes from what that row
 * changes.
 */
const complete: Entered = {
  workYears: 2,
  contactPerson: '王芳',
  contactPhone: '13800000000',
  isAgreed: true,
};
const given = { amount: '12.75', info: { fCategory1Str: '蔬菜', isView: true } };

// Rows with two broken parts pin the order of the rules: without a name and a phone number, the
// name is asked for first. The three malformed numbers have ten digits, a second digit outside 2
// to 9, and ten digits with a space that brings the length to eleven.
test.each<[string | undefined, Partial<typeof given>, Partial<Entered>]>([
  [undefined, {}, {}],
  ['借款金额为空', { amount: '' }, { workYears: 0 }],
  ['供应品类为空', { info: { fCategory1Str: '', isView: true } }, {}],
  ['请选择从业年数', {}, { workYears: 0, contactPerson: '' }],
  ['请输入联系人姓名', {}, { contactPerson: '', contactPhone: '' }],
  ['请输入联系人手机号', {}, { contactPhone: '' }],
  ['请输入正确的手机号', {}, { contactPhone: '1380000000' }],
  ['请输入正确的手机号', {}, { contactPhone: '11800000000' }],
  ['请输入正确的手机号', {}, { contactPhone: '1380000000 ' }],
  ['请同意泽链贷协议', {}, { isAgreed: false }],
  [undefined, { info: { fCategory1Str: '蔬菜', isView: false } }, { isAgreed: false }],
])('an application shows the mistake %s', (mistake, givenPart, enteredPart) => {
  // The spread is shallow: a row that changes `info` replaces the whole object and so has to give
  // both of its fields.
  const rules = rulesOf({ ...given, ...givenPart }, { ...complete, ...enteredPart });
  // Only the first broken rule counts. If none is broken, `find` gives undefined, which is what
  // the rows without a mistake expect.
  expect(rules.find(([isBroken]) => isBroken)?.[1]).toBe(mistake);
});

test('the amount is sent in whole yuan, never rounded up', () => {
  expect(applicationOf(given, complete).money).toBe(12);
  // Grouping commas must not end the number early: '286,500.75' becomes 286500.75 and is then cut
  // to 286500.
  expect(applicationOf({ ...given, amount: '286,500.75' }, complete).money).toBe(286500);
});

describe('the application', () => {
  /** Fills in the form and taps 确认申请 twice. The returned function answers the request. */
  async function send() {
    // Does nothing until the request is made, which puts the promise's `resolve` here. The
    // function that `send` returns reads the variable when it is called, so it gets the real one.
    let answer = (_text: string | Promise<string>) => {};
    const calls = answerServers({
      [paths.info]: { supplierName: '绿源', fCategory1Str: '蔬菜' },
      // The promise stays open until `answer` is called, so the test decides when and how the
      // server replies.
      [paths.apply]: () =>
        new Promise<string>(resolve => {
          answer = resolve;
        }),
    });
    render(
      <PortalHost>
        <LoanApply history={history} params={{ fiBalance: '500.9' }} />
      </PortalHost>,
    );
    await act(async () => {});
    expect(readFacts()).toMatchObject({ 借款金额: '500.9', 企业名称: '绿源', 供应品类: '蔬菜' });
    await press('请选择从业年数');
    await press('5年以上');
    fireEvent.changeText(screen.getByPlaceholderText('请输入联系人姓名'), '王芳');
    // A number copied from an iPhone's contacts holds invisible characters.
    const pasted = '\u202D138 0000 0000\u202C';
    // The direction marks and the spaces have to go before the check, as the pattern accepts
    // exactly eleven digits and nothing else.
    fireEvent.changeText(screen.getByPlaceholderText('请输入联系人手机号'), pasted);
    await tapTwice(screen.getByText('确认申请'));
    // Two taps give one request. The balance '500.9' is sent as 500, and the choice 5年以上 as 3.
    expect(calls.filter(({ path }) => path === paths.apply)).toEqual([
      {
        path: paths.apply,
        money: 500,
        workScope: '蔬菜',
        workYears: 3,
        contactPerson: '王芳',
        contactPhone: '13800000000',
      },
    ]);
    return (text: string | Promise<string>) => act(async () => answer(text));
  }

  test.each([
    ['opens the review page', '申请成功', [['AuditStatus', { status: 1 }]]],
    ['stays open with a message if the server didn’t accept it', '处理中', []],
  ])('is sent once and %s', async (_name, words, opened) => {
    const answer = await send();
    await answer(words);
    expect(jest.mocked(history.push).mock.calls).toEqual(opened);
    expect(screen.queryAllByText('操作未完成，请刷新后核对')).toHaveLength(opened.length ? 0 : 1);
  });

  test('may have arrived if the answer is lost, so the next tap asks first', async () => {
    const answer = await send();
    // Resolving with a rejected promise makes the open request fail. `isUnanswered` marks a
    // failure after which nobody knows whether the application arrived.
    await answer(Promise.reject({ isUnanswered: true }));
    // Time is faked, so it has to be moved by hand; the async variant also lets promises run
    // between timers.
    await act(() => jest.advanceTimersByTimeAsync(readingTime));
    await press('确认申请');
    expect(screen.getByText('可能已经提交，是否再次提交？')).toBeTruthy();
  });
});

test.each([
  ['-5', '0'],
  ['0.00', '0'],
  [null, '0'],
  ['1200.50', '1200.50'],
  ['1,200.50', '1,200.50'],
])('with a balance of %s the front page offers %s', async (fiBalance, shown) => {
  answerServers({ [paths.balance]: { fiBalance, rateOfDay: '0.04%' }, [paths.contracts]: [] });
  render(<ZelvoSupplyLoan history={history} params={{}} />);
  await act(async () => {});
  expect(readFacts()).toMatchObject({ '可借额度(元)': shown, 日利率: '0.04%' });
  fireEvent.press(screen.getByText(/^我已经阅读并同意了/));
  expect(screen.getByRole('checkbox')).toBeChecked();
  await press('立即申请');
  // The next page gets the balance just as the server sent it, comma included, while a balance
  // shown as '0' leads nowhere.
  expect(jest.mocked(history.push).mock.calls).toEqual(shown === '0' ? [] : [['LoanApply', { fiBalance }]]);
});

test('an empty string in place of the contracts means that there are none', async () => {
  answerServers({ [paths.balance]: { fiBalance: '9', rateOfDay: '0.04%' }, [paths.contracts]: '' });
  render(<ZelvoSupplyLoan history={history} params={{}} />);
  await act(async () => {});
  // Finding '9' proves that the page did load, so the missing button isn't merely the sign of a
  // blank screen.
  expect([screen.queryByText('9'), screen.queryByText('历史对账单')]).toEqual([expect.anything(), null]);
});

test('when the balance fails to load the page shows no amount, and the user can’t apply', async () => {
  // A function, so that the rejection arises when the request is made and not earlier, when
  // nothing would be there to handle it.
  const answers = { [paths.balance]: () => Promise.reject(new Error('offline')), [paths.contracts]: [] };
  answerServers(answers);
  render(<ZelvoSupplyLoan history={history} params={{}} />);
  await act(async () => {});
  // A failure must not look like a balance of zero.
  expect(screen.queryByText('0')).toBeNull();
  expect(screen.queryByText('立即申请')).toBeNull();
  answerServers({ ...answers, [paths.balance]: { fiBalance: '88' } });
  await press('加载失败，点击重试');
  expect(screen.getByText('88')).toBeTruthy();
});

test('a tab loads when it is opened, for the contract that is chosen then', async () => {
  const day = { cTStr: '2028-02-19', endBalanceStr: '800', repayMoneyStr: '55' };
  const calls = answerServers({
    [paths.contracts]: [{ contractNo: 'A' }, { contractNo: 'B' }],
    // Contract B answers with null in place of rows, which has to count as an empty month and
    // gives the deposit of 0 below.
    [paths.days]: ({ contractNo }: { contractNo: string }) => ({
      rows:
        contractNo === 'A'
          ? [{ ...day, loanMoneyStr: '100.5', refundMoneyStr: '20', depositBalanceStr: '9' }]
          : null,
    }),
    // With the null record this is a full page, so there may be more.
    [paths.interest]: () => ({
      rows: [null, ...Array.from({ length: 19 }, (_, at) => ({ cTStr: `${at}日` }))],
    }),
  });
  render(
    <PortalHost>
      <LoanDetail history={history} params={{}} />
    </PortalHost>,
  );
  await act(async () => {});
  // A shown text is paired here with the one after it, so the row reads as a chain: the day, then
  // 100.5 + 20 = 120.50, then the balance 800.00.
  expect(readFacts()).toMatchObject({
    '当日放款金额(元)': '100.5',
    '100.5': '保证金9元',
    '2028-02-19': '120.50',
    '120.50': '800.00',
  });

  await act(async () => void fireEvent.press(screen.getByRole('tab', { name: '利息明细' })));
  expect([screen.getByText('1日'), screen.queryByText('已加载全部')]).toEqual([expect.anything(), null]);
  await press('历史对账单');
  await press('B');
  // The header shows the chosen contract too.
  expect(screen.getByText('保证金0元')).toBeTruthy();
  await act(async () => void fireEvent.press(screen.getByRole('tab', { name: '回款明细' })));

  const month = { year: '2028', month: '2', sortOrder: 'desc' };
  // The first call, for the contracts, is left out. Choosing B makes two requests while the
  // interest tab is open: the days, which the header needs, and the interest. The repayments tab
  // then asks for the days itself.
  expect(calls.slice(1)).toEqual([
    { path: paths.days, ...month, pageSize: 29, contractNo: 'A' },
    { path: paths.interest, ...month, page: 1, pageSize: 20, contractNo: 'A' },
    { path: paths.days, ...month, pageSize: 29, contractNo: 'B' },
    { path: paths.interest, ...month, page: 1, pageSize: 20, contractNo: 'B' },
    { path: paths.days, ...month, pageSize: 29, contractNo: 'B' },
  ]);
});

test('when the contracts load late, the open tab shows the days of the requested contract', async () => {
  let answer = (_contracts: object[]) => {};
  answerServers({
    [paths.contracts]: () => new Promise<object[]>(resolve => (answer = resolve)),
    [paths.days]: ({ contractNo }: { contractNo: string }) => ({
      rows: [{ cTStr: '2028-02-19', loanMoneyStr: '7', repayMoneyStr: contractNo === 'B' ? '55.5' : '1' }],
    }),
  });
  render(
    <PortalHost>
      <LoanDetail history={history} params={{ contractNo: 'B' }} />
    </PortalHost>,
  );
  await act(async () => void fireEvent.press(screen.getByRole('tab', { name: '回款明细' })));
  // `getByText` throws if a text is missing, so the lookups are the real check and the length is a
  // formality. Until the contracts are known the header shows dashes.
  expect([screen.getByText('--'), screen.getByText('保证金--元')]).toHaveLength(2);
  await act(async () => answer([{ contractNo: 'A' }, { contractNo: 'B' }]));
  // 55.50 belongs to B; had the page fallen back to the first contract, the row would come from
  // A's '1'.
  expect([screen.getByText('55.50'), screen.getByText('7')]).toHaveLength(2);
});
