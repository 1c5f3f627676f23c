// A host without a screen: it runs a native bundle far enough to tell which components it registers.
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

/** Has every operation, and none of them ever answers. */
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
