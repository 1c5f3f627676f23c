/*
 * Describes the home tab's data and wraps its six requests. Each wrapper passes the raw answer
 * through a helper from `envelope`, so callers deal with one kind of result. Many fields can be
 * null, missing or a number sent as text, and whoever reads them has to allow for that.
 */
import { api } from '../../core/server/api';
import { accepted, agreed, codeOf, taken } from '../../core/server/envelope';
import type { SupplierLoan } from '../../ui/menus/loanRoute';

export interface HomeBanner {
  pic_src: string;
  /** A web address, or a word that names a screen. */
  pic_click?: string | null;
  /** The title. For a web page, `|` and a click id may follow. */
  pic_name?: string | null;
}

export interface BillTask {
  billNum: number;
  billAmount: number | string;
}

/**
 * What `value` holds depends on `key`: an object for bill, and for the other known tasks something
 * that need only be truthy. `hasBills` narrows it.
 */
export interface PendingTask {
  key: string;
  value?: BillTask | string | number | boolean | null;
}

/**
 * The chart wants the oldest week first, so the server's list must be reversed on the way there.
 */
export interface WeekTotal {
  weekStart: string;
  def1: number | string;
  /** The change against the week before as a fraction, or "--". */
  circleRatio: number | string;
}

export interface WarnedProduct {
  skuId: number | string;
  skuName: string;
}

export interface HomeData {
  picInfoList?: HomeBanner[] | null;
  waitTaskList?: PendingTask[] | null;
  supplierLoan?: SupplierLoan | null;
  /** Newest week first. */
  supplierStatistics?: { statisticsData?: WeekTotal[] | null } | null;
  lightData?: { yellow?: WarnedProduct[] | null; red?: WarnedProduct[] | null } | null;
  supplierId?: number | string;
}

export interface PlatformMessage {
  id: number | string;
  content: string;
  url?: string | null;
}

export interface ForcedMessages {
  forceMsgList?: PlatformMessage[] | null;
  /** Unread messages. */
  redPointSize?: number | null;
}

export const fetchHome = () => accepted(api.homeIndex<HomeData>({ searchTimeType: 'W' }));
export const fetchForcedMessages = () => accepted(api.forceMsgList<ForcedMessages>({ isForceShow: 1 }));
/**
 * The ids go out as one string: 1 and 2 become "1,2".
 */
export const markMessagesRead = (ids: PlatformMessage['id'][]) =>
  taken(api.readForceMsg({ msgIds: ids.join(',') }));
export const fetchFirstNotice = () => accepted(api.isFristNotice<{ isFirstNotice?: boolean }>());
/**
 * Sends 0 for a refusal and 1 for consent. Both are answers that must be recorded, and a code of 0
 * in the reply means that this one wasn't.
 */
export const answerFirstNotice = (isAgree: 0 | 1) =>
  agreed(api.noticeRead({ isAgree }), answer => codeOf(answer) !== 0);
export const fetchLoanSwitch = () => accepted(api.zehengShow<{ ZEHENG_SHOW?: string }>());
