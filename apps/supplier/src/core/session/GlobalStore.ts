import { makeAutoObservable, observableRef } from 'mobx';

export interface PassportInfo {
  ticket?: string;
  phone?: string;
  [field: string]: unknown;
}

/** Keeps what the passport login gave, for requests made before a supplier account exists. */
export class GlobalStore {
  passportInfo: PassportInfo = {};

  constructor() {
    makeAutoObservable(this, { passportInfo: observableRef }, { autoBind: true });
  }

  syncPassportInfo(info: PassportInfo) {
    this.passportInfo = { ...this.passportInfo, ...info };
  }
}
