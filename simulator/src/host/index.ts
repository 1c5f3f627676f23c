import type { HostModules } from '@zv/host';
import { NativeModules } from 'react-native';
import { containerModule } from './containers';
import { device } from './device';
import { login } from './login';
import { mapMarker } from './map';
import { media } from './media';
import { keyValueStore } from './storage';
import { update } from './update';

const modules: HostModules = {
  ...device,
  ZVLogin: login,
  ZVRNStorage: keyValueStore,
  ZVRNAmp: update,
  ZVRNMedia: media,
  SCMMapMarker: mapMarker,
  ZVRNContainer: containerModule,
  SplashScreen: { hide: () => undefined },
};

// The stand-ins stand where the app looks for the host's modules. Imported before any bundle.
Object.assign(NativeModules, modules);
