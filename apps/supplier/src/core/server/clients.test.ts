import { Toast } from '@zv/legacy-kit';
import { loadingToast } from '@zv/toasts';
import type { InternalAxiosRequestConfig } from 'axios';
import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';
import { apiRequest, fileRequest, nodeRequest } from './clients';
import { shown, silence } from './telling';

jest.mock('../session/handleSessionExpired', () => ({ handleSessionExpired: jest.fn() }));
jest.mock('@zv/legacy-kit', () => ({
  Toast: { fail: jest.fn() },
  portal: { add: jest.fn(), remove: jest.fn() },
}));
const mockShown = { route: 'Receipt' };
jest.mock('@zv/host', () => ({ ...jest.requireActual('@zv/host'), shownRoute: () => mockShown.route }));

// The clients share axios' adapter; each test says what the network answers.
const mockNetwork = jest.fn();
jest.mock('axios', () => {
  const axios = jest.requireActual('axios').default ?? jest.requireActual('axios');
  axios.defaults.adapter = (request: InternalAxiosRequestConfig) => mockNetwork(request);
  return { __esModule: true, default: axios };
});

const answers = (data: unknown, status = 200) =>
  mockNetwork.mockImplementation(async (config: InternalAxiosRequestConfig) => {
    const response = { data, status, statusText: '', headers: {}, config };
    if (status < 300) return response;
    throw Object.assign(new Error(`status ${status}`), { isAxiosError: true, config, response });
  });
const fails = (code: string, message: string) =>
  mockNetwork.mockImplementation(async config => {
    throw Object.assign(new Error(message), { isAxiosError: true, code, config });
  });
/** Whoever asked hears of a failure first. */
const told = () => new Promise(resolve => setTimeout(resolve, 0));
const sent = () => {
  const request = mockNetwork.mock.lastCall![0] as InternalAxiosRequestConfig;
  return {
    ...request,
    body: request.data && JSON.parse(request.data),
    header: (name: string) => request.headers.get(name),
  };
};

beforeEach(() => {
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({});
  sessionStores.global.syncPassportInfo({ ticket: 'P' });
});

test('a signed body: lists as text, absent fields left out, the common fields added', async () => {
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  answers({ data: 5 });
  const data = { ids: [3, 4], none: null };
  expect(await apiRequest({ url: 'some/call', method: 'POST', data })).toBe(5);
  expect(sent().body).toEqual({
    ids: '[3,4]',
    token: 'T',
    os: 'ios',
    sign: expect.stringMatching(/^[0-9a-f]{32},\d+,\d+$/),
  });
  expect(sent().header('Device-Token')).toBe('');
  expect(data).toEqual({ ids: [3, 4], none: null });
});

test('the second server hears of the session in its headers, and a GET is not signed', async () => {
  answers({ ret: 1 });
  await nodeRequest({ url: '/a', params: { b: 1 } });
  expect([sent().header('ticket'), sent().header('token'), sent().body]).toEqual(['P', undefined, undefined]);
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  await nodeRequest({ url: '/a', method: 'PUT', data: { c: 1 } });
  expect([sent().header('ticket'), sent().header('token')]).toEqual([undefined, 'T']);
  expect(sent().body).not.toHaveProperty('token');
  expect(sent().body.sign).toBeTruthy();
});

test('a refusal fails with its envelope and without a toast; expiry codes count whatever `ret` says', async () => {
  const refusal = { ret: 0, error: { code: 8014, msg: '过期' } };
  answers(refusal);
  // An applicant has only his passport: his form stays.
  await expect(nodeRequest({ url: '/a' })).rejects.toEqual(refusal);
  expect(handleSessionExpired).not.toHaveBeenCalled();
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  await expect(apiRequest({ url: '/a', method: 'POST' })).rejects.toEqual(refusal);
  expect(Toast.fail).not.toHaveBeenCalled();
  answers({ ret: 1, data: 'd', error: { code: 8010 } });
  expect(await nodeRequest({ url: '/a' })).toBe('d');
  // The login tells why it is back.
  expect(jest.mocked(handleSessionExpired).mock.calls).toEqual([['过期'], [undefined]]);
});

