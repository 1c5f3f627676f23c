/*
 * Runs the three clients through the real axios with a faked network adapter, and checks both the
 * request that reaches the adapter and what the caller gets back. A test sets the session stores,
 * then the network's answer, then makes the call. Toasts and the end of a session are mocks,
 * because the clients must leave the toast to the caller and end a session only under certain
 * conditions.
 */
import { Toast } from '@zv/legacy-kit';
import type { InternalAxiosRequestConfig } from 'axios';
import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';
import { apiRequest, fileRequest, nodeRequest } from './clients';
import { thisPage } from './telling';

jest.mock('../session/handleSessionExpired', () => ({ handleSessionExpired: jest.fn() }));
jest.mock('@zv/legacy-kit', () => ({
  Toast: { fail: jest.fn() },
  portal: { add: jest.fn(), remove: jest.fn() },
}));

// All clients use axios' default adapter, so each test can set the network's answer.
const mockNetwork = jest.fn();
// The default adapter has to be in place before `clients.ts` creates its instances, because they
// copy the defaults then. `mockNetwork` is read at the time of a request, so it may be assigned
// later than this factory is set up.
jest.mock('axios', () => {
  const axios = jest.requireActual('axios').default ?? jest.requireActual('axios');
  axios.defaults.adapter = (request: InternalAxiosRequestConfig) => mockNetwork(request);
  return { __esModule: true, default: axios };
});

const answers = (data: unknown, status = 200) =>
  mockNetwork.mockImplementation(async (config: InternalAxiosRequestConfig) => {
    const response = { data, status, statusText: '', headers: {}, config };
    // Axios' built-in adapters reject on a bad status themselves. This one replaces them, so it
    // has to do the same, with the fields that the clients read from an error.
    if (status < 300) return response;
    throw Object.assign(new Error(`status ${status}`), { isAxiosError: true, config, response });
  });
/**
 * A failure without a `response`: there is no status, so the clients report it as unanswered.
 */
const fails = (code: string, message: string) =>
  mockNetwork.mockImplementation(async config => {
    throw Object.assign(new Error(message), { isAxiosError: true, code, config });
  });
/** The message that the caller can show for a failure. */
const wordsOf = async (call: Promise<unknown>) => {
  // Turns the rejection into a value, so that its fields can be checked.
  const { tell, page } = await call.then(undefined, failure => failure);
  // No toast may appear before `tell` is called.
  expect([page, jest.mocked(Toast.fail).mock.calls.length]).toEqual([thisPage(), 0]);
  tell();
  // `splice` also empties the list of calls, so a second use in the same test starts from zero
  // again.
  const [[words, ...how]] = jest.mocked(Toast.fail).mock.calls.splice(0);
  expect(how).toEqual([2, null, false]);
  return words;
};
/**
 * The last request as the adapter got it. Axios has already turned the body into JSON text; a GET
 * has none.
 */
const sent = () => {
  const request = mockNetwork.mock.lastCall![0] as InternalAxiosRequestConfig;
  return {
    ...request,
    body: request.data && JSON.parse(request.data),
    header: (name: string) => request.headers.get(name),
  };
};

// The mocks lose their calls but keep their implementations, so each test sets its own answer. It
// starts with a passport ticket and without a session token.
beforeEach(() => {
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({});
  sessionStores.global.syncPassportInfo({ ticket: 'P' });
});

test('a signed body: lists as text, absent fields left out, the common fields added', async () => {
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  // There is no `ret` here. `undefined < 1` is false, so the answer counts as a success.
  answers({ data: 5 });
  const data = { ids: [3, 4], none: null };
  expect(await apiRequest({ url: 'some/call', method: 'POST', data })).toBe(5);
  // Device fields without a value are dropped before signing, so of these only `os` remains.
  expect(sent().body).toEqual({
    ids: '[3,4]',
    token: 'T',
    os: 'ios',
    sign: expect.stringMatching(/^[0-9a-f]{32},\d+,\d+$/),
  });
  expect(sent().header('Device-Token')).toBe('');
  // The signature goes into a copy; the caller's record stays as it was.
  expect(data).toEqual({ ids: [3, 4], none: null });
});

test('the second server gets the session in the headers, and a GET is not signed', async () => {
  answers({ ret: 1 });
  await nodeRequest({ url: '/a', params: { b: 1 } });
  // Without a session token the ticket identifies the user. Once there is a token, it replaces the
  // ticket.
  expect([sent().header('ticket'), sent().header('token'), sent().body]).toEqual(['P', undefined, undefined]);
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  await nodeRequest({ url: '/a', method: 'PUT', data: { c: 1 } });
  expect([sent().header('ticket'), sent().header('token')]).toEqual([undefined, 'T']);
  // This server reads the token from the header, while `apiRequest` puts it into the body.
  expect(sent().body).not.toHaveProperty('token');
  expect(sent().body.sign).toBeTruthy();
});

