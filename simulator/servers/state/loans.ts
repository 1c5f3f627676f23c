import { type Call, Refusal } from '../call';
import { supplierState } from '../World';
import { day } from './purchaseOrders';
import { dayText } from './wireOrders';

interface Contract {
  contractNo: string;
  from: Date;
  to: Date;
}

interface Loan {
  /** 0 and 5 may apply, 1 and 2 are under review, 3 was rejected, 4 has a running contract. */
  status: number;
  resultRemark: string;
  /** The amount that can be borrowed, in yuan. */
  balance: string;
  contracts: Contract[];
}

/** A contract between two days, given as days ago. */
function contract(supplierId: number, from: number, to: number): Contract {
  const [first, last] = [day(-from), day(-to)];
  return { contractNo: `ZLD${dayText(first).replaceAll('-', '')}${supplierId}`, from: first, to: last };
}

/** One account for each status. */
const statuses: Record<number, number> = { 7101: 0, 7201: 1, 7202: 2, 7203: 3, 7301: 4, 7302: 5 };

export const loans = supplierState((supplierId): Loan => {
  const status = statuses[supplierId] ?? 0;
  return {
    status,
    resultRemark: status === 3 ? '近三个月供货金额低于准入标准，请于下季度重新申请' : '',
    balance: status === 5 ? '0.00' : '286500.75',
    contracts: [0, 4].includes(status) ? [contract(supplierId, 160, 0), contract(supplierId, 420, 190)] : [],
  };
});

export function apply(call: Call) {
  const loan = loans(call);
  const { money, workScope, workYears, contactPerson, contactPhone } = call.body;
  if (![0, 3, 5].includes(loan.status)) throw new Refusal('您已有申请在处理中，请勿重复提交');
  const isWhole = Number.isInteger(Number(money)) && Number(money) > 0;
  if (!isWhole || Number(money) > Number(loan.balance)) throw new Refusal('借款金额不正确');
  if (!workScope || ![1, 2, 3].includes(Number(workYears)) || !contactPerson) {
    throw new Refusal('申请信息不完整');
  }
  if (!/^1[2-9]\d{9}$/.test(contactPhone)) throw new Refusal('联系人手机号不正确');
  Object.assign(loan, { status: 1, resultRemark: '' });
  return '申请成功';
}
