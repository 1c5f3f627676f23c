import { makeAutoObservable, observableRef } from 'mobx';
import type { SupplierSession } from './SupplierSession';

/** Holds the logged-in supplier; an empty record while nobody is logged in. */
export class UserInfoStore {
  userInfo: SupplierSession = {};
  isFirstStart = true;

  constructor() {
    makeAutoObservable(this, { userInfo: observableRef }, { autoBind: true });
  }

  syncUserInfo(session: SupplierSession) {
    this.userInfo = session;
  }

  syncIsFirstStart(isFirstStart: boolean) {
    this.isFirstStart = isFirstStart;
  }
}