test('a refusal rejects with its envelope and without a toast; expiry codes end the session whatever `ret` says', async () => {
  const refusal = { ret: 0, error: { code: 8014, msg: '过期' } };
  answers(refusal);
  // A user who is still applying has no session that could end.
  await expect(nodeRequest({ url: '/a' })).rejects.toEqual({ ...refusal, page: thisPage() });
  expect(handleSessionExpired).not.toHaveBeenCalled();
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  await expect(apiRequest({ url: '/a', method: 'POST' })).rejects.toEqual({ ...refusal, page: thisPage() });
  expect(Toast.fail).not.toHaveBeenCalled();
  // A success that still carries an expiry code: the caller gets the data and the session ends as
  // well. The mocked handler has left the token in place, so there is a session to end.
  answers({ ret: 1, data: 'd', error: { code: 8010 } });
  expect(await nodeRequest({ url: '/a' })).toBe('d');
  // The login screen shows the reason.
  expect(jest.mocked(handleSessionExpired).mock.calls).toEqual([['过期'], [undefined]]);
});

test('null records are removed from an answer', async () => {
  answers({ ret: 1, data: [{ id: 1 }, null] });
  expect(await nodeRequest({ url: '/a' })).toEqual([{ id: 1 }]);
});

test('an expiry of the old token doesn’t end the session of a newer login', async () => {
  sessionStores.userInfo.syncUserInfo({ token: 'old' });
  mockNetwork.mockImplementation(async config => {
    // The user logs in again while the request is on its way. The request remembers the session it
    // started in, so its late expiry must not touch the new one.
    sessionStores.userInfo.syncUserInfo({ token: 'new' });
    return { data: { ret: 0, error: { code: 8014 } }, status: 200, headers: {}, config };
  });
  await expect(nodeRequest({ url: '/a' })).rejects.toMatchObject({ ret: 0 });
  expect(handleSessionExpired).not.toHaveBeenCalled();
});

// The last columns: the server's reason, if it gave one, and how many sessions the answer ends.
test.each<[string, () => void, string, string, string, number?]>([
  ['a time-out', () => fails('ECONNABORTED', 'timeout'), '系统超时', '系统超时', ''],
  ['no connection', () => fails('ERR_NETWORK', 'Network Error'), '请求失败', '系统错误', ''],
  ['an error with a record', () => answers({ message: '维护中' }, 500), '请求失败', '维护中', '维护中'],
  ['an error with a text', () => answers('坏了', 500), '请求失败', '坏了', '坏了'],
  ['an error in English', () => answers('Internal Server Error', 500), '请求失败', '系统错误', ''],
  ['a gateway’s error page', () => answers('<html>502 Bad Gateway</html>', 502), '请求失败', '系统错误', ''],
  ['a Wi-Fi’s login page', () => answers('<!doctype html>Log in to this Wi-Fi'), '请求失败', '系统错误', ''],
  ['a user who is not logged in', () => answers({}, 403), '请求失败', '需要登陆', '请求失败', 1],
])(
  '%s has a message for the user from each client',
  async (_name, arrange, onApi, onNode, reason, ended = 0) => {
    // With a token there is a session that a 403 can end.
    sessionStores.userInfo.syncUserInfo({ token: 'T' });
    arrange();
    // A reason in the table means that the server has refused. A 500 counts as a refusal only with
    // a Chinese message; otherwise the request may have been processed.
    const isUnanswered = !reason;
    const error = reason && { error: { message: reason } };
    // The address is joined with a single slash, although `/a` begins with one. An empty `reason`
    // spreads to nothing, so `error` is then not checked.
    const onServer = { url: expect.stringMatching(/sapp\/a$/), isUnanswered, ...error };
    await expect(apiRequest({ url: '/a', method: 'POST' })).rejects.toMatchObject(onServer);
    expect(await wordsOf(apiRequest({ url: '/a', method: 'POST' }))).toBe(onApi);
    await expect(nodeRequest({ url: '/a' })).rejects.toMatchObject({ message: '', isUnanswered });
    // The call above may have ended the session too; only the next one is to be counted.
    jest.mocked(handleSessionExpired).mockClear();
    expect(await wordsOf(nodeRequest({ url: '/a' }))).toBe(onNode);
    expect(handleSessionExpired).toHaveBeenCalledTimes(ended);
  },
);

// The first row is recognised as not logged in but has no session to end. In the second, the HTML
// page shows that a gateway answered, so the 403 says nothing about the login.
test.each([
  ['a user who is still applying', {}, undefined, '需要登陆'],
  ['a gateway’s page', '<html>403 Forbidden</html>', 'T', '系统错误'],
])('a 403 for %s doesn’t end the session', async (_name, body, token, words) => {
  sessionStores.userInfo.syncUserInfo({ token });
  answers(body, 403);
  expect(await wordsOf(nodeRequest({ url: '/a' }))).toBe(words);
  expect(handleSessionExpired).not.toHaveBeenCalled();
});

test('the answer to an upload is returned as a whole, whatever its body says', async () => {
  // The JSON clients would reject this `ret`; `fileRequest` leaves it to the caller to check.
  answers({ ret: 0 });
  expect(await fileRequest({ url: '/f', method: 'POST', headers: { 'App-Code': 'x' } })).toMatchObject({
    status: 200,
    data: { ret: 0 },
  });
  // The upload client has no step that adds session or device headers, so just the caller's own
  // are sent.
  expect([sent().header('App-Code'), sent().header('Device-Token')]).toEqual(['x', undefined]);
});
