/*
 * Turns an account record into read-only rows, with either its present or its requested values.
 */
import { AccountRow } from './AccountRows';
import type { BankAccount, SettlementAccountInfo } from './api';

const rows: [title: string, field: keyof BankAccount][] = [
  ['开户行行号', 'bankNo'],
  ['开户企业名称', 'accountName'],
  ['账号', 'account'],
  ['省份', 'province'],
  ['城市', 'city'],
  ['银行', 'bankName'],
  ['开户行名称', 'bankBranch'],
];

interface Props {
  account: SettlementAccountInfo;
  /** Shows the new values of the last change. */
  isWanted?: boolean;
}

/**
 * With isWanted, bankNo is read from bankNoNew. The const assertion keeps the built key a literal
 * type, so TypeScript can check it against the record.
 */
export const BankAccountRows = ({ account, isWanted }: Props) =>
  rows.map(([title, field]) => (
    <AccountRow
      key={title}
      title={title}
      value={account[isWanted ? (`${field}New` as const) : field] ?? ''}
    />
  ));
