/*
 * Checks the settlement feature at three levels: the pure rules for a change, the edit form with
 * its lookups, and the whole page with roles and review states. `answerServers` maps paths to
 * answers, which may be values, functions or promises, and returns the list of calls that the
 * tests count and compare. Promises settled by hand and a fake clock let each test choose the
 * order of events. The last test covers the separate screen for accepting or refusing a prepared
 * change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type History, storage } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { answerServers } from '../../../core/server/testing';
import { readFacts } from '../../../ui/testing';
import { Uploader } from '../../../ui/upload/Uploader';
import { Account } from './Account';
import { AccountConfirm } from './AccountConfirm';
import { accountOf, changeOf, type Entered, needsRegionCode, rulesOf } from './accountChange';
import { SettlementEdit } from './SettlementEdit';

// Jest lifts these two calls above the imports, so the modules under test load with the mocks
// already in place.
jest.mock('../../../core/server/postMethod');
jest.mock('../../../core/server/clients');

const paths = {
  account: '/node/queryAccountInfo',
  cities: '/node/fetchCities',
  branch: '/node/queryBankBranch',
  submit: '/node/submitAccountInfo',
};
/**
 * Shared by all tests. Its recorded calls are cleared after each one, which is why a test may read
 * `mock.calls[0]` as its own first call.
 */
const history = { push: jest.fn(), goBack: jest.fn(), setPreventBack: jest.fn() } as unknown as History;
/**
 * The callback is async so that `act` also waits for the promise handlers and renders that the
 * press sets off.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

/** A promise that the test answers. */
function pending<Answer>() {
  // Both placeholders are replaced before `pending` returns, because a promise runs its executor
  // at once.
  let resolve = (_answer: Answer) => {};
  let reject = () => {};
  const promise = new Promise<Answer>((done, fail) => {
    resolve = done;
    reject = () => fail(new Error('请求失败'));
  });
  return {
    promise,
    // Settles inside `act`, so the component has rendered the answer before the test goes on.
    answer: (answer: Answer) => act(async () => resolve(answer)),
    fail: () => act(async () => reject()),
  };
}

// Time stands still unless a test advances it, so delayed work can be run, or shown to be
// cancelled, without waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.clearAllMocks());

/**
 * The bank is the one that `needsRegionCode` looks for, so payment way 5 is enough to trigger the
 * question.
 */
const branch = { province: '北京市', city: '北京市', bankName: '中国农业银行', bankBranch: '丰台支行' };
/**
 * Keeps every rule as long as the loaded name is 绿源. The cases below break it one part at a time.
 */
const complete: Entered = {
  ...accountOf({ ...branch, bankNo: '103', accountName: '绿源', account: '0200', accountPic: 'a' }),
  target: { cityId: 0, cityName: '全国' },
  changeLetterPic: 'letter',
  changeApprovedPic: '',
};

// Some rows break two rules to pin their order. In the second row both the branch and the name are
// missing, and the message about the branch must win because its rule comes first. The last row
// shows that the licence picture is not required.
test.each<[string | undefined, Partial<Entered>]>([
  [undefined, {}],
  ['请输入正确的开户行行号', { bankBranch: '', accountName: '' }],
  ['请输入正确的开户行行号', { bankNo: '' }],
  ['请输入开户企业名称', { accountName: '', account: '' }],
  ['请输入账号', { account: '', changeLetterPic: '' }],
  ['请上传结算信息变更函', { changeLetterPic: '', accountName: '另一家' }],
  ['请上传企业名称变更核准通知书', { accountName: '另一家' }],
  [undefined, { accountName: '另一家', changeApprovedPic: 'approval', accountPic: '' }],
])('the mistake in a change is: %s', (mistake, part) => {
  // Takes the first broken rule. Without one, `find` gives `undefined`, which is what the valid
  // rows expect.
  expect(rulesOf({ ...complete, ...part }, '绿源').find(([isBroken]) => isBroken)?.[1]).toBe(mistake);
});

