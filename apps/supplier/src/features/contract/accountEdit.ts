import type { AccountEditInfo } from './api';

type Field = Exclude<keyof AccountEditInfo, 'uT'>;

const rows: [label: string, current: Field, next?: Field][] = [
  ['修改城市', 'modifyCityNames'],
  ['开户名', 'accountName', 'accountNameNew'],
  ['开户行行号', 'accountBankNo', 'accountBankNoNew'],
  ['开户行名称', 'accountBankName', 'accountBankNameNew'],
  ['账号', 'account', 'accountNew'],
  ['银行', 'bankName', 'bankNameNew'],
];

/** Null and missing values have no line; empty texts have one. */
export const linesOf = (info: AccountEditInfo) =>
  rows.map(([label, current, next]) =>
    [
      { label: `${label}:`, value: info[current], colour: undefined },
      { label: `${label}修改为:`, value: next && info[next], colour: '#E5352B' },
    ].filter(({ value }) => value != null),
  );

/** Whether there is a change to accept or refuse. */
export const isPending = (info: AccountEditInfo): boolean =>
  rows.some(([, current, next]) => info[next ?? current] != null);
