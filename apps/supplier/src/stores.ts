import { sessionStores } from './core/session/sessionStores';
import type { Stores } from './core/session/useStore';
import { StarLensStore } from './features/figures/store/StarLensStore';
import { MarketingStore } from './features/marketing/MarketingStore';
import { EntryStore } from './features/onboarding/EntryStore';

/** The bundle's shared state: one instance of each store, made while the bundle loads. */
export const stores: Stores = {
  entry: new EntryStore(),
  global: sessionStores.global,
  userInfo: sessionStores.userInfo,
  starLens: new StarLensStore(),
  marketing: new MarketingStore(),
};
