import { api } from '../../core/server/api';
import { accepted } from '../../core/server/envelope';

/** One invoice. Its amount is in yuan. */
export interface SupplierInvoice {
  id: number | string;
  taskCode: string;
  invoiceMoney: number | string;
  invoiceDateStr?: string | null;
  status: number;
  statusStr?: string | null;
  cTStr?: string | null;
  /** The number of the tax office's invoice, once there is one. */
  invoiceNumber?: string | null;
  invoiceCode?: string | null;
}

/** One bill that an invoice covers. */
export interface InvoiceBillGroup {
  fSupplierBill: number | string;
  itemList?: InvoiceBillLine[] | null;
}

export interface InvoiceBillLine {
  id: number | string;
  goodsName: string;
  fSupplierBillItem: number | string;
  billAmount: number | string;
  /** In percent. */
  tax: number | string;
  amount: number | string;
  price: number | string;
  taxAmount: number | string;
  discount: number | string;
  weight: number | string;
}

/** `status` 0 stands for all; the month is YYYY-MM. */
export const fetchInvoices = (status: number, invoiceMonth: string, page: number) =>
  accepted(
    api.mapListInvoiceInfoWithPage<{ rows?: SupplierInvoice[] | null }>({
      page,
      invoiceMonth,
      statusListStr: status || '',
    }),
  );

export const fetchInvoiceBills = (invoiceId: SupplierInvoice['id'], page: number) =>
  accepted(api.mapListInvoiceItemInfoWithPage<{ rows?: InvoiceBillGroup[] | null }>({ page, invoiceId }));
