export interface SupplierLoan {
  /** 0 to 5. */
  status?: number;
  resultRemark?: string;
}

const loanStatusRoutes: Record<number, string> = {
  1: 'AuditStatus',
  2: 'AuditStatus',
  3: 'AuditStatus',
  4: 'LoanDetail',
};

/** Where a loan entry leads: to the application under review, the contract, or the loan's front page. */
export const loanRoute = (loan?: SupplierLoan | null): string =>
  loanStatusRoutes[Number(loan?.status)] ?? 'ZelvoSupplyLoan';
