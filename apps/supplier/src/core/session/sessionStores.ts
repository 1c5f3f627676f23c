import { GlobalStore } from './GlobalStore';
import { UserInfoStore } from './UserInfoStore';

/** Who uses the app: the passport, and the supplier account that it has signed in to. */
export const sessionStores = {
  global: new GlobalStore(),
  userInfo: new UserInfoStore(),
};
