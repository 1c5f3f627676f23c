import { reaction } from 'mobx';
import { sessionStores } from './sessionStores';

/**
 * Resets a store when another account logs in, before any screen renders for it: `whenSupplierChanges(() =>
 * this.reset())`. A log-out changes nothing, since the same supplier may come back. Returns a function that
 * stops it.
 */
export function whenSupplierChanges(reset: () => void): () => void {
  const { userInfo } = sessionStores;
  let last = userInfo.account;
  return reaction(
    () => userInfo.account,
    account => {
      if (!account || account === last) return;
      last = account;
      reset();
    },
  );
}
