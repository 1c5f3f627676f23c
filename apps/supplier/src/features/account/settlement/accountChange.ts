import type { Rule } from '../../../ui/form/useForm';
import type { AccountChange, AccountCity, BankAccount, BankBranch } from './api';

/** What the administrator has entered so far. */
export interface Entered extends Record<keyof BankAccount, string> {
  /** The city whose account changes. */
  target: AccountCity;
  changeLetterPic: string;
  changeApprovedPic: string;
}

export type Field = 'target' | 'bankNo' | 'accountName' | 'account' | 'changeLetterPic' | 'changeApprovedPic';

const branchFields = ['province', 'city', 'bankName', 'bankBranch'] as const;

/** Missing values become empty texts. */
export const branchOf = (answer?: BankBranch | null) =>
  Object.fromEntries(branchFields.map(field => [field, answer?.[field] ?? ''])) as Record<
    keyof BankBranch,
    string
  >;

export const accountOf = (answer?: BankAccount | null): Record<keyof BankAccount, string> => ({
  ...branchOf(answer),
  bankNo: answer?.bankNo ?? '',
  accountName: answer?.accountName ?? '',
  account: answer?.account ?? '',
  accountPic: answer?.accountPic ?? '',
});

/** Whether a branch was found for the number. The form can't be submitted without one. */
export const hasBranch = (entered: Entered): boolean =>
  entered.bankNo !== '' && branchFields.every(field => entered[field] !== '');

/** A new company name needs an approval notice. */
export const needApprovalNotice = (entered: Entered, loadedName: string): boolean =>
  entered.accountName !== loadedName;

export const rulesOf = (entered: Entered, loadedName: string): Rule<Field>[] => [
  [entered.target.cityId == null, '请选择修改的城市', 'target'],
  [!hasBranch(entered), '请输入正确的开户行行号', 'bankNo'],
  [!entered.accountName, '请输入开户企业名称', 'accountName'],
  [!entered.account, '请输入账号', 'account'],
  [!entered.changeLetterPic, '请上传结算信息变更函', 'changeLetterPic'],
  [
    needApprovalNotice(entered, loadedName) && !entered.changeApprovedPic,
    '请上传企业名称变更核准通知书',
    'changeApprovedPic',
  ],
];

/** Leaves out the notice if the name is unchanged: the form hides it then. */
export const changeOf = (entered: Entered, loadedName: string): AccountChange => {
  const { target, changeApprovedPic, ...change } = entered;
  return {
    ...change,
    cityId: target.cityId,
    changeApprovedPic: needApprovalNotice(entered, loadedName) ? changeApprovedPic : '',
  };
};

/** Whether the form differs from the loaded account. */
export const isChanged = (entered: Entered, loaded?: BankAccount | null): boolean => {
  const before = { ...accountOf(loaded), changeLetterPic: '', changeApprovedPic: '' };
  return Object.entries(before).some(([field, value]) => entered[field as keyof typeof before] !== value);
};

/** For acceptance bills this bank needs a two-digit region code in the account number. */
export const needsRegionCode = (entered: Entered, payWay?: number): boolean =>
  entered.bankName === '中国农业银行' && payWay === 5;
