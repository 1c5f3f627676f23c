import { Boundary } from '@zv/boundary';
import {
  isValidElement,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { PortalOperations } from './portalRegistry';
import { useRelease } from './release';

interface Layer {
  key: string;
  element: ReactNode;
  onBroken?: () => void;
}

let lastKey = 0;

/** Screen readers pass over what lies beside a modal view: that view must be the layer, beside the page. */
const isModal = (element: ReactNode) =>
  isValidElement<ViewProps>(element) && element.props['aria-modal'] === true;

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

function PortalManager({ onReady }: { onReady: (host: Required<PortalOperations>) => () => void }) {
  const [layers, setLayers] = useState<Layer[]>([]);
  const host = useMemo<Required<PortalOperations>>(
    () => ({
      mount(element, onBroken) {
        lastKey += 1;
        const key = `layer-${lastKey}`;
        setLayers(current => [...current, { key, element, onBroken }]);
        return key;
      },
      update(key, element) {
        setLayers(current => current.map(layer => (layer.key === key ? { ...layer, element } : layer)));
      },
      unmount(key) {
        setLayers(current => current.filter(layer => layer.key !== key));
      },
    }),
    [],
  );
  useEffect(() => onReady(host), [host]);
  return layers.map(({ key, element, onBroken }) =>
    element ? (
      <Boundary key={key} onBroken={onBroken}>
        <View aria-modal={isModal(element)} style={StyleSheet.absoluteFill} pointerEvents="box-none">
          {element}
        </View>
      </Boundary>
    ) : null,
  );
}

/**
 * Moves an element into the nearest host's layer and keeps it up to date. Gives what the caller draws in
 * place: nothing once a host took the element, the element itself where there is no host. An element that
 * broke stays away until the caller has given none: `onBroken` asks it to.
 */
export function usePortal(element: ReactNode, onBroken?: () => void): ReactNode {
  const { portalContext } = useRelease();
  const { mount, update, unmount } = useContext(portalContext);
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
  }, [element, update]);

  return mount ? null : element;
}
