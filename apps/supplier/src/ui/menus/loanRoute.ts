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
 * Where the loan entries lead: to the application under review, the contract, or the loan's front page, also when
 * nothing is known of a loan. A state that this version of the app doesn't know leads nowhere.
 */
export function openLoan(history: History, supplierLoan?: SupplierLoan | null): void {
  const route = loanStatusRoutes[Number(supplierLoan?.status) || 5];
  if (route) history.push(route, { supplierLoan });
}
