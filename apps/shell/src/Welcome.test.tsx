import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type History, host } from '@zv/host';
import { PortalHost } from '@zvrn/sumac';
import { Platform } from 'react-native';
import { Welcome } from './Welcome';

const kept = new Map<string, string>();
const history = { replace: jest.fn(), quit: jest.fn(), push: jest.fn() } as unknown as jest.Mocked<History>;

async function open(stored: Record<string, string>, os: 'ios' | 'android' = 'android', params = {}) {
  Platform.OS = os;
  kept.clear();
  for (const [key, value] of Object.entries(stored)) kept.set(key, value);
  render(
    <PortalHost>
      <Welcome history={history} params={params} />
    </PortalHost>,
  );
  await act(async () => {});
}

beforeEach(() => {
  jest.clearAllMocks();
  host.ZVRNStorage = {
    getItem: async key => kept.get(key) ?? null,
    getItems: jest.fn(),
    setItem: async (key, value) => void kept.set(key, value),
  };
  host.ZVRNContainer = { prepareBundle: jest.fn(async () => {}), open: jest.fn(), close: jest.fn() };
  host.ZVUmeng = { init: jest.fn() };
  host.ZVLogin = {
    login: jest.fn(),
    quitLog: jest.fn(),
    showLoading: jest.fn(),
    dismissLoading: jest.fn(),
    showToast: jest.fn(),
  };
});

const root = [
  'Root',
  { ticket: 'P' },
  expect.objectContaining({ componentName: 'SupplierNew', bundleName: 'supplier' }),
];

test('consent is asked for once, and analytics start after it', async () => {
  await open({});
  expect(host.ZVUmeng.init).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByText('确定'));
  await waitFor(() => expect(kept.get('isPrivacyVisibleStatus')).toBe('1'));
  expect(host.ZVUmeng.init).toHaveBeenCalledTimes(1);
});

test('no consent closes the app; iOS never starts analytics', async () => {
  await open({}, 'ios');
  fireEvent.press(await screen.findByText('取消'));
  expect(history.quit).toHaveBeenCalled();
  await open({ isPrivacyVisibleStatus: '1' }, 'ios');
  expect(host.ZVUmeng.init).not.toHaveBeenCalled();
});

test('a stored ticket opens the business bundle without a tap, an empty one doesn’t', async () => {
  await open({ PassportTicketKey: 'P', BusinessLineKey: 'supplier' });
  expect(history.replace).toHaveBeenCalledWith(...root);
  history.replace.mockClear();
  await open({ PassportTicketKey: '', BusinessLineKey: 'supplier' });
  expect(history.replace).not.toHaveBeenCalled();
});

test('after a sign-out the user must log in again, even if the phone still has the old ticket', async () => {
  const full = { isPrivacyVisibleStatus: '1', PassportTicketKey: 'old', BusinessLineKey: 'supplier' };
  await open(full, 'ios', { isSignedOut: true });
  expect(history.replace).not.toHaveBeenCalled();
  (host.ZVLogin.login as jest.Mock).mockResolvedValue({ data: { ticket: 'P' } });
  fireEvent.press(screen.getByText('账号 登录'));
  await waitFor(() => expect(history.replace).toHaveBeenCalledWith(...root));
});

test('an early tap on the login uses the stored ticket and opens no login page', async () => {
  let prepared = () => {};
  host.ZVRNContainer.prepareBundle = () => new Promise(resolve => (prepared = resolve));
  await open({ isPrivacyVisibleStatus: '1', PassportTicketKey: 'P', BusinessLineKey: 'supplier' });
  fireEvent.press(screen.getByText('账号 登录'));
  await waitFor(() => expect(history.replace).toHaveBeenCalledWith(...root));
  await act(async () => prepared());
  expect(history.replace).toHaveBeenCalledTimes(1);
  expect(host.ZVLogin.login).not.toHaveBeenCalled();
  expect(kept.get('PassportTicketKey')).toBe('P');
});

test.each(['{"ticket":"P"}', { ticket: 'P' }])(
  'after a login the business bundle gets the ticket of %j',
  async data => {
    await open({ isPrivacyVisibleStatus: '1' });
    (host.ZVLogin.login as jest.Mock).mockResolvedValue({ data });
    fireEvent.press(screen.getByText('账号 登录'));
    await waitFor(() => expect(history.replace).toHaveBeenCalledWith(...root));
    expect(kept.get('PassportTicketKey')).toBe('P');
    expect(host.ZVLogin.showLoading).toHaveBeenCalled();
  },
);

test('when the host doesn’t answer, a later tap opens the login again', async () => {
  jest.useFakeTimers();
  await open({ isPrivacyVisibleStatus: '1' });
  jest
    .mocked(host.ZVLogin.login)
    .mockReturnValueOnce(new Promise(() => {}))
    .mockRejectedValue(new Error());
  for (const opened of [1, 1, 2]) {
    await act(async () => void fireEvent.press(screen.getByText('账号 登录')));
    expect(host.ZVLogin.login).toHaveBeenCalledTimes(opened);
    jest.advanceTimersByTime(2000);
  }
  jest.useRealTimers();
});

test('an unreadable reply counts as a failed login and deletes the old session', async () => {
  await open({ isPrivacyVisibleStatus: '1', LoginPara: 'old' });
  (host.ZVLogin.login as jest.Mock).mockResolvedValue({ data: 'no JSON' });
  fireEvent.press(screen.getByText('账号 登录'));
  await waitFor(() => expect(host.ZVLogin.quitLog).toHaveBeenCalled());
  expect(kept.get('LoginPara')).toBe('');
  expect(history.replace).not.toHaveBeenCalled();
});
