/*
 * Logs in the sample supplier once and tells demos when that is done. The promise is kept at
 * module level, so the first demo to mount starts the login and later ones wait for the same
 * result.
 */
import { useEffect, useState } from 'react';
import { fetchSession } from '../../../apps/supplier/src/features/supplierChoice/api';
import { enterSession } from '../../../apps/supplier/src/features/supplierChoice/supplierLogin';
import { signIn } from '../host/login';

let session: Promise<boolean> | undefined;

async function start() {
  const { ticket, supplierId } = await signIn('13800000001');
  const account = { ticket, supplierId: supplierId! };
  const supplier = await fetchSession(account);
  // Without a supplier no session is entered, and the hook stays false.
  if (supplier) enterSession(account, supplier, () => undefined);
  return Boolean(supplier);
}

/** For demos that talk to the servers: whether the sample supplier is logged in by now. */
export function useSampleSession(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    session ??= start();
    void session.then(setReady);
  }, []);
  return isReady;
}
