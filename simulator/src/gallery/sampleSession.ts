import { useEffect, useState } from 'react';
import { enterSession, fetchSession } from '../../../apps/supplier/src/features/supplierChoice/supplierLogin';
import { signIn } from '../host/login';

let session: Promise<boolean> | undefined;

async function start() {
  const { ticket, supplierId } = await signIn('13800000001');
  const account = { ticket, supplierId: supplierId! };
  const supplier = await fetchSession(account);
  if (supplier) enterSession(account, supplier, () => undefined);
  return Boolean(supplier);
}

/** Whether the sample supplier is logged in, for demos that use the servers. */
export function useSampleSession(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    session ??= start();
    void session.then(setReady);
  }, []);
  return isReady;
}
