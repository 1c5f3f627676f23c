/*
 * Tests the account tab, the deposit screen and the screens for sub-accounts through what a user
 * sees and presses, with a few direct checks of the helpers for figures, versions and roles.
 * answerServers sets the answer for each path, and a function as answer lets a test delay, change
 * or reject it. Lifecycle methods are called by hand through a ref, since no navigator runs here.
 * Time is faked, so dialogs and delayed steps move on only when a test advances the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type History, type LifeCycle, storage } from '@zv/host';
import { PortalHost as LegacyPortalHost } from '@zv/legacy-kit';
import { PortalHost } from '@zvrn/sumac';
import { createRef } from 'react';
import { Alert, Linking, Platform } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { handleSessionExpired } from '../../core/session/handleSessionExpired';
import { sessionStores } from '../../core/session/sessionStores';
import { readFacts } from '../../ui/testing';
import type { SupplierMoney } from './api';
import { getMineHeaderDefine } from './headerItems';
import { Mine } from './Mine';
import { AccountManageScene } from './subAccounts/AccountManageScene';
import { type RoleAndCities, withCity, withRole } from './subAccounts/roleAndCities';
import { SelectRoleAndCity } from './subAccounts/SelectRoleAndCity';
import { versionAndEnv } from './versionAndEnv';
import { MarginBalance } from './wallet/MarginBalance';

jest.mock('../../core/server/postMethod');
// Replaced so that a test can count how often the session is ended without ending it. Jest lifts
// this call above the imports, so Mine gets the fake too.
jest.mock('../../core/session/handleSessionExpired', () => ({ handleSessionExpired: jest.fn() }));

const manage = '/supplierAccountManage/';
const quit = '/supplierContract/getSupplierQuitApplyList';
/**
 * An active supplier with an approved account and a balance of 12.50. A test's own answers are
 * laid over these path by path.
 */
const answers = {
  '/supplierRelative/querySupplierInfo': { status: 1 },
  '/node/queryAccountInfo': { approveStatus: 1 },
  '/supplierMoney/listInfo': { supWalletMap: { code: 1, balance: '12.50' } },
  '/feedback/getServicephone': '400',
};
const history = { push: jest.fn(), goBack: jest.fn(), go: jest.fn() } as unknown as History;
/**
 * Keeps only the route and its params, so further arguments of push don't matter to a comparison.
 */
