import { fireEvent, render, screen } from '@testing-library/react-native';
import { host } from '@zv/host';
import { BrokenScreen } from './BrokenScreen';
import { handleSessionExpired } from './core/session/handleSessionExpired';

jest.mock('./core/session/handleSessionExpired', () => ({ handleSessionExpired: jest.fn() }));

test('a crashed screen leads back, the lowest one to the login', () => {
  host.ZVLogin = { ...host.ZVLogin, dismissLoading: jest.fn() };
  const history = { goBack: jest.fn() };
  const broken = (isLowest: boolean) => (
    <BrokenScreen retry={() => {}} history={history as never} isLowest={isLowest} />
  );
  render(broken(false));
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  screen.rerender(broken(true));
  expect(handleSessionExpired).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: '重新登录' }));
  expect(handleSessionExpired).toHaveBeenCalledTimes(1);
  expect(history.goBack).toHaveBeenCalledTimes(1);
});
