import { Layer, Layers, Page, useIsInLayer } from '@zv/phone';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { ThemeContext, theme, useTokens } from '../theme';
import { current, enterHost, newKey, portal, put, subscribe } from './layers';

const HostedContext = createContext(false);

/**
 * Draws the kit's layers above its children. Inside another host, or in another kit's sheet above one, it
 * only draws its children: the outer host's layers already cover every page.
 */
export function PortalHost({ children }: { children?: ReactNode }) {
  const isInHost = useContext(HostedContext);
  const isInLayer = useIsInLayer();
  const [isOverHost] = useState(() => isInLayer && current().host !== undefined);
  return isInHost || isOverHost ? children : <OuterHost>{children}</OuterHost>;
}

function OuterHost({ children }: { children?: ReactNode }) {
  const [host] = useState(() => Symbol('portal host'));
  const drawn = useSyncExternalStore(subscribe, current);
  useLayoutEffect(() => enterHost(host), [host]);
  return (
    <HostedContext value={true}>
      <Layers>
        <Page>{children}</Page>
        {drawn.host === host &&
          drawn.layers.map(({ key, element, zIndex, onBroken }) => (
            <Layer key={key} level={zIndex} onBroken={onBroken}>
              {element}
            </Layer>
          ))}
      </Layers>
    </HostedContext>
  );
}

interface PortalProps {
  /** A layer with a higher number covers the others, whichever opened first. */
  zIndex?: number;
  /** Called when the children threw while they were drawn. They have been removed from the screen. */
  onBroken?: () => void;
  children?: ReactNode;
}

/** Dialogs of other kits are mounted outside the host, but the host still draws the layers that they open. */
function useHosted() {
  const hasHost = useSyncExternalStore(subscribe, () => current().host !== undefined);
  return useContext(HostedContext) || hasHost;
}

/** Draws its children above all pages. Without a host they are drawn in place. */
export function Portal({ zIndex = theme.$modal_zindex, onBroken, children }: PortalProps) {
  const hosted = useHosted();
  const tokens = useTokens();
  const [key] = useState(newKey);
  const whenBroken = useRef(onBroken);
  whenBroken.current = onBroken;
  useLayoutEffect(() => {
    if (!hosted) return;
    const element = <ThemeContext value={tokens}>{children}</ThemeContext>;
    put({ key, element, zIndex, onBroken: () => whenBroken.current?.() });
  }, [hosted, key, tokens, children, zIndex]);
  useLayoutEffect(() => () => portal.remove(key), [key]);
  return hosted ? null : children;
}
Portal.Host = PortalHost;