test('the approval notice is not sent if the name is unchanged', () => {
  const noticed = { ...complete, changeApprovedPic: 'approval' };
  // The same picture is entered both times; only the name that differs from the loaded one lets it
  // through.
  const sent = ['另一家', '绿源'].map(accountName => changeOf({ ...noticed, accountName }, '绿源'));
  expect(sent.map(({ changeApprovedPic }) => changeApprovedPic)).toEqual(['approval', '']);
});

test('one bank needs a region code for acceptance bills', () => {
  const asks = [5, 2].map(payWay => needsRegionCode(complete, payWay));
  expect([...asks, needsRegionCode({ ...complete, bankName: '中国工商银行' }, 5)]).toEqual([
    true,
    false,
    false,
  ]);
});

describe('the form', () => {
  const number = () => screen.getByLabelText('开户行行号');
  const draw = async (payWay = 2) => {
    render(
      <PortalHost>
        <SettlementEdit history={history} payWay={payWay} reloadData={() => {}} />
      </PortalHost>,
    );
    // Lets the requests made on mounting settle, so that the tests start with a loaded form.
    await act(async () => {});
  };

  test('never shows the branch of another number', async () => {
    // Each number gets its own open promise, so the answers can arrive in the opposite order to
    // the questions.
    const lookups: Record<string, ReturnType<typeof pending>> = { 1: pending(), 2: pending() };
    answerServers({
      [paths.cities]: [],
      [paths.account]: { ...branch, bankNo: '103', accountName: '绿源' },
      [paths.branch]: ({ bankNo }: { bankNo: string }) => lookups[bankNo]!.promise,
    });
    await draw();
    for (const typed of ['1', '2']) {
      fireEvent.changeText(number(), typed);
      // Checked before the field is left: typing alone must already remove the branch of the
      // previous number.
      expect(screen.queryByText('丰台支行')).toBeNull();
      fireEvent(number(), 'blur');
    }
    // The newer number is answered first. The late answer for 1 must then be dropped, because the
    // field holds 2 by that time.
    await lookups[2]!.answer({ ...branch, bankBranch: '二支行' });
    await lookups[1]!.answer({ ...branch, bankBranch: '一支行' });
    expect([screen.queryByText('二支行'), screen.queryByText('一支行')]).toEqual([expect.anything(), null]);
  });

  test('waits for the branch before it is sent, and asks for it once', async () => {
    const lookup = pending();
    const calls = answerServers({
      [paths.cities]: [],
      [paths.account]: { ...branch, bankNo: '103', accountName: '绿源' },
      [paths.branch]: () => lookup.promise,
    });
    await draw();
    fireEvent.changeText(number(), '999');
    // Leaving the field starts the lookup, and the press after it finds that lookup still open. It
    // has to join it rather than send a second request.
    fireEvent(number(), 'blur');
    await press('提交');
    // While the answer is open the number is not yet known to be wrong, so no message may show.
    expect(screen.queryByText('请输入正确的开户行行号')).toBeNull();
    // An answer of null means that no branch belongs to the number. This differs from a failed
    // request, which has its own message.
    await lookup.answer(null);
    // Under the field, and as a message.
    expect(screen.getAllByText('请输入正确的开户行行号')).toHaveLength(2);
    expect(calls.filter(({ path }) => path === paths.branch)).toHaveLength(1);
  });

  test('asks about a missing region code, and sends the number only if the user confirms it', async () => {
    const account = {
      ...branch,
      bankName: '中国农业银行',
      bankNo: '103',
      accountName: '绿源',
      account: '0200',
    };
    const calls = answerServers({
      [paths.cities]: [],
      [paths.account]: { ...account, accountPic: 'licence' },
      [paths.submit]: null,
    });
    await draw(5);
    // The second uploader takes the change letter, which the rules demand. The licence picture
    // came with the loaded account.
    act(() => screen.UNSAFE_getAllByType(Uploader)[1]!.props.onChange?.('letter'));
    // The first pass goes back to edit, the second confirms. Both must start with just the two
    // loading calls, for cities and account, which proves that 去修改 sent nothing.
    for (const answer of ['去修改', '确定']) {
      expect(calls).toHaveLength(2);
      await press('提交');
      await press(answer);
      act(() => jest.advanceTimersByTime(500));
    }
    // The account number goes out as typed, without a region code.
    expect(calls[2]).toMatchObject({ account: '0200', changeLetterPic: 'letter' });
  });

  test('shows and sends nothing for a city whose account can’t be loaded, and offers another try', async () => {
    // Kept in a variable that is read on each request, so the city can fail first and succeed
    // later without setting up the servers again.
    let shanghai: unknown = () => Promise.reject(new Error('请求失败'));
    const calls = answerServers({
      [paths.cities]: [
        { cityId: 0, cityName: '全国' },
        { cityId: 2, cityName: '上海', supplierId: 7102 },
      ],
      [paths.account]: ({ selectedId }: { selectedId: number }) =>
        selectedId === 0
          ? { ...branch, bankNo: '103', accountName: '绿源', account: '0200' }
          : (shanghai as () => unknown)(),
    });
    await draw();
    const shown = ['开户行行号', '开户企业名称', '账号'].map(
      label => screen.getByLabelText(label).props.value,
    );
    expect(shown).toEqual(['103', '绿源', '0200']);
    await press('全国');
    await press('上海');
    // The field itself is gone, so the account of 全国 can't be taken for that of 上海.
    expect(screen.queryByLabelText('账号')).toBeNull();
    // Submitting now must not blame the user for a branch number that was never loaded.
    await press('提交');
    expect(screen.queryByText('请输入正确的开户行行号')).toBeNull();
    shanghai = () => ({ ...branch, bankNo: '308', account: '1219' });
    await press('加载失败，点击重试');
    expect([screen.getByLabelText('账号').props.value, number().props.value]).toEqual(['1219', '308']);
    // The retry repeats the question for the chosen city with its own `supplierId`. The first call
    // carries the empty one of the form's starting city.
    expect(calls.filter(({ path }) => path === paths.account)).toEqual([
      { path: paths.account, supplierId: '', selectedId: 0 },
      { path: paths.account, supplierId: 7102, selectedId: 2 },
      { path: paths.account, supplierId: 7102, selectedId: 2 },
    ]);
  });

  test('doesn’t call a number wrong if its lookup failed', async () => {
    answerServers({
      [paths.cities]: [],
      [paths.account]: { ...branch, bankNo: '103', accountName: '绿源', account: '0200' },
      [paths.branch]: () => Promise.reject({ isUnanswered: true }),
    });
    await draw();
    // The field is not left here, so it is the submission that starts the lookup.
    fireEvent.changeText(number(), '999');
    await press('提交');
    // Under the field, and as a message.
    expect(screen.getAllByText('开户行信息查询失败，请稍后再试')).toHaveLength(2);
  });

  test('asks before it closes only if there are changes', async () => {
    answerServers({ [paths.cities]: [], [paths.account]: { ...branch, bankNo: '103', account: '0200' } });
    await draw();
    // Runs the callback registered first, both times. It must therefore judge the values as they
    // are when it runs, not as they were when it was registered.
    const leave = () => act(() => jest.mocked(history.setPreventBack).mock.calls[0]![1]!());
    fireEvent.changeText(screen.getByLabelText('账号'), '02');
    leave();
    expect(history.goBack).not.toHaveBeenCalled();
    await press('取消');
    // Typing the loaded number again makes the form equal to the loaded account, so leaving no
    // longer asks.
    fireEvent.changeText(screen.getByLabelText('账号'), '0200');
    leave();
    expect(history.goBack).toHaveBeenCalledTimes(1);
  });
});

