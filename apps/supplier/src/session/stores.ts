import { EntryStore } from '../entry/EntryStore';
import { StarLensStore } from '../lens/StarLensStore';
import { MarketingStore } from '../marketing/MarketingStore';
import { GlobalStore } from './GlobalStore';
import { UserInfoStore } from './UserInfoStore';

/** The bundle's shared state: one instance of each store, made while the bundle loads. */
export const stores = {
  entry: new EntryStore(),
  global: new GlobalStore(),
  userInfo: new UserInfoStore(),
  starLens: new StarLensStore(),
  marketing: new MarketingStore(),
};

export type Stores = typeof stores;
