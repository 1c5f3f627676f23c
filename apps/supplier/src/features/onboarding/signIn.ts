import { host, openLogin, type Passport } from '@zv/host';
import { sessionStores } from '../../core/session/sessionStores';

/** Opens the login over the current page, as `openLogin` does, and keeps the passport. */
export async function signIn(askedAt?: number): Promise<Passport> {
  const passport = await openLogin(askedAt);
  host.ZVLogin.dismissLoading();
  host.ZVLogin.quitLog();
  sessionStores.global.syncPassportInfo(passport);
  return passport;
}
