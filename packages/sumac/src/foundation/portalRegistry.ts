import type { ReactNode } from 'react';

/** The operations on a host's layers. They are undefined until the host is mounted. */
export interface PortalOperations {
  /** `onBroken` is called when the element threw while it was drawn and has been removed. */
  mount?: (element: ReactNode, onBroken?: () => void) => string;
  update?: (key: string, element: ReactNode) => void;
  unmount?: (key: string) => void;
}

/** The mounted hosts of one release. `PortalRef` gives the newest one to code outside components. */
export class PortalRegistry {
  readonly PortalRef: { current: Required<PortalOperations> | undefined } = { current: undefined };
  private readonly hosts: Required<PortalOperations>[] = [];

  /** Adds a host and returns a function that removes it. */
  enter(host: Required<PortalOperations>): () => void {
    this.hosts.push(host);
    this.PortalRef.current = host;
    return () => {
      this.hosts.splice(this.hosts.indexOf(host), 1);
      this.PortalRef.current = this.hosts.at(-1);
    };
  }
}
