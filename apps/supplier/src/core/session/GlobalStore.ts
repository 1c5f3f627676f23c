import type { Passport } from '@zv/host';
import { makeAutoObservable, observableRef } from 'mobx';

/** Keeps what the passport login gave, for requests made before a supplier account exists. */
export class GlobalStore {
  passportInfo: Partial<Passport> = {};

  constructor() {
    makeAutoObservable(this, { passportInfo: observableRef }, { autoBind: true });
  }

  syncPassportInfo(info: Partial<Passport>) {
    this.passportInfo = { ...this.passportInfo, ...info };
  }
}
