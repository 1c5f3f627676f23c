import { host } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { beginSession, handleSessionExpired } from './handleSessionExpired';
import { sessionStores } from './sessionStores';

const steps: string[] = [];
jest.mock('@zv/host', () => {
  const actual = jest.requireActual('@zv/host');
  const step = (name: string) => jest.fn(() => steps.push(name));
  return { ...actual, history: { goToRoot: step('to root'), replace: step('Welcome') } };
});

test('the keys are cleared before the login shows, and once in three seconds for each session', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  host.ZVRNStorage = {
    getItem: jest.fn(),
    getItems: jest.fn(),
    setItem: async (key, value) => void steps.push(`${key}=${value}`),
  };
  sessionStores.userInfo.syncUserInfo({ token: 'T' });
  jest.spyOn(loadingToast, 'letGo').mockImplementation(() => void steps.push('let go'));
  host.ZVLogin = { ...host.ZVLogin, showToast: reason => void steps.push(reason) };
  await Promise.all([handleSessionExpired('已过期'), handleSessionExpired('已过期')]);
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
  now.mockReturnValue(12_999);
  await handleSessionExpired();
  expect(steps).toHaveLength(7);
  now.mockReturnValue(13_000);
  await handleSessionExpired();
  expect(steps).toHaveLength(13);
  beginSession();
  await handleSessionExpired();
  expect(steps).toHaveLength(19);
});
