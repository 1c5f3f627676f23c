/*
 * Checks what happens to running requests when the login changes before their answers come. Both
 * clients run for real on a network that is held back: each request leaves a function in
 * `mockNetwork.answers`, and `overtake` changes the login before it calls them. What counts is the
 * account, made of passport and supplier id, and not the token.
 */
import { Toast } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import type { InternalAxiosRequestConfig } from 'axios';
import { sessionStores } from '../session/sessionStores';
import { whenSupplierChanges } from '../session/whenSupplierChanges';
import { api } from './api';
import { nodeRequest } from './clients';

jest.mock('@zv/legacy-kit', () => ({
  Toast: { fail: jest.fn() },
  portal: { add: jest.fn(), remove: jest.fn(), removeByMode: jest.fn() },
}));

jest.mock('@zv/toasts', () => ({ ...jest.requireActual('@zv/toasts'), shortToast: jest.fn() }));

const mockNetwork = { answers: [] as ((isFine: boolean) => void)[] };
const mockAnswer = () =>
  new Promise<void>((resolve, reject) =>
    mockNetwork.answers.push(isFine => (isFine ? resolve() : reject(new TypeError('Failed to fetch')))),
  );
jest.mock('axios', () => {
  const axios = jest.requireActual('axios').default ?? jest.requireActual('axios');
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    await mockAnswer();
    return { data: { ret: 1, data: '￥100' }, status: 200, headers: {}, config };
  };
  return { __esModule: true, default: axios };
});

/**
 * Without an id this logs out: the record is empty, and so is the account.
 */
const logIn = (id?: number, token = `token of ${id}`) =>
  sessionStores.userInfo.syncUserInfo(id ? { id, passportId: 1, token } : {});

/** Asks both servers, changes the login before they answer, and returns the answers that still arrive. */
async function overtake(next: () => void, isFine: boolean) {
  global.fetch = (async () => {
    await mockAnswer();
    return { json: async () => ({ ret: 1, data: '￥100' }) };
  }) as never;
  logIn(1);
  const came: unknown[] = [];
  for (const call of [api.homeIndex(), nodeRequest({ url: '/a' })]) {
    call.then(
      answer => came.push(answer),
      () => came.push('failure'),
    );
  }
  // Both requests must have reached the mocked network before the login changes, otherwise there
  // would be nothing to answer below.
  await new Promise(setImmediate);
  next();
  // `splice(0)` also empties the list, so the next call of `overtake` starts without old requests.
  for (const answer of mockNetwork.answers.splice(0)) answer(isFine);
  // The calls themselves can't be awaited, since an answer for an earlier supplier leaves its
  // promise unsettled for ever.
  await new Promise(setImmediate);
  return came;
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['answer', true],
  ['failure', false],
])('a late %s for one supplier reaches neither the next one nor the login', async (_name, isFine) => {
  for (const next of [() => logIn(2), () => logIn()]) {
    expect(await overtake(next, isFine)).toEqual([]);
    // A request that never settles doesn't reach its client's `catch` either, so a late failure
    // shows no message.
    expect(shortToast).not.toHaveBeenCalled();
    expect(Toast.fail).not.toHaveBeenCalled();
  }
});

test('after another login to the same supplier, running requests still count', async () => {
  // The token differs, but the account is the same before and after, so `own` lets both answers
  // through.
  expect(await overtake(() => logIn(1, 'newer token'), true)).toEqual(['￥100', '￥100']);
});

test('stores are reset for another supplier, but not when the same one logs out and in again', () => {
  logIn(1);
  const reset = jest.fn();
  const stop = whenSupplierChanges(reset);
  // The empty account is skipped and not remembered, so the login after it is still compared with
  // supplier 1.
  logIn();
  logIn(1);
  expect(reset).not.toHaveBeenCalled();
  logIn(2);
  expect(reset).toHaveBeenCalledTimes(1);
  stop();
});
