import { makeAutoObservable, observableRef } from 'mobx';
import { makeLatest } from '../../core/server/makeLatest';
import { serversWords } from '../../core/server/refusals';
import { tellFailure } from '../../core/server/telling';
import { whenSupplierChanges } from '../../core/session/whenSupplierChanges';
import {
  type CouponData,
  type CouponQuery,
  type ManageStoreData,
  type MarketingActivity,
  marketingNodeService,
  type SsuOption,
} from './api';

export const wholeActivity: SsuOption = { label: '活动效果', value: '0' };

const atStart = () => ({
  manageStoreData: {} as ManageStoreData,
  couponData: {} as CouponData,
  /** The columns of the picker: always one. */
  ssuInfo: [[wholeActivity]],
  marketingList: [] as MarketingActivity[],
  handleActivity: {} as Partial<MarketingActivity>,
});

type State = ReturnType<typeof atStart>;
export interface MarketingStore extends State {}

/** One activity's effect. Figures stay until new ones load; only the newest request for a field counts. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor gives every field its value
export class MarketingStore {
  private readonly newest = {
    manageStoreData: makeLatest(),
    couponData: makeLatest(),
    ssuInfo: makeLatest(),
    marketingList: makeLatest(),
  };

  constructor() {
    Object.assign(this, atStart());
    const whole = observableRef;
    makeAutoObservable<this, 'newest'>(
      this,
      {
        newest: false,
        manageStoreData: whole,
        couponData: whole,
        ssuInfo: whole,
        marketingList: whole,
        handleActivity: whole,
      },
      { autoBind: true },
    );
    whenSupplierChanges(() => {
      for (const latest of Object.values(this.newest)) latest.drop();
      this.put(atStart());
    });
  }

  private put(state: Partial<State>) {
    Object.assign(this, state);
  }

  /** Loads a field. If `read` returns nothing the field stays as it is; a failure resets it. */
  private async fetch<Field extends keyof MarketingStore['newest'], Answer>(
    field: Field,
    request: Promise<Answer>,
    read: (answer: Answer) => State[Field] | undefined,
  ): Promise<boolean> {
    try {
      await this.newest[field](request, answer => {
        const value = read(answer);
        if (value) this.put({ [field]: value });
      });
      return true;
    } catch (failure) {
      // The screen only offers another try, so the server's reason is shown here.
      if (serversWords(failure)) tellFailure(failure);
      this.put({ [field]: atStart()[field] });
      return false;
    }
  }

  /** A failed page leaves the list as it was. */
  async fetchMarketingList(page: number, pageSize: number) {
    const request = marketingNodeService.getMarketingList({ page, pageSize });
    const keep = (answer: Awaited<typeof request>) => this.put({ marketingList: answer?.rows ?? [] });
    await this.newest.marketingList(request, keep).catch(failure => tellFailure(failure));
  }

  fetchManageStoreData(about: Parameters<typeof marketingNodeService.getMerchantData>[0]) {
    return this.fetch('manageStoreData', marketingNodeService.getMerchantData(about), answer => answer ?? {});
  }

  fetchCouponData(about: CouponQuery) {
    return this.fetch('couponData', marketingNodeService.getCouponData(about), answer => answer ?? {});
  }

  fetchSsuInfo(activityId: MarketingActivity['activityId']) {
    const request = marketingNodeService.getSsuByActivityId({ activityId });
    return this.fetch('ssuInfo', request, answer =>
      Array.isArray(answer) ? [[wholeActivity, ...answer]] : undefined,
    );
  }

  setHandleActivity(activity: Partial<MarketingActivity> = {}) {
    this.put({ handleActivity: activity });
  }
}

declare module '../../core/session/useStore' {
  interface Stores {
    marketing: MarketingStore;
  }
}
