import { makeObservable } from 'mobx';
import { whenSupplierChanges } from '../../../core/session/whenSupplierChanges';
import { SalesTargets } from './SalesTargets';

/** `makeAutoObservable` for a class that extends others; members that are `plain` stay as they are. */
function observeWhole(store: object, plain: string[]) {
  const members: Record<string, boolean> = {};
  for (let part = store; part !== Object.prototype; part = Object.getPrototypeOf(part)) {
    for (const name of Object.getOwnPropertyNames(part)) members[name] = !plain.includes(name);
  }
  makeObservable<object, string>(store, members, { autoBind: true });
}

/** The data of the dashboard 蓝镜数据 and the screens below it: the indicators and the sales targets. */
export class StarLensStore extends SalesTargets {
  constructor() {
    super();
    // These stay when the supplier changes; everything else is reset.
    const { requests, periodType, datekeyStr, hasChosenDate, ...ofSupplier } = this;
    // Getters that read the clock must not be cached.
    observeWhole(this, ['constructor', 'requests', 'endDayOfWeek', 'surveyQuery']);
    whenSupplierChanges(() => {
      requests.dropAll();
      Object.assign(this, ofSupplier);
    });
  }
}

declare module '../../../core/session/useStore' {
  interface Stores {
    starLens: StarLensStore;
  }
}
