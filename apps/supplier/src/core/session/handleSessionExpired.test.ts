/*
 * Checks the order of steps when a session ends, and how often it may end. The mocked history,
 * storage, host toast and `letGo` all write into `steps`, so one list shows their order across
 * modules. The time of the last end is kept in the module and outlives a test, which is why
 * `beginSession` is called in between.
 */
import { history, host } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { beginSession, handleSessionExpired } from './handleSessionExpired';
import { sessionStores } from './sessionStores';

const steps: string[] = [];
jest.mock('@zv/host', () => {
  const actual = jest.requireActual('@zv/host');
  const step = (name: string) => jest.fn(() => steps.push(name));
  return { ...actual, history: { goToRoot: step('to root'), replace: step('Welcome') } };
});

test('the stored login is deleted before the login screen opens, at most once in three seconds for each session', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  host.ZVRNStorage = {
    getItem: jest.fn(),
    getItems: jest.fn(),
    async setItem(key, value) {
      steps.push(`${key}=${value}`);
    },
  };
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  jest.spyOn(loadingToast, 'letGo').mockImplementation(() => void steps.push('let go'));
  host.ZVLogin = { ...host.ZVLogin, showToast: reason => void steps.push(reason) };
  handleSessionExpired('已过期');
  handleSessionExpired('已过期');
  expect(steps).toEqual([
    'let go',
    '已过期',
    'LoginPara=',
    'PassportTicketKey=',
    'supplier=',
    'to root',
    'Welcome',
  ]);
  expect(sessionStores.userInfo.userInfo).toEqual({});
  // 2,999 ms after the first end nothing may happen; at 3,000 ms the session ends again.
  now.mockReturnValue(12_999);
  handleSessionExpired();
  expect(steps).toHaveLength(7);
  now.mockReturnValue(13_000);
  handleSessionExpired();
  // Without a reason there is no toast, so each further end adds six steps and not seven: 7, 13,
  // 19.
  expect(steps).toHaveLength(13);
  beginSession();
  handleSessionExpired();
  expect(steps).toHaveLength(19);
});

test('the user is signed out even if the phone’s storage fails or never answers', () => {
  // The second storage never settles, so this passes only while the sign-out doesn't wait for the
  // deletion.
  for (const setItem of [() => Promise.reject(new Error('full')), () => new Promise<never>(() => {})]) {
    host.ZVRNStorage = { ...host.ZVRNStorage, setItem };
    sessionStores.userInfo.syncUserInfo({ token: 'T' });
    // Without this, the second round would fall within three seconds of the first and do nothing.
    beginSession();
    handleSessionExpired();
    expect(history.replace).toHaveBeenLastCalledWith('Welcome', { isSignedOut: true }, expect.anything());
    expect(sessionStores.userInfo.userInfo).toEqual({});
  }
});
