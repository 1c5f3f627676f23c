import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { host } from '@zv/host';
import { Text } from 'react-native';
import { api } from './core/server/api';
import { handleSessionExpired } from './core/session/handleSessionExpired';
import { sessionStores } from './core/session/sessionStores';
import { Root } from './Root';

jest.mock('./core/session/handleSessionExpired', () => ({
  ...jest.requireActual('./core/session/handleSessionExpired'),
  handleSessionExpired: jest.fn(),
}));
jest.mock('./core/usage/tracking', () => ({
  tracking: {
    updateParam: jest.fn(),
    setPublicParam: jest.fn(),
    fetchClassList: jest.fn(),
    launch: jest.fn(),
  },
}));
const mockTabs = ({ showCityView }: { showCityView: () => void }) => <Text onPress={showCityView}>tabs</Text>;
jest.mock('./tabs/MainTabBar', () => ({ MainTabBar: (props: never) => mockTabs(props) }));
jest.mock('./core/server/api', () => ({
  api: { getSupInfoByPassport: jest.fn(), getInfoWithBankInfo: jest.fn() },
}));

const groups = api.getSupInfoByPassport as jest.Mock;
const login = api.getInfoWithBankInfo as jest.Mock;
const account = (fSupplier: number, cityStr = `账号${fSupplier}`) => ({ fSupplier, fCity: 1, cityStr });
const kept = new Map<string, string>();

function open(stored: Record<string, string> = {}) {
  kept.clear();
  for (const [key, value] of Object.entries({ PassportTicketKey: 'P', ...stored })) kept.set(key, value);
  render(<Root history={{} as never} params={{ ticket: 'P' }} />);
}

beforeEach(() => {
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({});
  host.ZVRNStorage = {
    getItem: async key => kept.get(key) ?? null,
    getItems: jest.fn(),
    setItem: async (key, value) => void kept.set(key, value),
  };
  host.ZVLogin = { ...host.ZVLogin, showLoading: jest.fn(), dismissLoading: jest.fn() };
  login.mockImplementation(async ({ supplierId }) => ({
    token: 'T',
    supInfo: { id: supplierId, cityId: 1, passportPhone: '138' },
  }));
});

test('a single account is signed in to at once, and remembered', async () => {
  groups.mockResolvedValue([{ name: 'A', supList: [account(7)] }]);
  open();
  expect(await screen.findByText('tabs')).toBeTruthy();
  expect(login).toHaveBeenCalledWith({ supplierId: 7, ticket: 'P' });
  expect(JSON.parse(kept.get('LoginPara')!)).toEqual({ supplierId: 7, ticket: 'P' });
  expect(kept.get('138')).toBe('0');
  expect(JSON.parse(kept.get('amp_hint')!)).toMatchObject({ id: 7, passportPhone: '138' });
});

test('several accounts are offered; the choice closes with the login', async () => {
  groups.mockResolvedValue([{ name: '甲公司', supList: [account(7), account(8)] }]);
  open();
  fireEvent.press(await screen.findByText('账号8'));
  expect(await screen.findByText('tabs')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('甲公司')).toBeNull());
  expect(sessionStores.userInfo.userInfo.id).toBe(8);
});

test('the last login is repeated with the new ticket, without asking for the accounts', async () => {
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  expect(await screen.findByText('tabs')).toBeTruthy();
  expect(login).toHaveBeenCalledWith({ supplierId: 9, ticket: 'P' });
  expect(groups).not.toHaveBeenCalled();
});

test('after a sign-out the old login is not repeated, even if a full phone could not delete it', async () => {
  jest.requireActual('./core/session/handleSessionExpired').handleSessionExpired();
  groups.mockResolvedValue([{ name: 'A', supList: [account(7), account(8)] }]);
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  expect(await screen.findByText('账号8')).toBeTruthy();
  expect(login).not.toHaveBeenCalled();
});

test('after a refused stored login the accounts are offered, and the login isn’t tried again', async () => {
  login.mockResolvedValueOnce({ ret: 0, error: { msg: '停用' } });
  groups.mockResolvedValue([{ name: 'A', supList: [account(9)] }]);
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  await screen.findByText('账号9');
  expect(login).toHaveBeenCalledTimes(1);
  // Closing the choice of accounts doesn't end the session.
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  expect(handleSessionExpired).not.toHaveBeenCalled();
  login.mockResolvedValueOnce({ ret: 0, error: { msg: '停用' } });
  fireEvent.press(await screen.findByRole('button', { name: '重试' }));
  fireEvent.press(await screen.findByText('账号9'));
  expect(await screen.findByText('tabs')).toBeTruthy();
});

