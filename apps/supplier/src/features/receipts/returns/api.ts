import { api } from '../../../core/server/api';
import { accepted, taken } from '../../../core/server/envelope';
import type { Days } from '../dateRanges';

type Quantity = number | string;

/** Goods that a warehouse sends back. Times are in Unix seconds, prices in yuan. */
export interface ReturnInfo {
  returnNo: string;
  /** See `returnStatus`. */
  status: number;
  cT: number;
  /** One day later the platform confirms the return for the supplier. */
  uT: number;
  curWareName?: string;
  expectWeight?: Quantity;
  /** Known once the goods have left the warehouse. */
  realWeight?: Quantity;
  price?: Quantity;
  returnReason?: string;
  /** Why the purchaser refused. */
  failReason?: string;
  procurementOrder?: number | string;
  procurementItem?: number | string;
  skuId?: number | string;
  skuName?: string;
  priceUnit?: string;
}

interface ReturnPage {
  rows?: ReturnInfo[] | null;
  count?: number;
  /** In yuan. */
  money?: Quantity;
}

/** Without a status: the returns in all states. */
export const fetchReturns = ([gteCtStr, lteCtStr]: Days, status: number | undefined, page: number) =>
  accepted(api.returnInfoList<ReturnPage>({ gteCtStr, lteCtStr, status, page }));

/** Agrees to a return, or refuses it with a reason. Resolves to whether the server accepted the answer. */
export const answerReturn = (returnNo: string, isAgreed: boolean, reason: string) =>
  taken(
    api.returnConfirmBySupplier({
      returnNo,
      confirmType: isAgreed ? 1 : 2,
      reason: isAgreed ? undefined : reason,
    }),
  );
