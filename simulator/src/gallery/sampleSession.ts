import { useEffect, useState } from 'react';
import { logInToSupplier } from '../../../apps/supplier/src/session/supplierLogin';
import { signIn } from '../host/login';

let session: Promise<boolean> | undefined;

async function start() {
  const { ticket, supplierId } = await signIn('13800000001');
  return logInToSupplier(
    { ticket, supplierId: supplierId! },
    () => '',
    () => undefined,
  );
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
