/*
 * Sends the requests of the marketing screens and gives their answers a type. The reads about a
 * supplier's own promotions go through `get`, which puts `/selfMarketing/` before the path. The
 * lists of cities and categories and the application itself go through `api` and are wrapped by
 * `accepted` or `taken`. Nothing is kept here between calls, so holding the answers is up to the
 * caller.
 */
import { api } from '../../core/server/api';
import { nodeRequest } from '../../core/server/clients';
import { accepted, taken } from '../../core/server/envelope';
import type { Option } from '../../ui/DropDownSelectList';
import type { MarketApplication } from './application';

type Id = number | string;
type Value = Id | null | undefined;

/** A promotion that the supplier runs itself. */
export interface MarketingActivity {
  id: Id;
  activityId: Id;
  activityName?: string;
  /** Sent back to the server as they came. */
  startTime?: Value;
  endTime?: Value;
  startTimeStr?: string;
  endTimeStr?: string;
  dayNum?: number;
  statusName?: string;
  /** The colour of the status. */
  colorStyle?: string;
  share_expense?: Id;
  areaNames?: string;
}

/** One kind of goods of an activity; "0" stands for the whole activity. */
export interface SsuOption {
  label: string;
  value: string;
}

export interface Column {
  title?: string;
  dataIndex?: string;
  width?: number;
  fixed?: boolean;
}

export type Row = Record<string, Value>;

/** Business and merchants before, during and after an activity. */
export interface ManageStoreData {
  chartData?: {
    xList?: string[];
    yMoneyList?: Value[];
    yWeightList?: Value[];
    yCompanyList?: Value[];
  } | null;
  before?: Row[];
  now?: Row[];
  after?: Row[];
  beforeColumns?: Column[];
  nowColumns?: Column[];
  afterColumns?: Column[];
  storeBefore?: Row[];
  storeNow?: Row[];
  storeAfter?: Row[];
}

export interface CouponData {
  couponData?: Row[];
  chargeTotalData?: Row[];
  chargeSingleDayData?: Row[];
}

export interface CouponQuery
  extends Pick<MarketingActivity, 'activityId' | 'startTime' | 'endTime' | 'dayNum'> {
  ssuId?: Value;
}

/**
 * `Answer` is a promise to the compiler only: nothing compares it with what arrives, so the reader
 * must guard against null, undefined and absent fields. The path `list` becomes
 * `/selfMarketing/list`.
 */
const get = <Answer>(path: string, params: Record<string, Value>) =>
  nodeRequest<Answer | null | undefined>({ url: `/selfMarketing/${path}`, params });

/** The supplier's own promotions, on the second server. */
export const marketingNodeService = {
  getMarketingList: ({ page, pageSize }: { page: number; pageSize: number }) =>
    get<{ rows?: MarketingActivity[]; amount?: Id | null }>('list', { page, pageSize }),
  getSsuByActivityId: ({ activityId }: { activityId: Id }) =>
    get<SsuOption[]>('ssu/activityId', { activityId }),
  getMerchantData: ({ activityId, ssuId }: { activityId: Id; ssuId?: Value }) =>
    get<ManageStoreData>('merchantData/activityId', { activityId, ssuId }),
  // Naming the parameters one by one keeps anything else on the query object out of the request.
  getCouponData: ({ activityId, ssuId, startTime, endTime, dayNum }: CouponQuery) =>
    get<CouponData>('activityCouponUse/activityId', { activityId, ssuId, startTime, endTime, dayNum }),
};

/** `undefined` when they were refused. */
const optionsOf = async (call: Promise<Option[] | null | undefined>) => {
  const answer = await call;
  // A refusal has to be picked out before the array check, which would turn it into an empty list
  // too. So undefined stays undefined, null becomes [] and a list passes unchanged.
  if (answer === undefined) return undefined;
  return Array.isArray(answer) ? answer : [];
};

export const fetchCities = () => optionsOf(accepted(api.gainMarketActivityCitys<Option[]>()));
export const fetchCategories = () => optionsOf(accepted(api.gainMarketActivityCategorys<Option[]>()));

export const submitMarketActivity = (application: MarketApplication) =>
  taken(api.submitMarketActivity({ ...application }));
