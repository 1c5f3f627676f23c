import { host } from '@zv/host';
import type { PassportInfo } from '../../core/session/GlobalStore';
import { sessionStores } from '../../core/session/sessionStores';

async function openLogin(): Promise<PassportInfo> {
  const { data } = await host.ZVLogin.login();
  host.ZVLogin.dismissLoading();
  host.ZVLogin.quitLog();
  // Android's host hands the passport over as JSON text.
  const passport: PassportInfo = typeof data === 'string' ? JSON.parse(data) : data;
  sessionStores.global.syncPassportInfo(passport);
  return passport;
}

let login: Promise<PassportInfo> | undefined;

/** Opens the login over the current page, once for all callers. Throws when the user closes it. */
export function signIn(): Promise<PassportInfo> {
  login ??= openLogin().finally(() => {
    login = undefined;
  });
  return login;
}
