/*
 * Describes the complaint data and asks the server for it. The functions that fetch rows go
 * through one helper, which keeps a refusal (undefined) apart from an answer without rows. Nearly
 * all fields may be missing or null, and counts may come as strings, so it is left to the
 * components to convert them and to choose what to show instead.
 */
import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';
import { listOf } from '../../core/server/records';
import type { Option } from '../../ui/DropDownSelectList';

/**
 * Ids and figures arrive as a number or a string, so convert before calculating or comparing.
 */
export type Id = number | string;
/** The supplier's account in one city; empty for all cities. */
export type CityAccount = Id | null;

/** Yesterday, this week, this month, the last half year. */
export type PeriodCode = 'day' | 'week' | 'month' | 'year';

export interface ComplaintSummaryItem {
  title?: string | null;
  num?: Id | null;
  trendTitle?: string | null;
  /**
   * Signed: a negative change is a fall.
   */
  trendNum?: Id | null;
}

export interface ComplaintTrendPoint {
  dayKey?: Id | null;
  total?: Id | null;
}

/** The number of complaints about one product, or of one type. */
export interface ComplaintCount {
  /**
   * Without it a class can't be asked for its subclasses.
   */
  typeId?: Id | null;
  typeName?: string | null;
  /**
   * Read it through `totalOf`, which turns '6' into 6 and a missing count into 0.
   */
  total?: Id | null;
}

export interface ComplaintRecord {
  /**
   * The only field that every record must have.
   */
  id: Id;
  skuName?: string | null;
  caseHappenedDateStr?: string | null;
  lawClass2Name?: string | null;
  lawClass3Name?: string | null;
  content?: string | null;
  imgs?: string[] | null;
  merchantName?: string | null;
  supplierName?: string | null;
  wareName?: string | null;
  cityName?: string | null;
  deliveryTimeStr?: string | null;
}

/**
 * The choices for the two filters of the list: products and complaint types.
 */
export interface ComplaintListOptions {
  skus: Option[];
  types: Option[];
}

/** `undefined` after a refusal. */
async function rowsOf<Row>(call: Promise<Row[] | unknown>): Promise<Row[] | undefined> {
  // The type argument is a promise by the caller; nothing here checks the fields of a row.
  const answer = await accepted(call);
  // A refusal must not become an empty list, or the user would read that there are no complaints
  // when the request merely failed.
  return answer === undefined ? undefined : listOf(answer);
}

export const fetchSummary = (supplierId: CityAccount) =>
  rowsOf<ComplaintSummaryItem>(api.getSummary({ supplierId }));

export const fetchTrend = (dateType: PeriodCode, supplierId: CityAccount) =>
  rowsOf<ComplaintTrendPoint>(api.getComplaintTrend({ dateType, supplierId }));

export const fetchRanking = (dateType: PeriodCode, supplierId: CityAccount) =>
  rowsOf<ComplaintCount>(api.fetchSkuRanking({ dateType, supplierId }));

/**
 * Sends the same request as `fetchSubClasses` but without a `typeId`; that alone makes the server
 * answer with the classes.
 */
export const fetchClasses = (dateType: PeriodCode, supplierId: CityAccount) =>
  rowsOf<ComplaintCount>(api.fetchSubClassTotal({ dateType, supplierId }));

/** The subclasses of one class. */
export const fetchSubClasses = (dateType: PeriodCode, supplierId: CityAccount, typeId: Id) =>
  rowsOf<ComplaintCount>(api.fetchSubClassTotal({ dateType, typeId, supplierId }));

export async function fetchListOptions(supplierId: CityAccount): Promise<ComplaintListOptions | undefined> {
  const answer = await accepted(
    api.fetchListOptions<Partial<Record<keyof ComplaintListOptions, unknown>>>({ supplierId }),
  );
  // Each list is read on its own, so one that is missing doesn't cost the other.
  return answer === undefined ? undefined : { skus: listOf(answer?.skus), types: listOf(answer?.types) };
}

/**
 * The whole filter is sent with each page. Either `dateType` is set or both times are;
 * `datesMistake` in the list's rules reports a missing or reversed time.
 */
export interface ComplaintFilter {
  skuId: Id;
  lawClass2Id: Id;
  /** Empty if the user has chosen dates. */
  dateType: PeriodCode | '';
  /** Unix seconds, or empty. */
  startTime: Id;
  endTime: Id;
}

/** Pages count from 0. */
export const fetchComplaints = (supplierId: CityAccount, filter: ComplaintFilter, page: number) =>
  rowsOf<ComplaintRecord>(api.fetchComplaintList({ supplierId, ...filter, pageSize: 10, page }));
