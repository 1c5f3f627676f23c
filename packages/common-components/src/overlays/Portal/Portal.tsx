import { PortalManager } from '@zvrn/sumac/PortalManager';
import { PortalRegistry } from '@zvrn/sumac/portalRegistry';
import type { ReactNode } from 'react';
import { BackKeyEntry } from './backKey';

export type PortalKey = string | number;

const hosts = new PortalRegistry();
/** How to remove each entry. An entry stays with its host, even if a newer host has been mounted. */
const removals = new Map<PortalKey, () => void>();

/** Shows the page and, above it, all elements that are added by code. An app mounts one at its root. */
export function Portal({ children }: { children?: ReactNode }) {
  return (
    <>
      {children}
      <PortalManager onReady={host => hosts.enter(host)} />
    </>
  );
}

/**
 * Shows an element above the page. The key removes it, and so does the phone's back key with `isBackRemove`.
 */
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

/** Does nothing if the element has been removed already. */
Portal.remove = (key: PortalKey): void => {
  removals.get(key)?.();
  removals.delete(key);
};
