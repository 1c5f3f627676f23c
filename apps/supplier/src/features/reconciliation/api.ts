import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

/** One reconciliation statement. Amounts are in cents. */
export interface AccountStatement {
  cityName: string;
  requestMoney: number;
  /** The paid amount; for a banker's acceptance also its face amount. */
  money: number;
  balanceMoney: number;
  unPaidMoney: number;
  payDate: string;
  settlementMethod: number;
  settlementMethodName: string;
  acceptStatusName?: string | null;
  acceptRemark?: string | null;
  /** The number of the banker's acceptance. */
  billNo?: string | null;
  closeDate?: string | null;
  rptReqpayInvoices?: PayableInvoice[] | null;
  rptReqpayHoldRepayList?: Payment[] | null;
  balancePayList?: WriteOff[] | null;
}

export interface PayableInvoice {
  invoiceNum: string;
  invoiceDate: string;
  invoiceCode: string;
  /** The invoice's total, and the city's part of it. */
  invoiceMoney: number;
  money: number;
  invoiceTypeName: string;
}

export interface Payment {
  cityName: string;
  money: number;
  payDate: string;
  docStatusName: string;
  settlementMethodName: string;
}

export interface WriteOff {
  docId: number | string;
  docMoney: number;
  money: number;
  remark?: string | null;
  typeName?: string | null;
  entruster?: string | null;
  corpOperatorName?: string | null;
  sourceCityName?: string | null;
}

export interface City {
  /** Missing for all cities. */
  cityId?: number | string;
  cityName: string;
}

interface AcceptanceNotice {
  hasWaitSignNoti?: boolean;
  hasSignedNoti?: boolean;
}

export const pageSize = 50;
export const allCities: City = { cityName: '全部' };

const seconds = (date: Date) => Math.floor(date.getTime() / 1000);
const dayLong = 24 * 60 * 60;

/** The statements paid in a range of days, the last one included. */
export const fetchStatements = ([start, end]: readonly [Date, Date], { cityId }: City, page: number) =>
  accepted(
    api.getAccountStatementList<AccountStatement[]>({
      page,
      pageSize,
      payDateSt: seconds(start),
      payDateEt: seconds(end) + dayLong,
      cityId: cityId ?? '',
    }),
  );

export async function fetchCities(): Promise<City[] | undefined> {
  const answer = await accepted(api.getCityList<{ cityList?: City[] | null }>());
  return answer === undefined ? undefined : [allCities, ...(answer?.cityList ?? [])];
}

export const fetchAcceptanceNotice = () => accepted(api.getAccountStatementNoti<AcceptanceNotice>());