test('a late answer to an earlier login of the same supplier leaves the present one alone', async () => {
  sessionStores.userInfo.syncUserInfo({ token: 'old' });
  mockNetwork.mockImplementation(async config => {
    sessionStores.userInfo.syncUserInfo({ token: 'new' });
    return { data: { ret: 0, error: { code: 8014 } }, status: 200, headers: {}, config };
  });
  await expect(nodeRequest({ url: '/a' })).rejects.toMatchObject({ ret: 0 });
  expect(handleSessionExpired).not.toHaveBeenCalled();
});

test.each<[string, () => void, string, string]>([
  ['a time-out', () => fails('ECONNABORTED', 'timeout'), '系统超时', '系统超时'],
  ['no connection', () => fails('ERR_NETWORK', 'Network Error'), '请求失败', '系统错误'],
  ['an error with a record', () => answers({ message: '维护中' }, 500), '请求失败', '维护中'],
  ['an error with a text', () => answers('坏了', 500), '请求失败', '坏了'],
  ['a failure in its makers’ words', () => answers('Internal Server Error', 500), '请求失败', '系统错误'],
  ['a gateway’s error page', () => answers('<html>502 Bad Gateway</html>', 502), '请求失败', '系统错误'],
  ['a network’s own page', () => answers('<!doctype html>Log in to this Wi-Fi'), '请求失败', '系统错误'],
  ['a stranger', () => answers({}, 403), '请求失败', '需要登陆'],
])('%s is told in each client’s words', async (_name, arrange, onApi, onNode) => {
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  arrange();
  await expect(apiRequest({ url: '/a', method: 'POST' })).rejects.toMatchObject({
    url: expect.stringMatching(/sapp\/a$/),
    // Only who says why has refused.
    isUnanswered: onNode.startsWith('系统'),
  });
  await told();
  expect(Toast.fail).toHaveBeenLastCalledWith(onApi, 2, null, false);
  await expect(nodeRequest({ url: '/a' })).rejects.toMatchObject({ message: '' });
  await told();
  expect(Toast.fail).toHaveBeenLastCalledWith(onNode, 2, null, false);
  expect(handleSessionExpired).toHaveBeenCalledTimes(onNode === '需要登陆' ? 1 : 0);
});

test.each([
  ['an applicant, who has only his passport', {}, undefined, '需要登陆'],
  ['a gateway’s page', '<html>403 Forbidden</html>', 'T', '系统错误'],
])('a 403 of %s ends no session', async (_name, body, token, words) => {
  sessionStores.userInfo.syncUserInfo({ token });
  answers(body, 403);
  await expect(nodeRequest({ url: '/a' })).rejects.toMatchObject({ status: 403 });
  await told();
  expect(Toast.fail).toHaveBeenLastCalledWith(words, 2, null, false);
  expect(handleSessionExpired).not.toHaveBeenCalled();
});

test('a failure is told only on the screen and tab that asked, and only where nobody else tells it', async () => {
  fails('ECONNABORTED', 'timeout');
  await nodeRequest({ url: '/a' }).catch(silence);
  await told();
  for (const leave of [() => (mockShown.route = 'BillManager'), () => (shown.tab = 2)]) {
    const call = nodeRequest({ url: '/a' }).catch(() => {});
    leave();
    await call;
    await told();
  }
  expect(Toast.fail).not.toHaveBeenCalled();
});

test('while something is sent, and until its end could be read, no other failure is told as if it were its own', async () => {
  fails('ERR_NETWORK', 'Network Error');
  const reload = () => nodeRequest({ url: '/a' }).catch(told);
  await loadingToast.during(reload());
  await reload();
  expect(Toast.fail).not.toHaveBeenCalled();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000);
  await reload();
  expect(Toast.fail).toHaveBeenCalled();
  clock.mockRestore();
});

test('an upload’s answer is handed on whole, whatever its body says', async () => {
  answers({ ret: 0 });
  expect(await fileRequest({ url: '/f', method: 'POST', headers: { 'App-Code': 'x' } })).toMatchObject({
    status: 200,
    data: { ret: 0 },
  });
  expect([sent().header('App-Code'), sent().header('Device-Token')]).toEqual(['x', undefined]);
});
