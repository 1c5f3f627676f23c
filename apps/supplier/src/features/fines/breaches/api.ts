import dayjs from 'dayjs';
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

/** The six months up to now, in Unix seconds. */
export function lastHalfYear() {
  const now = dayjs();
  return { startTime: now.subtract(6, 'month').unix(), endTime: now.unix() };
}

export async function fetchBreaches(window: ReturnType<typeof lastHalfYear>, page: number) {
  const rows = await analyticsNodeService.getSupplierDeduction<BreachRecord[] | null>({
    page,
    pageSize: 20,
    ...window,
  });
  return Array.isArray(rows) ? rows : [];
}
