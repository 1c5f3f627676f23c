/*
 * Follows one user through the landing page: signing up without the tick, accepting the agreement,
 * logging in, cancelling and tapping twice. The host's login is faked and first answers with the
 * row's data. The steps share one mounted page and depend on their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { host, type LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { sessionStores } from '../../../core/session/sessionStores';
import { Entry } from './Entry';

jest.mock('../../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

const passport = { phone: '13900001234', ticket: 'T' };
const push = jest.fn();
/**
 * The async `act` lets the promises behind a tap settle before the next check.
 */
const press = (role: string, name: string) =>
  act(async () => void fireEvent.press(screen.getByRole(role, { name })));

test.each([
  ['a record', passport, ['BasicMessage']],
  ['JSON text', JSON.stringify(passport), ['BasicMessage']],
  ['a passport without a phone', { ticket: 'T' }, []],
])('onboarding starts only if the login returns a phone number: %s', async (_form, data, opened) => {
  // The next page is pushed from a timer, which the test must be able to hold back.
  jest.useFakeTimers();
  push.mockClear();
  sessionStores.global.passportInfo = {};
  const login = jest.fn(async () => ({ data }));
  host.ZVLogin = { login, dismissLoading: jest.fn(), quitLog: jest.fn() } as never;
  const page = createRef<LifeCycle>();
  render(
    <PortalHost>
      <Entry ref={page} history={{ push } as never} params={{}} />
    </PortalHost>,
  );
  await press('button', '报名入驻');
  expect([screen.queryByText('请同意协议后继续') !== null, login.mock.calls.length]).toEqual([true, 0]);

  // Opening the agreement doesn't accept it yet.
  await press('link', '《泽沃入驻协议》');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  act(() => page.current?.componentReceiveResult?.({ agreed: true } as never));
  expect(screen.getByRole('checkbox')).toBeChecked();

  // Forgets the push that opened the agreement.
  push.mockClear();
  await press('button', '报名入驻');
  expect(push).not.toHaveBeenCalled();
  act(() => jest.runOnlyPendingTimers());
  expect(push.mock.calls.map(([route]) => route)).toEqual(opened);
  // The passport is kept even when it lacks a phone and no page opens.
  expect(sessionStores.global.passportInfo).toMatchObject({ ticket: 'T' });

  // A user who closes the login gets no error message.
  login.mockRejectedValue(new Error('用户取消'));
  await press('button', '报名入驻');
  expect(screen.queryByText('请求失败')).toBeNull();

  // Some hosts don't answer when the user closes it.
  login.mockClear().mockReturnValueOnce(new Promise(() => {}));
  // The first login never settles, and the second tap must not start another. After five seconds a
  // tap gets through again; that login rejects, since `mockClear` keeps the rejection set above.
  for (const _tap of [1, 2]) await press('button', '报名入驻');
  expect(login).toHaveBeenCalledTimes(1);
  act(() => void jest.advanceTimersByTime(5000));
  await press('button', '报名入驻');
  expect(login).toHaveBeenCalledTimes(2);
});
