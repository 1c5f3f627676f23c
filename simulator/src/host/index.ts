import type { HostModules } from '@zv/host';
import { NativeModules } from 'react-native';
import { containerModule } from './containers';
import { device } from './device';
import { login } from './login';
import { keyValueStore } from './storage';
import { update } from './update';

const modules: HostModules = {
  ...device,
  ZVLogin: login,
  ZVRNStorage: keyValueStore,
  ZVRNAmp: update,
  // Pages of the host's own, loaded when one is opened.
  ZVRNMedia: { getPhoto: async (...asked) => (await import('./media')).media.getPhoto(...asked) },
  SCMMapMarker: {
    markLocation: async (...place) => (await import('./map')).mapMarker.markLocation(...place),
  },
  ZVRNContainer: containerModule,
  SplashScreen: { hide: () => undefined },
};

// Replaces the host's modules. This file must be imported before any bundle.
Object.assign(NativeModules, modules);
