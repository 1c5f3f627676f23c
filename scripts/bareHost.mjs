// A host without a screen. It runs a native bundle just far enough to list the components that it registers.
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

const size = { width: 375, height: 812, scale: 2, fontScale: 1 };
const constants = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 0, patch: 0 } },
  DeviceInfo: {
    Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
  },
  SourceCode: { scriptURL: '' },
};

/** A native module that has every method, but never answers. */
const nativeModule = name =>
  new Proxy(
    {},
    {
      get: (_, operation) => {
        if (operation === 'getConstants') return () => constants[name] ?? {};
        return () => new Promise(() => {});
      },
    },
  );

/** The names under which the bundle registers components with the host. Fails when the bundle can't start. */
export function componentsOf(bundle) {
  const callable = {};
  const timers = { setTimeout() {}, clearTimeout() {}, setInterval() {}, clearInterval() {} };
  const world = {
    ...timers,
    console: { ...console, log() {}, info() {} },
    TextEncoder,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => (callable[name] = module),
    __turboModuleProxy: nativeModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(name) }),
    nativeFabricUIManager: nativeModule('FabricUIManager'),
  };
  world.global = world;
  try {
    vm.runInNewContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
  } catch (error) {
    throw new Error(`${bundle} does not start: ${error.stack}`);
  }
  return callable.AppRegistry().getAppKeys();
}
