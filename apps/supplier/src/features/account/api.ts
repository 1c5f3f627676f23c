import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

export interface DepositMovement {
  typeStr?: string;
  uTStr?: string;
  amountStr?: string;
}

export interface Deposit {
  /** The agreed deposit and its present balance, in yuan. */
  supEnsureMoney?: number | string | null;
  marginBalance?: number | string | null;
  supEnsureMoneyList?: DepositMovement[] | null;
}

export interface SupplierMoney {
  /** Code 1: the balance counts; -10: there is no wallet; otherwise `error` says why it can't be shown. */
  supWalletMap?: { code: number; balance?: number | string; error?: string } | null;
  supEnsureMoneyMap?: Deposit | null;
}

export const fetchSupplierStatus = () => accepted(api.querySupplierInfo<{ status?: number }>());
export const fetchAccountState = () => accepted(api.queryAccountInfo<{ approveStatus?: number }>());
export const fetchMoney = () => accepted(api.supplierMoney<SupplierMoney>());
export const fetchServicePhone = () => accepted(api.getCustomePhone<string>());
export const fetchPurchaser = () =>
  accepted(api.getPurchase<{ name?: string | null; phone?: string | number }>());
/** Can't be undone. Returns the server's message. */
export const cancelPassport = () => accepted(api.cancellationAccount<string>());

/** When the prices of a class of goods may be quoted. */
export interface ClassQuotePeriod {
  fClass: number;
  fClass1Str?: string;
  priceConfigDateTypeInt?: number;
  priceDateList?: string[] | null;
  quoteEndTime?: string;
}

export async function fetchQuotePeriods(): Promise<ClassQuotePeriod[] | undefined> {
  const answer = await accepted(api.getSpClassPeriodInfo<ClassQuotePeriod[]>());
  return answer === undefined || Array.isArray(answer) ? answer : [];
}
