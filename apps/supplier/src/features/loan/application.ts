import { numberOf } from '../../core/format/decimals';
import type { Rule } from '../../ui/form/useForm';
import type { LoanApplication, SupplierContractInfo } from './api';

export type Field = 'workYears' | 'contactPerson' | 'contactPhone' | 'agreement';

/** What the supplier fills in. */
export interface Entered {
  /** 0 until it is chosen. */
  workYears: number;
  contactPerson: string;
  contactPhone: string;
  isAgreed: boolean;
}

/** The parts of the application that the user can't change. */
export interface Given {
  amount: number | string;
  info: SupplierContractInfo;
}

const mobile = /^1[2-9][0-9]{9}$/;

export const rulesOf = ({ amount, info }: Given, entered: Entered): Rule<Field>[] => [
  [!amount, '借款金额为空'],
  [!info.fCategory1Str, '供应品类为空'],
  [!entered.workYears, '请选择从业年数', 'workYears'],
  [!entered.contactPerson, '请输入联系人姓名', 'contactPerson'],
  [!entered.contactPhone, '请输入联系人手机号', 'contactPhone'],
  [!mobile.test(entered.contactPhone), '请输入正确的手机号', 'contactPhone'],
  [Boolean(info.isView) && !entered.isAgreed, '请同意泽链贷协议', 'agreement'],
];

export const applicationOf = ({ amount, info }: Given, entered: Entered): LoanApplication => ({
  // Whole yuan: the rest is cut off.
  money: Math.trunc(numberOf(amount)),
  workScope: info.fCategory1Str ?? '',
  workYears: entered.workYears,
  contactPerson: entered.contactPerson,
  contactPhone: entered.contactPhone,
});
