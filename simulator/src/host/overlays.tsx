import { type ReactNode, Suspense, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

// The host's own pages above the app: its login, its toast, its map.
let overlays: ReadonlyMap<string, ReactNode> = new Map();
const listeners = new Set<() => void>();

/** Shows an overlay under a name. `null` removes it. */
export function setOverlay(name: string, element: ReactNode): void {
  const next = new Map(overlays);
  if (element) next.set(name, element);
  else next.delete(name);
  overlays = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function HostOverlays() {
  const shown = useSyncExternalStore(subscribe, () => overlays);
  return [...shown].map(([name, element]) => (
    <View key={name} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <Suspense>{element}</Suspense>
    </View>
  ));
}
