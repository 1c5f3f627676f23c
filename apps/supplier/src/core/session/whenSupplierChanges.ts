import { reaction } from 'mobx';
import { sessionStores } from './sessionStores';

/**
 * For stores that keep what belongs to one supplier: `whenSupplierChanges(() => this.reset())`. Runs as soon as
 * another account than the last one is logged in, before any screen is drawn for it; never at a log-out, since
 * the same supplier may come back. Gives what ends it.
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
