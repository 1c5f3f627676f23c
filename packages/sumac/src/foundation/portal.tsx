import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { PortalManager } from './PortalManager';
import type { PortalOperations } from './portalRegistry';
import { useRelease } from './release';

/**
 * Draws the page and, above it, the layers that its components add. Mounted once near the root.
 * The page is not drawn again when the layers change.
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
 * Draws an element above the page, in the caller's theme. Without a host it returns the element, which the
 * caller then draws in place. After an error the caller must pass nothing once before it can draw again.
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
