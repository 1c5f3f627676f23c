import { makeAutoObservable, observableRef } from 'mobx';
import type { SupplierSession } from './SupplierSession';

/** Holds the logged-in supplier; an empty record while no supplier is logged in. */
export class UserInfoStore {
  userInfo: SupplierSession = {};
  isFirstStart = true;

  constructor() {
    makeAutoObservable(this, { userInfo: observableRef }, { autoBind: true });
  }

  /**
   * Identifies the supplier account whose data the screens show. It stays the same after a new login to the
   * same account, and is empty while logged out.
   */
  get account(): string {
    const { token, passportId, id } = this.userInfo;
    return token ? `${passportId} ${id}` : '';
  }

  syncUserInfo(session: SupplierSession) {
    this.userInfo = session;
  }

  syncIsFirstStart(isFirstStart: boolean) {
    this.isFirstStart = isFirstStart;
  }
}
