/*
 * Tests the contract screens against simulated server answers. Most cases render a screen, press
 * it by its visible text and then compare the recorded requests or the texts shown. Timers are
 * faked, so delays pass when a test advances them, and the `history` mock is shared, so its calls
 * are cleared after each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { Alert } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { isPending, linesOf } from './accountEdit';
import type { AccountEditInfo } from './api';
import { ContractModify } from './ContractModify';
import { mistakeOf } from './termination/quitReasons';
import { WalkOff } from './termination/WalkOff';
import { WalkOffDetails } from './termination/WalkOffDetails';
import { WalkOffStatus } from './termination/WalkOffStatus';
import { WalkOffStep } from './termination/WalkOffStep';

// Jest lifts this above the imports, so the screens already load with the mocked module.
jest.mock('../../core/server/postMethod');

const edit = '/supplierContract/getAccountEditInfo';
const confirm = '/supplierContract/confirmAccountEdit';
const reject = '/supplierContract/rejectAccountEdit';
const apply = '/supplierContract/supplierApplyQuit';
/**
 * Holds just the methods that these tests need, hence the cast through `unknown`.
 */
const history = {
  push: jest.fn(),
  goBackTo: jest.fn(),
  setPreventBack: jest.fn(),
} as unknown as History;
/**
 * The asynchronous `act` also lets promises started by the press settle before the test goes on.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => jest.useFakeTimers());
// Clears the recorded calls but keeps the implementations, so `history.push` can be expected not
// to have been called in a later test.
afterEach(() => jest.clearAllMocks());

// The columns are title, change, expected labels and whether an answer is due. Cities have no new
// counterpart, so their current value alone makes the change pending.
test.each<[string, AccountEditInfo, string[], boolean]>([
  ['nulls have no line', { account: '1', accountNew: null }, ['账号:'], false],
  ['an empty text has a line', { account: '', accountNew: '2' }, ['账号:', '账号修改为:'], true],
  ['a new value needs no old one', { accountNew: '2' }, ['账号修改为:'], true],
  ['cities alone count as a change', { modifyCityNames: '北京' }, ['修改城市:'], true],
])('prepared change: %s', (_, info, labels, pending) => {
  // `linesOf` returns one array per row, empty ones included; flattening leaves just the labels.
  expect([linesOf(info).flatMap(lines => lines.map(({ label }) => label)), isPending(info)]).toEqual([
    labels,
    pending,
  ]);
});

describe('a prepared change', () => {
  // Lets a test call `componentDidAppear` as the host would.
  const page = createRef<LifeCycle>();
  const open = async () => {
    render(
      <PortalHost>
        <ContractModify ref={page} history={history} params={{}} />
      </PortalHost>,
    );
    // Lets the first load arrive before the test looks at the page.
    await act(async () => {});
  };
  // Presses an answer and then confirms the question. The last alert is taken because a test may
  // decide twice; in its arguments, index 2 is the button list and index 1 in that list is '确认'.
  const decide = async (answer: string) => {
    const ask = jest.spyOn(Alert, 'alert').mockImplementation();
    await press(answer);
    act(() => jest.advanceTimersByTime(500));
    await act(async () => ask.mock.calls.at(-1)?.[2]?.[1]?.onPress?.());
  };

  // Null and an empty list both mean that there is no change, whereas a refused load offers a
  // retry. In neither case may an answer button appear.
  test.each([
    ['没有待确认的变更', null],
    ['没有待确认的变更', []],
    ['加载失败，点击重试', { ret: 0 }],
  ])('that does not exist can’t be answered: %s (%j)', async (words, answer) => {
    answerServers({ [edit]: answer });
    await open();
    expect([screen.getByText(words), screen.queryByText('拒绝修改')]).toEqual([expect.anything(), null]);
  });

  test.each([
    ['success is confirmed', null, ['信息修改成功']],
    ['a refusal is not confirmed', { ret: 0 }, []],
    [
      'a missing answer is reported',
      () => Promise.reject({ isUnanswered: true }),
      ['网络中断，可能已经提交，请核对后再试'],
    ],
  ])('is accepted in the version that was shown, and then reloaded: %s', async (_, answer, words) => {
    // The user reads the result before the reload has finished.
    const edits = [[{ accountNew: '2', uT: 77 }], new Promise(() => {})];
    // Each load takes the next entry. The second one never settles, so the page is still waiting
    // when the result is checked.
    const calls = answerServers({ [edit]: () => edits.shift(), [confirm]: answer });
    await open();
    await decide('同意修改');
    // The value 77 must come back as `ut`, and the reload must follow whether the request
    // succeeds, is refused or stays unanswered.
    expect(calls.map(({ path, ut }) => [path, ut])).toEqual([
      [edit, undefined],
      [confirm, 77],
      [edit, undefined],
    ]);
    // `queryAllByText` gives an empty array where no message is expected, instead of throwing.
    const told = screen.queryAllByText(/^(信息修改成功|网络中断.*)$/);
    expect(told.map(text => text.props.children)).toEqual(words);
    expect(screen.getByRole('button', { name: '同意修改' })).toBeDisabled();
  });

  test('without the time of its last edit can be refused, but not accepted', async () => {
    const change = {
      modifyCityNames: '北京',
      accountName: '绿源',
      accountNameNew: '绿源农业',
      accountBankNo: '103',
      accountBankNoNew: '105',
      accountBankName: '丰台支行',
      accountBankNameNew: '海淀支行',
      account: '0200',
      accountNew: '0511',
      bankName: '农业银行',
      bankNameNew: '工商银行',
    };
    const calls = answerServers({ [edit]: [change], [reject]: null });
    await open();
    expect(readFacts()).toMatchObject({
      修改城市: '北京',
      开户名: '绿源',
      开户名修改为: '绿源农业',
      开户行行号: '103',
      开户行行号修改为: '105',
      开户行名称: '丰台支行',
      开户行名称修改为: '海淀支行',
      账号: '0200',
      账号修改为: '0511',
      银行: '农业银行',
      银行修改为: '工商银行',
    });
    // Accepting comes first and must leave no trace: the requests are the load, the refusal and
    // its reload.
    for (const answer of ['同意修改', '拒绝修改']) await decide(answer);
    expect(calls.map(({ path }) => path)).toEqual([edit, reject, edit]);
  });

  test('that comes while the question about another one is open is not refused', async () => {
    let arrive = (_edits: AccountEditInfo[]) => {};
    // The promise runs its executor at once, so `arrive` is already the real resolver when the
    // second load begins.
    const edits = [[{ accountNew: '1' }], new Promise(resolve => (arrive = resolve))];
    const calls = answerServers({ [edit]: () => edits.shift() });
    await open();
    const ask = jest.spyOn(Alert, 'alert').mockImplementation();
    await press('拒绝修改');
    // Starts a reload while the question about value '1' is still open. The buttons stay disabled
    // until value '2' arrives.
    await act(async () => page.current?.componentDidAppear?.({ wasAway: true }));
    expect(screen.getByRole('button', { name: '拒绝修改' })).toBeDisabled();
    await act(async () => arrive([{ accountNew: '2' }]));
    expect(screen.getByRole('button', { name: '拒绝修改' })).toBeEnabled();
    act(() => jest.advanceTimersByTime(500));
    // Confirms the old question. Its '1' no longer equals the loaded '2', so the user is told to
    // look again, and the requests remain the two loads.
    await act(async () => ask.mock.lastCall?.[2]?.[1]?.onPress?.());
    expect(screen.getByText('请核对最新的变更后再操作')).toBeTruthy();
    expect(calls.map(({ path }) => path)).toEqual([edit, edit]);
  });
});

// The first row also lacks a reason, which fixes the order: the missing agreement is reported
// first. A single space passes as a described reason, and 201 characters are too many.
test.each([
  ['请同意泽沃解约协议', { isAgree: false, quitReason: '' }],
  ['请输入退场原因', { isAgree: true, reason: '其他', quitReason: '' }],
  ['请选择退场原因', { isAgree: true, quitReason: '' }],
  ['最多输入200字', { isAgree: true, reason: '其他', quitReason: '长'.repeat(201) }],
  [undefined, { isAgree: true, reason: '其他', quitReason: ' ' }],
])('the mistake in a request is: %s', (mistake, request) => {
  expect(mistakeOf(request)).toBe(mistake);
});

describe('the request to end the contract', () => {
  // The returned function removes the screen but keeps the `PortalHost`, as when the user leaves
  // before the delayed step back.
  const open = (params: object) => {
    const page = (shown: boolean) => (
      <PortalHost>{shown && <WalkOff history={history} params={params} />}</PortalHost>
    );
    render(page(true));
    return () => screen.rerender(page(false));
  };

  test('is sent once, with the last reason, and goes back unless the user has already left', async () => {
    const calls = answerServers({ [apply]: null });
    const leave = open({ pushType: '0', applyPicUrl: 'x', supplierIds: '7' });
    await press('其他');
    fireEvent.changeText(screen.getByPlaceholderText('请描述具体原因'), '搬家');
    // Choosing another reason must replace the typed '搬家' in the request.
    await press('销量差');
    await press('我已阅读并同意');
    await press('确认退场');
    await press('确认退场');
    // Two presses give one request. With `pushType` '0' the picture and the supplier ids are sent
    // empty although the parameters hold them; with '1', below, they are sent.
    expect(calls).toEqual([{ path: apply, applyPics: '', supplierIds: '', quitReason: '销量差' }]);
    // Leaving before the timers run must cancel the return to 'Root'.
    leave();
    act(() => jest.advanceTimersByTime(3000));
    expect(history.goBackTo).not.toHaveBeenCalled();

    open({ pushType: '1', applyPicUrl: 'x', supplierIds: '12,7' });
    await press('其他');
    expect(screen.getByPlaceholderText('请描述具体原因').props.value).toBe('');
    await press('价格无优势');
    await press('我已阅读并同意');
    await press('确认退场');
    expect(calls.at(-1)).toMatchObject({ applyPics: 'x', supplierIds: '12,7' });
    act(() => jest.advanceTimersByTime(2000));
    expect(history.goBackTo).toHaveBeenCalledWith('Root');
  });

  test('stays open after a refusal', async () => {
    const calls = answerServers({ [apply]: { ret: 0 } });
    open({ pushType: '0' });
    for (const text of ['销量差', '我已阅读并同意', '确认退场', '确认退场']) await press(text);
    act(() => jest.advanceTimersByTime(3000));
    // Two calls are right here: after a refusal the user may send again, and the screen doesn't go
    // back.
    expect([calls.length, jest.mocked(history.goBackTo).mock.calls]).toEqual([2, []]);
  });
});

// One of the two cities asks for the regional letter, both ask for the one that ends the contract.
// Submitting without a letter must not open another screen.
test('if all cities are chosen, the letter for the whole contract is needed', async () => {
  const rows = [
    { cityName: '北京', supplierId: 7 },
    { cityName: '上海', supplierId: 12 },
  ];
  render(<WalkOffDetails history={history} params={{ jumpPage: 1, rows }} />);
  await press('上海');
  expect(screen.getByText(/^区域退场申请书/)).toBeTruthy();
  await press('北京');
  expect(screen.getByText(/^解除合同申请书/)).toBeTruthy();
  await press('提交');
  expect(history.push).not.toHaveBeenCalled();
});

test('the progress shows the server’s text with bold numbers, or the cities', () => {
  // Months count from 0, so 2 is March. The date is built in local time and divided by 1000,
  // because the screen takes seconds.
  const audit = { auditUserName: '李', auditTime: new Date(2026, 2, 1, 9).getTime() / 1000 };
  const rows = [{ auditStatus: 1, auditStatusName: '审批中', cityName: '广州', ...audit }];
  render(<WalkOffStep history={history} params={{ jumpPage: 2, rows, message: '将于30天后退还' }} />);
  expect(screen.getByText('30')).toHaveStyle({ fontWeight: 'bold' });
  expect(screen.queryByText('广州')).toBeNull();
  screen.unmount();
  // Without a `message` the cities appear instead, and a null `allowReApply` offers no new
  // request.
  render(<WalkOffStep history={history} params={{ jumpPage: 2, rows, tabs: null, allowReApply: null }} />);
  expect(readFacts()).toMatchObject({ 审批中: '广州', 广州: '李', 李: '2026-03-01 09:00:00' });
  expect(screen.queryByText('重新发起退场')).toBeNull();
});

const times = {
  cT: new Date(2026, 2, 1).getTime() / 1000,
  quitAuditTime: new Date(2026, 2, 8).getTime() / 1000,
};
// The columns are the item, the expected texts and whether a new request is offered. A time of 0
// leaves the label '发起时间:' without a date.
test.each([
  [{ quitAuditStatus: 1, cT: 0 }, ['审批中', '发起时间:'], false],
  [{ quitAuditStatus: 1, ...times }, ['审批中', '发起时间:2026-03-01'], false],
  [{ quitAuditStatus: 2, auditUserName: '李', quitAuditTime: 0 }, ['已经终止合作', '审核人:李'], false],
  [{ quitAuditStatus: 2, ...times }, ['已经终止合作', '审核人:', '审核时间:2026-03-08'], false],
  [{ quitAuditStatus: 6, refuseReason: '欠款' }, ['欠款', '审核人:'], true],
])('a result reads %j', (item, words, canAskAgain) => {
  render(<WalkOffStatus history={history} params={{ item }} />);
  // A text's children may be one string or several parts; joining turns '审核人:' and '李' into
  // '审核人:李'.
  const texts = screen.getAllByText(/./).map(text => [text.props.children].flat().join(''));
  expect(texts.slice(1)).toEqual([...words, ...(canAskAgain ? ['重新发起申请'] : [])]);
});