const pushed = () => jest.mocked(history.push).mock.calls.map(([route, params]) => [route, params]);
/** Long enough for a dialog to open or close. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
/**
 * The async act lets promises that the tap starts move on before the test continues. getByText
 * throws unless exactly one element matches, so each press also checks that its text is there
 * once.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.useFakeTimers();
  const person = { name: '绿源', role: '管理员', passportPhone: '13800000001' };
  // The stores are shared by the tests, so the same person is signed in before each one.
  sessionStores.userInfo.syncUserInfo({ token: 't', id: 7101, phone: '138', cityId: 1, ...person });
});
// Forgets recorded calls, so pushes and session ends count from zero; it does not remove
// implementations.
afterEach(() => jest.clearAllMocks());

// Without an answer the three titles stand alone. Code -10 drops the balance item, while code 2
// keeps it and shows the error text as its value. Amounts get thousands separators and two
// decimals: 1234.561 reads 1,234.56.
test.each<[string, SupplierMoney | undefined, unknown[]]>([
  ['only titles before the first answer', undefined, [['账户余额'], ['保证金'], ['保证金余额']]],
  ['no balance without a wallet', { supWalletMap: { code: -10 } }, [['保证金'], ['保证金余额']]],
  [
    'the reason in place of the balance',
    {
      supWalletMap: { code: 2, error: '未开通' },
      supEnsureMoneyMap: { supEnsureMoney: 1234.561, marginBalance: 1200000.5 },
    },
    [
      ['账户余额', '未开通'],
      ['保证金', '1,234.56'],
      ['保证金余额', '1,200,000.50'],
    ],
  ],
])('the header shows %s', (_, money, items) => {
  // A missing value gives a list of one, so it can't be mistaken for an empty text.
  const shown = getMineHeaderDefine(money).map(({ title, value }) =>
    value === undefined ? [title] : [title, value],
  );
  expect(shown).toEqual(items);
});

// Version, build number and script version are joined by underscores. An environment other than
// production goes in after the version, and a suffix that starts with ^ is cut off first.
test.each([
  ['5.1.0', 'production', '5.1.0_120_4'],
  ['5.1.0', 'stage', '5.1.0_stage_120_4'],
  ['5.1.0^stage', 'production', '5.1.0_120_4'],
])('version %s in %s reads %s', (version, environment, text) => {
  expect(versionAndEnv({ version, environment, buildNumber: '120', jsVersion: 4 })).toBe(text);
});

// Role 2 is the one for a single city. Changing to it cuts [5, 3, 4] to [5], choosing 3 then
// replaces 5, and going back to role 1 does not bring the dropped cities back.
test('the role for one city keeps only the first chosen city, other roles keep all', () => {
  const three: RoleAndCities = { roleId: 1, cityIds: [5, 3, 4] };
  const one = withRole(three, 2);
  expect([one.cityIds, withCity(one, 3).cityIds, withRole(one, 1).cityIds]).toEqual([[5], [3], [5]]);
  // A second choice of a city takes it out and a third puts it at the end: [5, 3, 4] becomes [5,
  // 4], then [5, 4, 3].
  expect(withCity(withCity(three, 3), 3).cityIds).toEqual([5, 4, 3]);
});

describe('the tab', () => {
  // Mounts the tab, checks what it shows before any data, and then lets it appear. The returned
  // leave unmounts the tab but keeps both portal hosts, so a dialog or timer that outlives the tab
  // can still be tested.
  async function open(more: object = {}) {
    const calls = answerServers({ ...answers, ...more });
    const ref = createRef<LifeCycle>();
    const page = (shown: boolean) => (
      <LegacyPortalHost>
        <PortalHost>{shown && <Mine ref={ref} history={history} />}</PortalHost>
      </LegacyPortalHost>
    );
    render(page(true));
    expect(screen.queryByText('结算信息有变更，待确认')).toBeNull();
    // The three header figures have no value yet.
    expect(screen.getAllByText('--')).toHaveLength(3);
    // Mounting alone sends no request; componentDidAppear starts them.
    expect(calls).toEqual([]);
    await act(async () => ref.current?.componentDidAppear?.());
    return { ref, leave: () => screen.rerender(page(false)) };
  }

  test('shows the servers’ answers when it appears', async () => {
    await open({ '/node/queryAccountInfo': { approveStatus: 0 } });
    // The expected pairs link each text to the one drawn after it, so they check the order as well
    // as the words.
    expect(readFacts()).toMatchObject({
      '绿源(管理员)': '账    号：13800000001',
      '账    号：13800000001': '生效',
      '12.50': '账户余额',
      结算信息: '结算信息有变更，待确认',
    });
  });

  test('a late answer to an older request changes nothing', async () => {
    const late: (() => void)[] = [];
    // Leaves the first request open and keeps its resolver in late; later requests get the new
    // answer at once.
    const first = (old: object, now: object) => {
      let asked = 0;
      return () => (++asked === 1 ? new Promise(resolve => late.push(() => resolve(old))) : now);
    };
    const { ref } = await open({
      '/supplierRelative/querySupplierInfo': first({ status: 0 }, { status: 1 }),
      '/node/queryAccountInfo': first({ approveStatus: 0 }, { approveStatus: 1 }),
      '/supplierMoney/listInfo': first(
        { supWalletMap: { code: 1, balance: '99.00' } },
        { supWalletMap: { code: 1, balance: '12.50' } },
      ),
    });
    // The second appearance asks again and is answered while the first round still hangs.
    await act(async () => ref.current?.componentDidAppear?.());
    // Only now do the old answers arrive. A balance of 99.00 or the note about a pending change
    // would mean that they replaced newer data.
    await act(async () => {
      for (const answer of late) answer();
    });
    expect(readFacts()).toMatchObject({ '账    号：13800000001': '生效', '12.50': '账户余额' });
    expect(screen.queryByText('结算信息有变更，待确认')).toBeNull();
  });

  // Answers 0 and 2 open their screen at once; 1 first shows a notice, and nothing may be pushed
  // until it is accepted.
  test.each([
    [0, [['WalkOff', { jumpPage: 0, pushType: '0' }]]],
    [2, [['WalkOffStep', { jumpPage: 2 }]]],
    [1, [['WalkOffDetails', { jumpPage: 1, pushType: '1' }]]],
  ])('ending the contract opens the screen that the server names (%s)', async (jumpPage, routes) => {
    await open({ [quit]: { jumpPage } });
    await press('终止合同');
    if (jumpPage === 1) {
      expect(pushed()).toEqual([]);
      await press('我知道了，下一步');
      await settle();
    }
    expect(pushed()).toEqual(routes);
  });

  // The phone comes as a number and is shown masked. Without a name the colon goes too.
  test.each([
    ['李采购', '李采购:138****0001'],
    [null, '138****0001'],
  ])('the purchaser’s number is shown, with the name if there is one (%s)', async (name, words) => {
    await open({ supplierWaiter: { name, phone: 13800000001 } });
    await press('联系采购');
    expect(screen.getByText(words)).toBeTruthy();
  });

  test('a refused or late answer opens nothing', async () => {
    // Takes the resolver of the latest request, so the test decides when that request is answered.
    let answer = (_info: object) => {};
    const { ref, leave } = await open({ [quit]: () => new Promise(resolve => (answer = resolve)) });
    await press('终止合同');
    await act(async () => answer({ ret: 0 }));
    // Works only if the refusal has ended the first request, since a tap during a running one
    // would start no other.
    await press('终止合同');
    // The tab is hidden but still mounted when this answer comes; further down it is unmounted as
    // well.
    act(() => ref.current?.componentDidDisappear?.());
    await act(async () => answer({ jumpPage: 0 }));
    expect(pushed()).toEqual([]);

    await act(async () => ref.current?.componentDidAppear?.());
    await press('终止合同');
    // Another tab replaces the page at once.
    act(() => {
      ref.current?.componentDidDisappear?.();
      leave();
    });
    await act(async () => answer({ jumpPage: 0 }));
    expect(pushed()).toEqual([]);
  });

  test('the wallet opens after a consent that is asked for once and can be read', async () => {
    // Plays the stored consent: null until setItem writes to it, so the last tap on the balance
    // finds it given.
    let consent: unknown = null;
    jest.spyOn(storage, 'getItem').mockImplementation(async () => consent as never);
    jest.spyOn(storage, 'setItem').mockImplementation(async (_key, value) => {
      consent = String(value);
    });
    const { ref } = await open();
    await press('账户余额');
    fireEvent.press(screen.getByRole('link'));
    expect(pushed()).toEqual([['WebViewLite', expect.objectContaining({ title: '授权书' })]]);
    // The question is hidden while the letter is open.
    act(() => ref.current?.componentDidDisappear?.());
    await settle();
    expect(screen.queryByText('已阅读并同意')).toBeNull();
    // The question comes back with the tab, so the user can agree after reading the letter.
    await act(async () => ref.current?.componentDidAppear?.());
    await press('已阅读并同意');
    await settle();
    await press('账户余额');
    // MyWallet appears twice: once after the consent and once straight from the tap.
    expect(pushed().map(([route]) => route)).toEqual(['WebViewLite', 'MyWallet', 'MyWallet']);
  });

  test('on Android, whose web view can’t show a PDF, the letter opens outside the app', async () => {
    const system = jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(storage, 'getItem').mockResolvedValue(null as never);
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    await open();
    await press('账户余额');
    fireEvent.press(screen.getByRole('link'));
    // Restored before the checks, so a failing one can't leave later tests on Android.
    system.restore();
    expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/\.pdf$/));
    expect(pushed()).toEqual([]);
  });

  // A text is a success with a message to read, null is a success without one, and ret 0 is a
  // refusal.
  test.each([
    ['ends the session after its message could be read, even if the tab is closed', '账号已注销', 1],
    ['ends the session if there is no message', null, 1],
    ['keeps the session after a refusal', { ret: 0 }, 0],
  ])('a cancellation %s', async (_, answer, ends) => {
    const { leave } = await open({ [`${manage}withdrawPassportAccount`]: answer });
    await press('注销账号');
    await press('继续注销');
    // With a message the session must still be open here, or the message would be lost.
    if (typeof answer === 'string') expect(handleSessionExpired).not.toHaveBeenCalled();
    // The tab goes before the clock moves, so the session has to end without it.
    leave();
    act(() => jest.advanceTimersByTime(1000));
    expect(handleSessionExpired).toHaveBeenCalledTimes(ends);
  });

  // The request may have reached the server although no answer came back, so the text asks the
  // user to check before trying again.
  test('a cancellation without an answer is not called a failure', async () => {
    await open({ [`${manage}withdrawPassportAccount`]: () => Promise.reject({ isUnanswered: true }) });
    await press('注销账号');
    await press('继续注销');
    await settle();
    expect(screen.getByText('网络中断，可能已经提交，请核对后再试')).toBeTruthy();
  });
});

// The deposit lies under data twice, because Mine passes the tapped header item as data and the
// item carries the figures in its own data.
test('the deposit shows its balance, the agreed amount and the movements', () => {
  const movement = { typeStr: '转账', uTStr: '2026-03-01', amountStr: '+500.00' };
  const deposit = { marginBalance: 800, supEnsureMoney: 1000, supEnsureMoneyList: [movement] };
  render(<MarginBalance history={history} params={{ data: { data: deposit } }} />);
  expect(readFacts()).toMatchObject({
    '800.00': '保证金额度 1,000.00 元',
    转账: '2026-03-01',
    '2026-03-01': '+500.00',
  });
});

test('the list of accounts shows an account that was added although no answer came', async () => {
  const rows = [{ id: 1, phone: '137' }];
  // Copies the rows at each request, so the later push shows up only in a new answer.
  answerServers({ [`${manage}listPassportAccountPage`]: () => ({ rows: [...rows] }) });
  const ref = createRef<LifeCycle>();
  render(<AccountManageScene ref={ref} history={history} params={{}} />);
  await act(async () => {});
  rows.push({ id: 2, phone: '139' });
  // Returning to the screen loads the list again, with no result passed back to say that something
  // changed.
  await act(async () => ref.current?.componentDidActive?.('AccountManageScene', true));
  expect(screen.getByText('139')).toBeTruthy();
});

// Row 1 is the main account, and row 2 matches the user in both phone and city. Rows 3 and 4 share
// only the phone, so they can be removed like row 5, which makes three buttons.
test('the main account and the user’s own can’t be removed; a removed account disappears without a reload', async () => {
  const rows = [
    { id: 1, phone: '137', cityId: 1, cityName: '北京', roleIdName: '管理员', accountType: 1 },
    { id: 2, phone: '138', cityId: 1 },
    { id: 3, phone: '138', cityId: 2 },
    { id: 4, phone: '138', cityId: 3 },
    { id: 5, phone: '139', cityId: 1 },
  ];
  answerServers({ [`${manage}listPassportAccountPage`]: { rows } });
  render(<AccountManageScene history={history} params={{}} />);
  await act(async () => {});
  expect(readFacts()).toMatchObject({ 北京: '137', 137: '管理员' });
  expect(screen.getAllByText('删除')).toHaveLength(3);
  // From here on the list has no answer set, so the row has to disappear through the removal
  // itself.
  answerServers({ [`${manage}removePassportAccount`]: '删除账号成功' });
  const ask = jest.spyOn(Alert, 'alert').mockImplementationOnce(() => {});
  fireEvent.press(screen.getAllByText('删除')[0]!);
  act(() => jest.advanceTimersByTime(500));
  // The third argument of Alert.alert is its buttons, and the second of them confirms.
  await act(async () => ask.mock.lastCall?.[2]?.[1]?.onPress?.());
  expect(screen.getAllByText('删除')).toHaveLength(2);
});

test('an account is added with its cities in the chosen order, and a refusal inside the answer is shown', async () => {
  // Read anew at each request, so the same form is first refused and then accepted.
  let answer: object = { ret: 0, errMsg: '该手机号已是您的子账号' };
  const calls = answerServers({
    [`${manage}getPassprotAccountRole`]: [{ id: 3, value: '财务' }],
    [`${manage}getSupServeCitys`]: [
      { id: 1, name: '北京' },
      { id: 2, name: '上海' },
    ],
    [`${manage}addPassportAccount`]: () => answer,
  });
  render(
    <LegacyPortalHost>
      <SelectRoleAndCity history={history} params={{ accountInfo: { phone: '139' } }} />
    </LegacyPortalHost>,
  );
  await act(async () => {});
  for (const name of ['添加账号', '上海', '北京', '财务', '添加账号']) await press(name);
  // 上海 is pressed before 北京, so the ids go out as "2,1" and not in the order of the list.
  expect(calls.at(-1)).toEqual({
    path: `${manage}addPassportAccount`,
    phone: '139',
    roleId: 3,
    cityIds: '2,1',
  });
  expect(screen.getByText('该手机号已是您的子账号')).toBeTruthy();
  // A refusal keeps the form open with its choices, so the next press can send them again.
  expect(history.go).not.toHaveBeenCalled();
  answer = { ret: 1 };
  await press('添加账号');
  // Success goes back two screens and tells the one it reaches to refresh.
  expect(jest.mocked(history.go).mock.calls).toEqual([[-2, { doRefresh: true }]]);
});
