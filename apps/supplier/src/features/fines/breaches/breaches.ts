import dayjs from 'dayjs';
import { numberOf, yuan } from '../../../core/format/decimals';
import { words } from '../../../core/format/words';
import { analyticsNodeService } from '../../../core/server/analyticsNodeService';

type Value = number | string | null;

/** What the platform deducted for a breach of its delivery and quality rules. Amounts are in yuan. */
export interface BreachRecord {
  id: number | string;
  deductionDateStr?: string | null;
  globalWareName?: string | null;
  typeName?: string | null;
  /** 4 is a quality breach. */
  type?: Value;
  deductionMoney?: Value;
  /** Points. */
  deductionNum?: Value;
  /** 0: not appealed. */
  isAppeal?: Value;
  /** See `appealResult`. */
  appealStatus?: Value;
  appealDeductionMoney?: Value;
  deductionDesc?: string | null;
  skuId?: Value;
  skuName?: string | null;
  class1Name?: string | null;
  class2Name?: string | null;
  appointmentTime?: string | null;
  actualTime?: string | null;
  timeLagStr?: string | null;
  isReject?: Value;
  qualityDesc?: string | null;
  /** Addresses joined by ";". */
  picPath?: string | null;
}

export const pageSize = 20;

/** The six months up to now, in Unix seconds. */
export function lastHalfYear() {
  const now = dayjs();
  return { startTime: now.subtract(6, 'month').unix(), endTime: now.unix() };
}

export async function fetchBreaches(window: ReturnType<typeof lastHalfYear>, page: number) {
  const rows = await analyticsNodeService.getSupplierDeduction<BreachRecord[] | null>({
    page,
    pageSize,
    ...window,
  });
  return Array.isArray(rows) ? rows : [];
}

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
