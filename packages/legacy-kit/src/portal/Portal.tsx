import { Boundary } from '@zv/boundary';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeContext, theme, useTokens } from '../theme';
import { current, enterHost, newKey, portal, put, subscribe } from './layers';

const HostedContext = createContext(false);

/**
 * Draws its children and, above them, the kit's layers. Inside another host it adds nothing: the outer one
 * already stands above every page.
 */
export function PortalHost({ children }: { children?: ReactNode }) {
  return useContext(HostedContext) ? children : <OuterHost>{children}</OuterHost>;
}

function OuterHost({ children }: { children?: ReactNode }) {
  const [host] = useState(() => Symbol('portal host'));
  const drawn = useSyncExternalStore(subscribe, current);
  useLayoutEffect(() => enterHost(host), [host]);
  return (
    <HostedContext value={true}>
      <View style={styles.page}>
        {children}
        {drawn.host === host &&
          drawn.layers.map(({ key, element, zIndex, onBroken }) => (
            <Boundary key={key} onBroken={onBroken}>
              <View style={[StyleSheet.absoluteFill, { zIndex }]} pointerEvents="box-none">
                {element}
              </View>
            </Boundary>
          ))}
      </View>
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

/** Draws its children above all pages for as long as it is mounted; in place where there is no host. */
export function Portal({ zIndex = theme.$modal_zindex, onBroken, children }: PortalProps) {
  const hosted = useContext(HostedContext);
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

const styles = StyleSheet.create({ page: { flex: 1 } });
