import dayjs from 'dayjs';
import { analyticsNodeService } from '../../core/server/analyticsNodeService';
import { api } from '../../core/server/api';
import { accepted, isFailure } from '../../core/server/envelope';
import { listOf } from '../../core/server/records';

export type Id = number | string;

/** A city that the supplier serves, and its account there. */
export interface StatCity {
  cityId: Id | null;
  cityName: string;
  supplierId?: Id | null;
}

export interface SalesClass {
  id: Id;
  name: string;
  class2List?: { id: Id; name: string }[] | null;
}

export interface IndicatorItem {
  /** Also identifies the indicator. */
  title: string;
  value?: Id | null;
  /** The change against the period before as a number, or "-". */
  ratio?: Id | null;
  ratioStr?: string | null;
  info?: IndicatorInfo;
  reportType?: Id | null;
}

/** Servers send an explanation in either form. */
export type IndicatorInfo = string | { title?: string; desc?: string } | null;

export interface IndicatorGroup {
  title: string;
  rows?: IndicatorItem[] | null;
}

/** Also called an activity. Times are Unix seconds. */
export interface SaleTask {
  activityId: Id;
  activityName: string;
  beginTime?: number | null;
  endTime?: number | null;
  predictSaleMonth?: Id | null;
  factSaleMonth?: Id | null;
  /** 1 means that the target is reached. */
  complateRate?: number | null;
  activityIndex?: number;
  activityIndexStr?: string | null;
}

export interface Progress {
  sum?: Id | null;
  target?: Id | null;
  /** The sum as a fraction of the target. */
  rate?: number | null;
}

export interface TargetSeries extends Progress {
  activityIndexStr?: string | null;
  /** In a year's series: figures by year and month. In the others: plain numbers by day. */
  dateValue?: Record<string, Progress | number> | null;
}

/** Series by the code of their measure. */
export interface TargetSet {
  targets?: Record<string, TargetSeries> | null;
}

export interface SurveyQuery {
  cityId: Id | null;
  dateType: number;
  datekey: string;
  supplierId: Id;
}

/** Its cells are named after their column: `col0`, `col1`… */
export type Row = Record<string, Id | null>;

export interface StatTable {
  title?: string;
  titles?: string[] | null;
  data?: Row[] | null;
}

interface TrendPoint {
  /** As YYYYMMDD. */
  dateKey: Id;
  dataVal: Id | null;
}

export interface IndicatorDetail {
  /** Oldest first. */
  trendList?: TrendPoint[] | null;
  cityData?: StatTable | null;
  skuData?: StatTable | null;
}

export async function fetchSummary(query: SurveyQuery): Promise<IndicatorGroup[]> {
  const groups = await api.fetchSummaryV2({ ...query });
  if (isFailure(groups)) throw groups;
  return listOf(groups);
}

export async function fetchCities(): Promise<StatCity[]> {
  const answer = await api.getCityList<{ cityList?: StatCity[] | null } | null>();
  if (isFailure(answer)) throw answer;
  return listOf(answer?.cityList);
}

/** Throws an answer that is not a list. */
export async function fetchClasses(): Promise<SalesClass[]> {
  const classes = await api.getClassListTest<SalesClass[] | null>();
  if (classes && !Array.isArray(classes)) throw classes;
  return listOf(classes);
}

/** The sum of the fines of the last six months; `undefined` when the server gives none. */
export async function fetchRecentFines(): Promise<Id | undefined> {
  const now = dayjs();
  const [startTime, endTime] = [now.subtract(6, 'month').unix(), now.unix()];
  const money = await api.querySupplierDeductionMoney<Id | null>({ startTime, endTime });
  return money === null || typeof money === 'object' ? undefined : money;
}

export const fetchMonthTarget = (query: Parameters<typeof analyticsNodeService.getMonthstats>[0]) =>
  analyticsNodeService.getMonthstats<{ saleMoney?: Id | null; realSaleMoney?: Id | null } | null>(query);

const tableOf = (table?: StatTable | null) => table && { ...table, data: listOf<Row>(table.data) };

export async function fetchIndicatorDetail(query: SurveyQuery & { reportType: Id; skuCityId: Id }) {
  const detail = await accepted(api.fetchDetailV2<IndicatorDetail>({ ...query }));
  if (!detail) return detail;
  const { trendList, cityData, skuData } = detail;
  return { trendList: listOf<TrendPoint>(trendList), cityData: tableOf(cityData), skuData: tableOf(skuData) };
}

export const fetchSaleTasks = async (query: Parameters<typeof analyticsNodeService.getSalestask>[0]) =>
  listOf<SaleTask>(await analyticsNodeService.getSalestask(query));

type TargetQuery = Parameters<typeof analyticsNodeService.fetchSalesTargetsList>[0];
const targetsBy =
  (bizType: number, fetch: (query: TargetQuery) => Promise<unknown>) =>
  async (query: TargetQuery): Promise<TargetSet[]> =>
    listOf(await fetch({ ...query, bizType }));

export const fetchTaskTargets = targetsBy(1, analyticsNodeService.fetchSalesTargetsList);
export const fetchYearTargets = targetsBy(3, analyticsNodeService.fetchYearSalesTargetsList);
export const fetchMonthTargets = targetsBy(4, analyticsNodeService.fetchMonthSalesTargetsList);
