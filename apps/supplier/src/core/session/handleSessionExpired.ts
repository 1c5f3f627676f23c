import { history, host, storage } from '@zv/host';
import { loadingToast } from '@zv/toasts';
import { sessionStores } from './sessionStores';

const sessionKeys = ['LoginPara', 'PassportTicketKey', 'supplier'];
const quietTime = 3000;
/** When the last session ended; `undefined` once the next one has begun. */
let endedAt: number | undefined;

/** Called at login, so that the new session can end at once, even if the last one ended a moment ago. */
export function beginSession(): void {
  endedAt = undefined;
}

export const hasSessionEnded = (): boolean => endedAt !== undefined;

/**
 * Ends the supplier's session and opens the login. Several requests may fail at once, so it runs at most once
 * in three seconds. The host shows the reason, since this bundle's toasts close with its screens.
 */
export function handleSessionExpired(reason?: string): void {
  const now = Date.now();
  if (endedAt !== undefined && now - endedAt < quietTime) return;
  endedAt = now;
  loadingToast.letGo();
  if (reason) host.ZVLogin.showToast(reason);
  for (const key of sessionKeys) storage.setItem(key, '').catch(() => {});
  history.goToRoot();
  // On a full phone the old ticket can't be deleted. `isSignedOut` keeps the login screen from using it
  // again.
  history.replace(
    'Welcome',
    { isSignedOut: true },
    { componentName: 'main', bundleName: 'SupplierMain', nativeConfig: {} },
  );
  sessionStores.userInfo.syncUserInfo({});
}
