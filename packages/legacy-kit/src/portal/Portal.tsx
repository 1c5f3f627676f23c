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
 * Draws its children and, above them, the kit's layers. Inside another host it adds nothing, nor in another kit's sheet
 * over one: the outer one already stands above every page.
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
  /** Higher layers lie above lower ones, whichever came first. */
  zIndex?: number;
  /** The children broke while they were drawn: they are off the screen, and what waits for them should go too. */
  onBroken?: () => void;
  children?: ReactNode;
}

/** Dialogs of other kits stand beside the host, not in it. It draws what opens from them all the same. */
function useHosted() {
  const hasHost = useSyncExternalStore(subscribe, () => current().host !== undefined);
  return useContext(HostedContext) || hasHost;
}

/** Draws its children above all pages for as long as it is mounted; in place where there is no host. */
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
