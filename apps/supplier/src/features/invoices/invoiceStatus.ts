interface InvoiceState {
  status: number;
  title: string;
  /** What the tab reports when it is chosen. */
  clickId: string;
}

/** The tabs; 0 stands for all. */
export const InvoiceStatus: InvoiceState[] = [
  { status: 0, title: '全部', clickId: 'n.4278.8666.0' },
  { status: 2, title: '待审核', clickId: 'n.4278.8666.0' },
  { status: 4, title: '已驳回', clickId: 'n.4278.8668.0' },
  { status: 5, title: '已作废', clickId: 'n.4278.8669.0' },
  { status: 3, title: '待收款', clickId: 'n.4278.8670.0' },
  { status: 7, title: '已收款', clickId: 'n.4278.8671.0' },
];

interface Stamp {
  name: string;
  text: string;
  colour: string;
}

/** What is stamped on an invoice, and the colour of its state. */
export const invoiceStamps: Record<number, Stamp | undefined> = {
  2: { name: 'tobeAudit', text: '待审核', colour: '#61A0F5' },
  3: { name: 'tobeCollection', text: '待收款', colour: '#F28A22' },
  4: { name: 'dismissed', text: '已驳回', colour: '#FC6464' },
  5: { name: 'voided', text: '已作废', colour: '#999999' },
  7: { name: 'received', text: '已收款', colour: '#29BE68' },
};