test.each([
  ['refuses everything', { ret: 0, error: { msg: '系统维护中' } }, '系统维护中'],
  ['has no account', null, '该账号下暂无供应商'],
])('if the server %s, the stored login is kept, and another try signs in', async (_how, answer, reason) => {
  login.mockResolvedValueOnce(answer);
  groups.mockResolvedValueOnce(answer);
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  expect(await screen.findByText(reason)).toBeTruthy();
  expect(screen.getByRole('button', { name: '重新登录' })).toBeTruthy();
  expect(handleSessionExpired).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(await screen.findByText('tabs')).toBeTruthy();
});

test('a login without a token counts as refused: the accounts are offered', async () => {
  login.mockResolvedValueOnce({ supInfo: { id: 9 } });
  groups.mockResolvedValue([{ name: 'A', supList: [account(9)] }]);
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  expect(await screen.findByText('账号9')).toBeTruthy();
});

test('without a network the stored login is kept, and another try signs in', async () => {
  login.mockRejectedValueOnce(new Error('offline'));
  open({ LoginPara: '{"supplierId":9,"ticket":"old"}' });
  const again = await screen.findByRole('button', { name: '重试' });
  expect(groups).not.toHaveBeenCalled();
  expect(handleSessionExpired).not.toHaveBeenCalled();
  fireEvent.press(again);
  expect(await screen.findByText('tabs')).toBeTruthy();
});

test.each([
  ['no account', null, '该账号下暂无供应商'],
  ['several accounts', [{ name: 'A', supList: [account(7), account(8)] }], '账号8'],
])('with %s, closing the first choice leads back to the login', async (_name, accounts, shown) => {
  groups.mockResolvedValue(accounts);
  open();
  expect(await screen.findByText(shown)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  expect(handleSessionExpired).toHaveBeenCalled();
});

test('of several slow logins only the last one counts, and none after the choice is closed', async () => {
  const answers = new Map<number, () => void>();
  login.mockImplementation(
    ({ supplierId: id }) => new Promise(done => answers.set(id, () => done({ token: 'T', supInfo: { id } }))),
  );
  groups.mockResolvedValue([{ name: 'A', supList: [account(7), account(8)] }]);
  const answer = (id: number) => act(async () => answers.get(id)!());
  const supplier = () => sessionStores.userInfo.userInfo.id;
  open();
  fireEvent.press(await screen.findByText('账号7'));
  fireEvent.press(screen.getByText('账号8'));
  fireEvent.press(screen.getByText('账号8'));
  expect(login).toHaveBeenCalledTimes(2);
  await answer(7);
  expect(supplier()).toBeUndefined();
  await answer(8);
  expect(supplier()).toBe(8);

  fireEvent.press(screen.getByText('tabs'));
  fireEvent.press(await screen.findByText('账号7'));
  fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  await answer(7);
  expect(supplier()).toBe(8);
});

test('a single account that cannot be signed in to is offered again', async () => {
  login.mockResolvedValueOnce({ ret: 0, error: { msg: '系统繁忙' } });
  groups.mockResolvedValue([{ name: 'A', supList: [account(7)] }]);
  open();
  fireEvent.press(await screen.findByText('账号7'));
  expect(await screen.findByText('tabs')).toBeTruthy();
});

test('a signed-in user keeps the session if the accounts can’t be loaded', async () => {
  groups.mockResolvedValueOnce([{ name: 'A', supList: [account(7)] }]);
  open();
  groups.mockRejectedValueOnce(new Error('offline'));
  const tabs = await screen.findByText('tabs');
  await act(async () => fireEvent.press(tabs));
  expect(groups).toHaveBeenCalledTimes(2);
  expect(handleSessionExpired).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', () => groups.mockResolvedValue({ ret: 0, error: { msg: '未开通' } }), '未开通'],
  ['no connection', () => groups.mockRejectedValue(new Error('Failed to fetch')), '请求失败'],
])('without accounts because of %s the session ends with the message', async (_how, arrange, message) => {
  arrange();
  open();
  await waitFor(() => expect(handleSessionExpired).toHaveBeenCalledWith(message));
});

test('if the login can’t be opened after the session has ended, the user can try again', async () => {
  groups.mockResolvedValue([{ name: 'A', supList: [account(7)] }]);
  open();
  await screen.findByText('tabs');
  jest.useFakeTimers();
  jest
    .mocked(handleSessionExpired)
    .mockImplementation(jest.requireActual('./core/session/handleSessionExpired').handleSessionExpired);
  act(() => handleSessionExpired());
  expect(screen.queryByText('重试')).toBeNull();
  act(() => jest.advanceTimersByTime(5000));
  fireEvent.press(screen.getByText('重试'));
  expect(handleSessionExpired).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('重试')).toBeNull();
  jest.useRealTimers();
});
