import { api } from '../../core/server/api';
import { accepted, agreed, codeOf } from '../../core/server/envelope';
import { countSent } from '../../core/server/records';
import { color } from '../../ui/theme/color';

/** The codes of an order line's state on the server. */
export const toShip = 21;
export const cancelled = 22;
export const inDelivery = 23;
export const completed = 24;

/** How each state is shown. */
export const DistributionOrderStatus: Record<number, { label: string; color: string } | undefined> = {
  [toShip]: { label: '待出库', color: '#F5AB2E' },
  [inDelivery]: { label: '配送中', color: '#61A0F5' },
  [completed]: { label: '已完成', color: color.statusGreen },
  [cancelled]: { label: '已取消', color: '#999999' },
};

export type Id = number | string;

/** One line of a direct sale: goods that the supplier itself delivers to a merchant. */
export interface DistributionOrderItem {
  omcOrderItemId: Id;
  /** The merchant's own order number. */
  orderId: Id;
  orderStatus: number;
  /** Empty until a verification code has been sent, "1" or "2" while the code waits to be checked. */
  status?: string | null;
  /** Lines from source 22 are delivered without confirming the arrival. */
  source: number;
  /** Above 0 the line belongs to a lock-goods contract. */
  mallContractId?: number;
  skuId: Id;
  skuName: string;
  companyId: Id;
  companyName: string;
  receiverPhone: string;
  receiverAddress: string;
  /** The unit that the goods are sold by … */
  skuUnit: string;
  /** … and the one they are priced by, in which the supplier enters every quantity. */
  skuPriceUnit: string;
  /** Ordered, in `skuUnit`. */
  expectNum: number;
  /** Ordered, in `skuPriceUnit`. */
  expectWeight?: number;
  /** A quantity q in `skuPriceUnit` is about 1000 × q / `unitPriceNum` in `skuUnit`. */
  unitPriceNum?: number;
  /** Confirmed when shipped or arrived, in `skuPriceUnit`; an empty text before that. */
  distributeWeight?: number | string | null;
  deliveryDateStr: string;
  poId?: Id;
  poiId?: Id;
  purchaseWeightPrice?: number;
  totalPrice?: number;
  arriveAmount?: number;
}

export interface DistributionCompany {
  /** An empty text stands for all merchants. */
  companyId: Id;
  companyName: string;
}

export interface OrderPage<Row> {
  rows?: Row[];
  extDataMap?: { roleId?: Id };
}

interface ListQuery {
  orderStatus: number;
  page: number;
  companyId?: Id;
}

/** 1: arrival not confirmed yet, 2: the code has been sent. */
export type VerifyType = 1 | 2;

export const pageSize = 20;

export const fetchOrders = (query: ListQuery & { verifyType?: 1 }) =>
  accepted(api.getOmcOrder<OrderPage<DistributionOrderItem>>({ ...query, pageSize }));

/** The lines that still wait for their codes, even if the filter hides them; `undefined` after a refusal. */
export async function stillWaiting(orderStatus: number, ids: readonly Id[]): Promise<Id[] | undefined> {
  const waiting = new Set<Id>();
  for (let page = 1; ids.some(id => !waiting.has(id)); page += 1) {
    const answer = await fetchOrders({ orderStatus, page, verifyType: 1, companyId: '' });
    if (answer === undefined) return undefined;
    const rows = answer?.rows ?? [];
    const before = waiting.size;
    for (const row of rows) waiting.add(row.omcOrderItemId);
    // A server without a further page may send the last one again.
    if (countSent(rows) < pageSize || waiting.size === before) break;
  }
  return ids.filter(id => waiting.has(id));
}

/** Rows are groups of lines that share one code. */
export const fetchVerifying = (query: ListQuery) =>
  accepted(api.getVerfyOrder<OrderPage<DistributionOrderItem[]>>({ ...query, verifyType: 2, pageSize }));

export const fetchCompanies = (orderStatus: number, verifyType: VerifyType) =>
  accepted(api.getDsmpCompanyList<DistributionCompany[]>({ orderStatus, verifyType }));

// These return whether the server did it. For `sendCodes` and `checkCodes` any `code` but 0 is a success.
export const confirmShipped = (fOmcOrderItem: Id, distributeWeight: string) =>
  agreed(api.changeOmcOrder({ fOmcOrderItem, distributeWeight }));

interface Arrival {
  fOmcOrderItem: Id;
  distributeWeight: string;
}
interface Cancellation {
  fOmcOrderItem: Id;
  fMallOrder: Id;
}
/** Characters of a verification code. */
export const codeLength = 6;

export interface CodeCheck {
  fOmcOrderItem: Id;
  verifyCode: string;
  distributeWeight?: number | string | null;
}

// The server takes a single line as plain fields, and many as JSON text in one field.
const batch = (checks: object[]) => ({ batchCheckParams: JSON.stringify(checks) });
const hasCode = (answer: unknown) => codeOf(answer) !== 0;

/** Confirms what arrived; the merchants then get their verification codes. */
export const sendCode = (arrival: Arrival) => agreed(api.sendCompanySms({ ...arrival }));
export const sendCodes = (arrivals: Arrival[]) => agreed(api.sendCompanySms(batch(arrivals)), hasCode);
export const cancelCode = (line: Cancellation) => agreed(api.cancelVerifyCode({ ...line }));
export const cancelCodes = (lines: Cancellation[]) => agreed(api.cancelVerifyCode(batch(lines)));
export const checkCode = (check: CodeCheck) => agreed(api.checkOmcVerifyCode({ ...check }));
export const checkCodes = (checks: CodeCheck[]) => agreed(api.checkOmcVerifyCode(batch(checks)), hasCode);

export interface LockGoodsPlan {
  planId: Id;
  supplierName: string;
  skuId: Id;
  skuName: string;
  totalNum: number;
  /** The unit of the quantities and of the price. */
  priceUnit: string;
  price: number;
  totalAmount: number;
  totalDay: number;
  ctStr: string;
  waitSendNumStr: string;
  alreadySendNumStr: string;
}

/** Plans in any of the states, which are joined by commas. */
export const fetchLockGoodsPlans = (statusListStr: string, page: number) =>
  accepted(api.listByDsLockGoodsPlanWithPage<{ rows?: LockGoodsPlan[] }>({ statusListStr, page }));
