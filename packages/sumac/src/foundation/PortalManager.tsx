import { Boundary } from '@zv/boundary';
import { isValidElement, type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { PortalOperations } from './portalRegistry';

interface Layer {
  key: string;
  element: ReactNode;
  onBroken?: () => void;
}

let lastKey = 0;

/** Screen readers pass over what lies beside a modal view: that view must be the layer, beside the page. */
const isModal = (element: ReactNode) =>
  isValidElement<ViewProps>(element) && element.props['aria-modal'] === true;

/** The layers of one host, each above the older ones. `onReady` hears how to add them and gives the way out. */
export function PortalManager({ onReady }: { onReady: (host: Required<PortalOperations>) => () => void }) {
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
        <View aria-modal={isModal(element)} style={styles.layer} pointerEvents="box-none">
          {element}
        </View>
      </Boundary>
    ) : null,
  );
}

const styles = StyleSheet.create({
  // With an order of its own, or the phone draws what stands high in one layer above all later ones.
  layer: { ...StyleSheet.absoluteFill, zIndex: 0 },
});
