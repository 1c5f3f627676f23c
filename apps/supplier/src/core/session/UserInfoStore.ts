import { makeAutoObservable, observableRef } from 'mobx';
import type { SupplierSession } from './SupplierSession';

/** Holds the logged-in supplier; an empty record while nobody is logged in. */
export class UserInfoStore {
  userInfo: SupplierSession = {};
  isFirstStart = true;

  constructor() {
    makeAutoObservable(this, { userInfo: observableRef }, { autoBind: true });
  }

  /**
   * Whose data the screens show: one supplier account of one passport. Another login to the same one leaves it
   * as it is; it is empty while nobody is logged in.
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
