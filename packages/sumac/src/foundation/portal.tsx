import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { PortalManager } from './PortalManager';
import type { PortalOperations } from './portalRegistry';
import { useRelease } from './release';

/**
 * Draws the page and, above it, the layers that components below add. Mounted once near the root.
 * The page is not drawn again when a layer comes, changes or goes.
 */
export function PortalHost({ children }: { children?: ReactNode }) {
  const { portalContext: PortalContext, portals } = useRelease();
  const [operations, setOperations] = useState<PortalOperations>({});
  return (
    <PortalContext value={operations}>
      {children}
      <PortalManager
        onReady={host => {
          setOperations(host);
          return portals.enter(host);
        }}
      />
    </PortalContext>
  );
}

/**
 * Moves an element into the nearest host's layer, where it keeps the caller's theme, and keeps it up to date.
 * Gives what the caller draws in place: nothing once a host took the element, the element itself where there is
 * no host. An element that broke stays away until the caller has given none: `onBroken` asks it to.
 */
export function usePortal(content: ReactNode, onBroken?: () => void): ReactNode {
  const { portalContext, ThemeContext, ThemeContextNew } = useRelease();
  const { mount, update, unmount } = useContext(portalContext);
  const theme = useContext(ThemeContext);
  const tokens = useContext(ThemeContextNew);
  const element = content && (
    <ThemeContext value={theme}>
      <ThemeContextNew value={tokens}>{content}</ThemeContextNew>
    </ThemeContext>
  );
  const key = useRef('');
  const latest = useRef({ element, onBroken });
  latest.current = { element, onBroken };

  useEffect(() => {
    if (!mount) return;
    key.current = mount(latest.current.element, () => latest.current.onBroken?.());
    return () => {
      unmount?.(key.current);
      key.current = '';
    };
  }, [mount, unmount]);

  useLayoutEffect(() => {
    if (key.current !== '') update?.(key.current, element);
  }, [content, theme, tokens, update]);

  return mount ? null : content;
}
