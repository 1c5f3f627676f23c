/*
 * Tests the calls in `api` with a faked `fetch`: what is sent, and how each kind of answer ends. A
 * refusal resolves with its envelope after a toast, while a missing or unreadable answer rejects
 * with a failure whose `tell` shows the message later. The session stores are real and filled
 * before each test.
 */
import { loadingToast, shortToast } from '@zv/toasts';
import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';
import { api } from './api';
import { isFailure } from './envelope';
import { thisPage, turnPage } from './telling';

jest.mock('../session/handleSessionExpired', () => ({ handleSessionExpired: jest.fn() }));
// `loadingToast` stays real, because the last test depends on its timing.
jest.mock('@zv/toasts', () => ({ ...jest.requireActual('@zv/toasts'), shortToast: jest.fn() }));

const answers = (body: unknown, status = 200) => {
  const fetch = jest.fn(
    async (_url: string, _request: { body: string; headers: Record<string, string> }) => ({
      status,
      // A text is parsed only when the body is read, so `<html>` fails at the same point as in a
      // real response.
      json: async () => (typeof body === 'string' ? JSON.parse(body) : body),
    }),
  );
  global.fetch = fetch as never;
  return fetch;
};

beforeEach(() => {
  jest.clearAllMocks();
  sessionStores.userInfo.syncUserInfo({ token: 'T', fingerPrintDevice: 'F' });
});

test('lists are sent as JSON text, missing values as empty text; `body` gets the common fields', async () => {
  // `ret` may come as text: '1' is a success too.
  const fetch = answers({ ret: '1', data: 5 });
  const body = { ids: [3, 4], none: null };
  expect(await api.homeIndex(body)).toBe(5);
  const [url, request] = fetch.mock.calls[0]!;
  expect(url).toMatch(/\/sapp\/home\/indexNew$/);
  expect(request.headers['Device-Token']).toBe('F');
  expect(JSON.parse(request.body)).toMatchObject({
    ids: '[3,4]',
    none: '',
    token: 'T',
    uniqueID: '',
    os: 'ios',
  });
  // The common fields are written into the caller's own record, but its list stays a list and the
  // signature stays out.
  expect(body).toMatchObject({ ids: [3, 4], token: 'T', os: 'ios' });
  expect(body).not.toHaveProperty('sign');
});

test('null records are removed from an answer', async () => {
  answers({ ret: 1, data: { rows: [{ id: 1 }, null] } });
  expect(await api.homeIndex()).toEqual({ rows: [{ id: 1 }] });
});

test('a refusal shows its message and resolves with the envelope; code 8012 ends the session', async () => {
  const envelope = { ret: 0, error: { code: 8012, msg: '请重新登录' } };
  // The body decides, not the HTTP status: an envelope that comes with a 500 is still a refusal.
  answers(envelope, 500);
  const answer = await api.homeIndex();
  expect(answer).toEqual(envelope);
  expect(isFailure(answer)).toBe(true);
  expect(shortToast).toHaveBeenCalledWith('请重新登录');
  expect(handleSessionExpired).toHaveBeenCalled();
});

test('a termination request’s message is unwrapped; a deduction resolves with its envelope', async () => {
  // Here `msg` is itself JSON text, and the user must see the message inside it.
  answers({ ret: 0, error: { msg: '{"msg":"还有未完成订单"}' } });
  await api.supplierApplyQuit();
  expect(shortToast).toHaveBeenCalledWith('还有未完成订单');
  answers({ ret: 1, data: 7 });
  // Other calls, such as `homeIndex`, resolve with `data` alone.
  expect(await api.confirmDeduction()).toEqual({ ret: 1, data: 7 });
});

// No error at all, an error with just a code, and an empty message.
test.each([undefined, { code: 5 }, { msg: '' }])(
  'a refusal without a reason shows a general message: %j',
  async error => {
    answers({ ret: 0, error });
    expect(isFailure(await api.homeIndex())).toBe(true);
    expect(shortToast).toHaveBeenCalledWith('操作失败，请稍后再试');
  },
);

// The last row is valid JSON but has no `ret`, so it isn't an envelope and counts as no answer.
test.each([
  [
    'no connection',
    () => (global.fetch = jest.fn(async () => Promise.reject(new Error('offline'))) as never),
  ],
  ['no JSON', () => answers('<html>')],
  ['a broken server', () => answers({ status: 500, error: 'Internal Server Error', path: '/home' }, 500)],
])('%s rejects, and the caller can show a short toast', async (_name, arrange) => {
  arrange();
  const page = thisPage();
  // The request starts before `turnPage`, so the failure must carry the page noted above.
  const asked = api.homeIndex().then(undefined, reason => reason);
  // The failure belongs to the page that sent the request, even if the user has left it.
  turnPage();
  const failure = await asked;
  expect(failure).toMatchObject({ isUnanswered: true, page });
  expect(shortToast).not.toHaveBeenCalled();
  // The caller shows the message.
  failure.tell();
  expect(shortToast).toHaveBeenCalledWith('请求失败', { duration: 200 });
});

test('a request without an answer rejects after 30 seconds', async () => {
  jest.useFakeTimers();
  global.fetch = jest.fn((_url, { signal }) => {
    // Settles only when the request is aborted, as a server that stays silent would.
    return new Promise((_, reject) => signal?.addEventListener('abort', reject));
  }) as never;
  const ended = jest.fn();
  api.homeIndex().catch(ended);
  // The async form also lets promise callbacks run, without which the rejection would not have
  // arrived yet.
  await jest.advanceTimersByTimeAsync(29_999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ isUnanswered: true }));
  jest.useRealTimers();
});

test('only a record whose `ret` is not 1 counts as a failure', () => {
  // A record without `ret` is plain data, not a refusal.
  expect([null, undefined, 5, {}, { ret: 1 }, { ret: 0 }, { ret: -1 }].map(isFailure)).toEqual([
    false,
    false,
    false,
    false,
    false,
    true,
    true,
  ]);
});

test('a refused reload right after something was sent shows no message', async () => {
  const clock = jest.spyOn(Date, 'now');
  const start = Date.now();
  // Reloads at a given number of milliseconds after `start` and counts the toasts of that reload.
  const askAt = async (time: number) => {
    clock.mockReturnValue(start + time);
    jest.mocked(shortToast).mockClear();
    await api.listSupOrder();
    return jest.mocked(shortToast).mock.calls.length;
  };
  answers({ ret: 0, error: { msg: '系统繁忙' } });
  clock.mockReturnValue(start);
  // Something has just been sent, at time 0. The refusal at 50 ms stays silent, the one at 1000 ms
  // is shown.
  await loadingToast.during(Promise.resolve());
  // A request that starts a second later is for a new tap.
  expect([await askAt(50), await askAt(1000)]).toEqual([0, 1]);
  // A refusal of what the user sends shows its message at once.
  await loadingToast.during(Promise.resolve());
  // This is 100 ms after the last sending ended, but the request runs inside `during`, so it
  // counts as sending and its refusal is shown.
  expect(await loadingToast.during(askAt(1100))).toBe(1);
  // `clearAllMocks` would keep the fixed time, so the clock is restored here.
  clock.mockRestore();
});
