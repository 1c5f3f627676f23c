import { PortalManager } from '@zvrn/sumac/PortalManager';
import { PortalRegistry } from '@zvrn/sumac/portalRegistry';
import type { ReactNode } from 'react';
import { BackKeyEntry } from './backKey';

export type PortalKey = string | number;

const hosts = new PortalRegistry();
/** An entry stays with the host that took it, also when a newer one has come since. */
const removals = new Map<PortalKey, () => void>();

/** Draws the page and, above it, what plain code adds. An app mounts one at its root. */
export function Portal({ children }: { children?: ReactNode }) {
  return (
    <>
      {children}
      <PortalManager onReady={host => hosts.enter(host)} />
    </>
  );
}

/** Puts an element above the page. The key takes it away again, and so does the phone's back key if it may. */
Portal.add = (element: ReactNode, isBackRemove = false): PortalKey => {
  const host = hosts.PortalRef.current;
  if (!host) return -1;
  const remove = () => Portal.remove(key);
  const key: string = host.mount(
    <BackKeyEntry isBackRemove={isBackRemove} remove={remove}>
      {element}
    </BackKeyEntry>,
    remove,
  );
  removals.set(key, () => host.unmount(key));
  return key;
};

/** One that has gone before is no matter. */
Portal.remove = (key: PortalKey): void => {
  removals.get(key)?.();
  removals.delete(key);
};
