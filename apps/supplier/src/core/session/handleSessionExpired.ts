import { history, host, storage } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { sessionStores } from './sessionStores';

const sessionKeys = ['LoginPara', 'PassportTicketKey', 'supplier'];
const quietTime = 3000;
/** When the last session ended; nothing once the next one has begun. */
let endedAt: number | undefined;

/** A new session may end at any time, however lately the one before it did. */
export function beginSession(): void {
  endedAt = undefined;
}

export const hasSessionEnded = (): boolean => endedAt !== undefined;

/**
 * Ends the supplier's session and leads back to the login. Requests that fail together call it together,
 * so it runs at most once in three seconds. The host tells the reason: this bundle's own toasts go with its
 * screens.
 */
export function handleSessionExpired(reason?: string): void {
  const now = Date.now();
  if (endedAt !== undefined && now - endedAt < quietTime) return;
  endedAt = now;
  loadingToast.letGo();
  if (reason) host.ZVLogin.showToast(reason);
  for (const key of sessionKeys) storage.setItem(key, '').catch(() => {});
  history.goToRoot();
  // A phone that is full keeps the old ticket: the login screen must not hand it over again.
  history.replace(
    'Welcome',
    { isSignedOut: true },
    { componentName: 'main', bundleName: 'SupplierMain', nativeConfig: {} },
  );
  sessionStores.userInfo.syncUserInfo({});
}
