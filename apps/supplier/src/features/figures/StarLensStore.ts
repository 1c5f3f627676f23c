import { makeAutoObservable } from 'mobx';

/** The sales figures that the analytics screens share: their city and the indicators chosen for the overview. */
export class StarLensStore {
  cityId: number | undefined = undefined;
  overviewIndicators: string[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }
}

declare module '../../core/session/useStore' {
  interface Stores {
    starLens: StarLensStore;
  }
}
