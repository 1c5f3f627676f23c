import type { History } from '@zv/host';

export interface SupplierLoan {
  /** 0 to 5. */
  status?: number;
  resultRemark?: string;
}

const loanStatusRoutes: Record<number, 'AuditStatus' | 'LoanDetail' | 'ZelvoSupplyLoan' | undefined> = {
  1: 'AuditStatus',
  2: 'AuditStatus',
  3: 'AuditStatus',
  4: 'LoanDetail',
  5: 'ZelvoSupplyLoan',
};

/**
 * Opens the loan's screen by its status: the application under review, the contract, or the front page, also
 * if there is no loan. An unknown status opens nothing.
 */
export function openLoan(history: History, supplierLoan?: SupplierLoan | null): void {
  const route = loanStatusRoutes[Number(supplierLoan?.status) || 5];
  if (route) history.push(route, { supplierLoan });
}
