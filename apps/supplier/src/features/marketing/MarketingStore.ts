import { makeAutoObservable } from 'mobx';

/** The marketing activities of the supplier. */
export class MarketingStore {
  marketingList: Record<string, unknown>[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }
}

declare module '../../core/session/useStore' {
  interface Stores {
    marketing: MarketingStore;
  }
}