describe('the page', () => {
  const open = async (roleId: number) => {
    // The page learns the user's role from storage, so each test picks the role here: 1 may edit,
    // 2 may not.
    jest.spyOn(storage, 'getItem').mockResolvedValue({ roleId });
    const view = render(
      <PortalHost>
        <Account history={history} params={{}} />
      </PortalHost>,
    );
    await act(async () => {});
    return view;
  };

  test('lets only an administrator edit, and doesn’t explain the documents after it has closed', async () => {
    answerServers({ [paths.account]: { approveStatus: 0 }, [paths.cities]: [] });
    await open(2);
    await press('编辑');
    expect(screen.getByText(/^您暂无权限编辑结算信息/)).toBeTruthy();
    expect(screen.queryByText('提交')).toBeNull();
    screen.unmount();

    const { rerender } = await open(1);
    await press('编辑');
    expect(screen.getByText('提交')).toBeTruthy();
    // Removes the page but keeps the host, where a late dialogue would still be able to appear.
    rerender(<PortalHost />);
    act(() => jest.advanceTimersByTime(2000));
    expect(screen.queryByText('结算信息变更说明')).toBeNull();
  });

  test.each([3, 5])('offers no change while one is under review (%s)', async approveStatus => {
    answerServers({ [paths.account]: { approveStatus } });
    await open(1);
    expect(screen.getByText('您更改的结算信息正在审核中，请耐心等待')).toBeTruthy();
    expect(screen.queryByText('编辑')).toBeNull();
  });

  test('says nothing about the last change once a new one is sent', async () => {
    const approved = { ...branch, bankNo: '103', account: '0200', accountPic: 'licence', approveStatus: 1 };
    // The page takes the first answer and the form the second. The third, for the reload after
    // sending, stays open, so the test sees the page while the new data is still on its way.
    const answers: unknown[] = [approved, approved, new Promise(() => {})];
    answerServers({ [paths.account]: () => answers.shift(), [paths.cities]: [], [paths.submit]: null });
    await open(1);
    const banner = () => screen.queryByText('您更改的结算信息通过审核，已生效');
    expect(banner()).toBeTruthy();
    await press('编辑');
    // The loaded account has no name, so entering one counts as a new name and makes the approval
    // notice necessary.
    fireEvent.changeText(screen.getByLabelText('开户企业名称'), '绿源');
    act(() => {
      // Skips the licence picture, which is already loaded, and fills the change letter and the
      // notice.
      for (const picture of screen.UNSAFE_getAllByType(Uploader).slice(1)) picture.props.onChange?.('letter');
    });
    await press('提交');
    // The old account stays visible during the reload, but the banner about the earlier approval
    // must be gone.
    expect([screen.getByText('信息提交成功'), screen.getByText('0200'), banner()]).toEqual([
      expect.anything(),
      expect.anything(),
      null,
    ]);
  });

  test('offers another try after a refusal', async () => {
    // An answer that the page treats as a refusal. The servers read the variable on each request,
    // so the new value below reaches the retry.
    let answer: unknown = { ret: 0 };
    answerServers({ [paths.account]: () => answer });
    await open(1);
    expect(screen.queryByText('编辑')).toBeNull();
    answer = { approveStatus: 1 };
    await press('网络繁忙,请点击重新加载');
    expect(screen.getByText('编辑')).toBeTruthy();
  });
});

