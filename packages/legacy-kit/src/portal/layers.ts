import type { ReactNode } from 'react';
import { theme } from '../theme';

interface Layer {
  key: string;
  element: ReactNode;
  mode?: string;
  zIndex: number;
  /** The element broke while it was drawn; nothing of it is left on screen. */
  onBroken?: () => void;
}

interface Drawn {
  layers: readonly Layer[];
  /** The newest host draws; a nested host never enters here. */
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

/** Gives the way out. What a service added leaves with the last host. */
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

/** Draws a layer anew in its place, or as the newest one. */
export function put(layer: Layer) {
  const known = drawn.layers.some(({ key }) => key === layer.key);
  draw(known ? drawn.layers.map(old => (old.key === layer.key ? layer : old)) : [...drawn.layers, layer]);
}

const keep = (test: (layer: Layer) => boolean) => {
  const left = drawn.layers.filter(test);
  if (left.length < drawn.layers.length) draw(left);
};

/** Puts elements above all pages from plain code. */
export const portal = {
  /** The key takes the element away again. Without a mounted host nothing is drawn. */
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
