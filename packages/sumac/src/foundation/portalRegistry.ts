import type { ReactNode } from 'react';

/** What a portal host lets others do with its overlay layer. Absent until the host has mounted. */
export interface PortalOperations {
  /** `onBroken` hears that the element broke while it was drawn; nothing of it is left on screen. */
  mount?: (element: ReactNode, onBroken?: () => void) => string;
  update?: (key: string, element: ReactNode) => void;
  unmount?: (key: string) => void;
}

/** The hosts of one release that are mounted now; plain code reaches the newest through `PortalRef`. */
export class PortalRegistry {
  readonly PortalRef: { current: Required<PortalOperations> | undefined } = { current: undefined };
  private readonly hosts: Required<PortalOperations>[] = [];

  /** Enters a host and gives what takes it away again. */
  enter(host: Required<PortalOperations>): () => void {
    this.hosts.push(host);
    this.PortalRef.current = host;
    return () => {
      this.hosts.splice(this.hosts.indexOf(host), 1);
      this.PortalRef.current = this.hosts.at(-1);
    };
  }
}
