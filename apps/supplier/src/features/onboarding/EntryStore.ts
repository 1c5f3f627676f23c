import { makeAutoObservable } from 'mobx';

/** What a company has filled in of its application to become a supplier. */
export class EntryStore {
  companyType: number | undefined = undefined;
  selectedCities: { id: number; name: string }[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }
}

declare module '../../core/session/useStore' {
  interface Stores {
    entry: EntryStore;
  }
}
