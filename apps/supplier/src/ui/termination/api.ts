import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

/** A city that the supplier may leave. */
export interface QuitCity {
  cityName: string;
  supplierId: number | string;
}

export interface QuitAuditRow {
  auditStatus: number;
  auditStatusName?: string | null;
  cityName: string;
  auditUserName?: string | null;
  /** In Unix seconds; 0 for none. */
  auditTime?: number | null;
}

/** The next step for a supplier that wants to end its contract. */
export interface QuitApplyInfo {
  /**
   * The screen to open. 0: the request; 1: the letter and the cities; others: the progress of the last
   * request.
   */
  jumpPage: number;
  /** In Unix seconds. */
  contractEndTime?: number | null;
  /** Cities before a request, audit rows after it. */
  rows?: QuitCity[] | QuitAuditRow[] | null;
  /** Blank letters: for all cities, and for some of them. */
  quitTemplateUrl?: string | null;
  cityQuitTemplateUrl?: string | null;
  /** Shown instead of the audit rows. */
  message?: string | null;
  allowReApply?: boolean | null;
  /** 1 to 3: requested, under review, deposit paid back. */
  tabs?: { id: number; activated?: boolean | null }[] | null;
}

export const fetchQuitApplyInfo = (restart?: { resetApply: true }) =>
  accepted(api.getSupplierQuitApplyList<QuitApplyInfo>(restart));
