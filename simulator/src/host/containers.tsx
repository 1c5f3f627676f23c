import type { ContainerTarget, ZVRNContainer } from '@zv/host';
import { type ReactElement, useSyncExternalStore } from 'react';
import { flushSync } from 'react-dom';
import { AppRegistry, DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { painted } from '../toolkit/painted';
import { login } from './login';

/**
 * The bundles that the host can load. The shell is part of the page, the business bundle is loaded on
 * request.
 */
const bundles: Record<string, () => Promise<unknown>> = {
  SupplierMain: async () => undefined,
  supplier: () => import('@supplier/business'),
};

/** The web toolkit's replacement for a native root view. */
interface BrowserRegistry {
  getApplication(name: string, options: { initialProps: object }): { element: ReactElement };
}

interface Container {
  key: number;
  element: ReactElement;
}

let containers: readonly Container[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

/** Renders the containers before it returns. */
function show(next: readonly Container[]) {
  containers = next;
  flushSync(() => {
    for (const listener of listeners) listener();
  });
}

/** Development builds put the business line before a component's name. */
function registeredName(componentName: string): string {
  const found = AppRegistry.getAppKeys().find(
    key => key === componentName || key.endsWith(`>>>${componentName}`),
  );
  if (!found) throw new Error(`No bundle has registered ${componentName}`);
  return found;
}

async function open({ bundleName, componentName, routeName, params, replace }: ContainerTarget) {
  try {
    await bundles[bundleName]!();
  } catch (failure) {
    login.showToast('页面加载失败，请重试');
    throw failure;
  }
  const registry = AppRegistry as unknown as BrowserRegistry;
  const { element } = registry.getApplication(registeredName(componentName), {
    initialProps: { routeName, params },
  });
  lastKey += 1;
  show([...(replace ? containers.slice(0, -1) : containers), { key: lastKey, element }]);
}

export const containerModule: ZVRNContainer = {
  async prepareBundle(bundleName) {
    // A phone loads the bundle in parallel. In a browser, that would delay the first screen.
    await painted();
    await bundles[bundleName]!();
  },
  open,
  async close(result) {
    // Waits for the current render, during which a screen may close the app.
    await undefined;
    show(containers.slice(0, -1));
    DeviceEventEmitter.emit('ZVContainerShown', result);
  },
};

export const startApp = () =>
  open({
    bundleName: 'SupplierMain',
    componentName: 'main',
    routeName: 'Welcome',
    params: {},
    nativeConfig: {},
    replace: false,
  });

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the app has shown anything yet; until then the phone is still starting it. */
export const hasOpened = () => lastKey > 0;

/** The containers on the phone's screen, the newest on top. */
export function useContainers(): readonly Container[] {
  return useSyncExternalStore(subscribe, () => containers);
}

export function Containers() {
  const all = useContainers();
  return all.map((container, at) => {
    const covered = at < all.length - 1;
    return (
      <View
        key={container.key}
        style={StyleSheet.absoluteFill}
        aria-hidden={covered}
        pointerEvents={covered ? 'none' : 'auto'}
      >
        {container.element}
      </View>
    );
  });
}
