import { numberOf, yuan } from '../../../core/format/decimals';
import { words } from '../../../core/format/words';
import type { BreachRecord } from './api';

/** The result of an appeal; empty without an appeal. */
export function appealResult({ appealStatus, appealDeductionMoney, deductionNum }: BreachRecord): string {
  const amount = numberOf(appealDeductionMoney) ? yuan(appealDeductionMoney) : 0;
  const results: Record<string, string> = {
    1: '待审批',
    2: '撤销处罚',
    3: words`罚款${amount}元，扣分${deductionNum}分`,
    4: '维持原判',
  };
  return results[Number(appealStatus)] ?? '';
}

/** The first pictures that show the breach. */
export const evidenceOf = ({ picPath }: BreachRecord) =>
  (picPath ?? '').split(';').filter(Boolean).slice(0, 5);
