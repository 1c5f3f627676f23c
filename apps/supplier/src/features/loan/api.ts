import { getDaysInOneMonth } from '../../core/format/dates';
import { api } from '../../core/server/api';
import { accepted, agreed } from '../../core/server/envelope';

export interface LoanBalance {
  /** What may be borrowed now, in yuan. */
  fiBalance?: number | string | null;
  rateOfDay?: string | null;
}

export interface LoanContract {
  contractNo: string;
}

/** The facts of the supplier's contract that a loan depends on. */
export interface SupplierContractInfo {
  supplierName?: string | null;
  fCategory1Str?: string | null;
  /** True while the supplier still has to accept the loan's agreements. */
  isView?: boolean | null;
}

export interface LoanApplication {
  /** Whole yuan. */
  money: number;
  workScope: string;
  /** 1: 1-3年, 2: 3-5年, 3: 5年以上 */
  workYears: number;
  contactPerson: string;
  contactPhone: string;
}

/** One day of a contract. Amounts are texts in yuan. */
export interface DfmBalance {
  cTStr: string;
  loanMoneyStr?: string | null;
  refundMoneyStr?: string | null;
  endBalanceStr?: string | null;
  repayMoneyStr?: string | null;
  depositBalanceStr?: string | null;
}

export interface DfmInterest {
  cTStr: string;
  moneyStr?: string | null;
}

export interface ContractMonth {
  contractNo: string;
  year: string;
  month: string;
}

interface Rows<Row> {
  rows?: Row[] | null;
}

export const fetchBalance = () => accepted(api.getFiBalanceAndRate<LoanBalance>());

export const fetchContracts = () => accepted(api.listContractWithPage<LoanContract[]>());

export const fetchContractInfo = () => accepted(api.mapContractInfo<SupplierContractInfo>());

/** Whether the server has accepted the application. Only this text says so. */
export const applySupplierLoan = (application: LoanApplication): Promise<boolean> =>
  agreed(api.applySupplierLoan({ ...application }), answer => answer === '申请成功');

/** All days of a month, newest first. */
export const fetchDays = ({ year, month, contractNo }: ContractMonth) =>
  accepted(
    api.listDfmBalanceWithPage<Rows<DfmBalance>>({
      year,
      month,
      pageSize: getDaysInOneMonth(year, month),
      sortOrder: 'desc',
      contractNo,
    }),
  );

export const fetchInterest = ({ year, month, contractNo }: ContractMonth, page: number) =>
  accepted(
    api.listDfmInterestSettlementWithPage<Rows<DfmInterest>>({
      page,
      pageSize: 20,
      year,
      month,
      sortOrder: 'desc',
      contractNo,
    }),
  );
