import { GetDateStr } from '../../core/format/dates';
import { api } from '../../core/server/api';
import { accepted, agreed } from '../../core/server/envelope';

/** One bill. Its amounts are texts in yuan, shown as they come. */
export interface SupplierBill {
  id: number | string;
  billType: number;
  billTypeStr: string;
  billDateStr: string;
  bizOccurDateStr?: string | null;
  amountStr: string;
  rebateAmountStr?: string | null;
  marketingAmountStr?: string | null;
  billAmountStr: string;
  /** Why the supplier disputes it. */
  supplierMemo?: string | null;
}

/** One line of a bill. */
export interface SupplierBillItem {
  id: number | string;
  fProcurementItem?: number | string | null;
  itemStatusStr?: string | null;
  skuDTO?: { id: number | string; name: string; priceUnit?: string | null } | null;
  amountStr: string;
  weightStr: string;
  priceStr: string;
  rebateAmountStr?: string | null;
  rebateId?: number | string | null;
  rebateRateStr?: string | null;
  marketingAmountStr?: string | null;
  marketingId?: number | string | null;
  marketingRateStr?: string | null;
  supDiscountDTOList?: BillDiscount[] | null;
}

export interface BillDiscount {
  id: number | string;
  sourceTypeStr: string;
  sourceId: number | string;
  amountStr: string;
}

/** A date as YYYY-MM-DD, or a number of days counted from today: -30 is 30 days ago. */
export type Day = string | number;
export const dayText = (day: Day) => (typeof day === 'number' ? GetDateStr(day) : day);

export interface BillFilter {
  /** Empty for all types. */
  billType: number | '';
  /** The first and the last day. */
  billDateGtStr: Day;
  billDateLtStr: Day;
}

export function fetchBills(status: number, page: number, filter: BillFilter) {
  const days = {
    billDateGtStr: dayText(filter.billDateGtStr),
    billDateLtStr: dayText(filter.billDateLtStr),
  };
  return accepted(api.billList<{ rows?: SupplierBill[] | null }>({ page, ...filter, ...days, status }));
}

export const fetchBillLines = ({ id }: SupplierBill) =>
  accepted(api.billInfo<SupplierBillItem[]>({ page: 1, fSupplierBill: id }));

export const confirmBill = ({ id, billType }: SupplierBill) => agreed(api.confirmBill({ id, billType }));

/** The list sends only the bill's id, the bill's own page also the type. */
export const disputeBill = (
  bill: Pick<SupplierBill, 'id'> & Partial<Pick<SupplierBill, 'billType'>>,
  supplierMemo: string,
) => agreed(api.confirmErrorBill({ ...bill, supplierMemo }));
