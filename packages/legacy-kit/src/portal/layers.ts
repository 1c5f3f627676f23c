import type { ReactNode } from 'react';
import { theme } from '../theme';

interface Layer {
  key: string;
  element: ReactNode;
  mode?: string;
  zIndex: number;
  /** Called when the element threw while it was drawn. It has been removed from the screen. */
  onBroken?: () => void;
}

interface Drawn {
  layers: readonly Layer[];
  /** The newest host, which draws the layers. Nested hosts are not registered. */
  host?: symbol;
}

let hosts: readonly symbol[] = [];
let drawn: Drawn = { layers: [] };
let lastKey = 0;
const listeners = new Set<() => void>();

function draw(layers: readonly Layer[]) {
  drawn = { layers, host: hosts.at(-1) };
  for (const listener of listeners) listener();
}

export const current = () => drawn;

export function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Registers a host and returns a function that removes it. The last host takes all layers with it. */
export function enterHost(host: symbol) {
  hosts = [...hosts, host];
  draw(drawn.layers);
  return () => {
    hosts = hosts.filter(other => other !== host);
    draw(hosts.length > 0 ? drawn.layers : []);
  };
}

export function newKey(): string {
  lastKey += 1;
  return `layer-${lastKey}`;
}

/** Updates a layer in its place, or adds it as the newest one. */
export function put(layer: Layer) {
  const known = drawn.layers.some(({ key }) => key === layer.key);
  draw(known ? drawn.layers.map(old => (old.key === layer.key ? layer : old)) : [...drawn.layers, layer]);
}

const keep = (test: (layer: Layer) => boolean) => {
  const left = drawn.layers.filter(test);
  if (left.length < drawn.layers.length) draw(left);
};

/** Draws elements above all pages, from code outside components. */
export const portal = {
  /** Returns the key for `remove`. Without a mounted host nothing is drawn. */
  add(element: ReactNode, mode?: string): string {
    const key = newKey();
    const onBroken = () => portal.remove(key);
    if (hosts.length > 0) put({ key, element, mode, zIndex: theme.$toast_zindex, onBroken });
    return key;
  },
  remove(key: string) {
    keep(layer => layer.key !== key);
  },
  removeByMode(mode: string) {
    keep(layer => layer.mode !== mode);
  },
};