test('a change can be accepted or refused, but not if there is none', async () => {
  const calls = answerServers({ '/mgt/settle/confirm': null, '/mgt/settle/reject': null });
  render(<AccountConfirm history={history} />);
  // Without `confirmData` both buttons must stay without effect.
  for (const answer of ['同意修改', '拒绝修改']) await press(answer);
  expect(calls).toEqual([]);
  const fields = ['bankNo', 'accountName', 'account', 'province', 'city', 'bankName', 'bankBranch'];
  // Gives each field a numbered pair, such as `0 old` and `0 new` for `bankNo`, so that one
  // comparison checks both the order of the fields and the order within each pair.
  const change = fields.flatMap((field, at) => [
    [field, `${at} old`],
    [`${field}New`, `${at} new`],
  ]);
  const confirmData = { cityIdName: '北京', ...Object.fromEntries(change) };
  screen.rerender(<AccountConfirm history={history} confirmData={confirmData} />);
  expect(readFacts()).toMatchObject({ 修改城市: '北京' });
  // Each old value comes before the new one.
  const shown = screen.getAllByText(/old|new/).map(({ props }) => props.children);
  expect(shown).toEqual(change.map(([, value]) => value));
  for (const answer of ['同意修改', '拒绝修改']) await press(answer);
  expect(calls).toEqual([{ path: '/mgt/settle/confirm' }, { path: '/mgt/settle/reject' }]);
});
