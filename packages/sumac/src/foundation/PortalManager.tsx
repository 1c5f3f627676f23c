import { Layer } from '@zv/phone';
import { type ReactNode, useLayoutEffect, useMemo, useState } from 'react';
import type { PortalOperations } from './portalRegistry';

interface Entry {
  key: string;
  element: ReactNode;
  onBroken?: () => void;
}

let lastKey = 0;

/** Draws the layers of one host, newer ones on top. `onReady` gets the host and returns its cleanup. */
export function PortalManager({ onReady }: { onReady: (host: Required<PortalOperations>) => () => void }) {
  const [layers, setLayers] = useState<Entry[]>([]);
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
  // A layout effect runs early enough for a first screen that opens a layer in its own effects.
  useLayoutEffect(() => onReady(host), [host]);
  return layers.map(({ key, element, onBroken }) =>
    element ? (
      <Layer key={key} onBroken={onBroken}>
        {element}
      </Layer>
    ) : null,
  );
}
