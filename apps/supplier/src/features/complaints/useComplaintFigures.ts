import { useState } from 'react';
import { tracking } from '../../core/usage/tracking';
import { useAnswer } from '../../ui/useAnswer';
import type { Today } from '../../ui/useToday';
import type { CityAccount, PeriodCode } from './api';

type ClickIds = Record<PeriodCode, string>;

/** The figures of one block, which has its own period. A refused reload keeps the old figures. */
export function useComplaintFigures<Row>(
  fetch: (period: PeriodCode, supplierId: CityAccount) => Promise<Row[] | undefined>,
  supplierId: CityAccount,
  today: Today,
  clicks: ClickIds,
) {
  const [period, setPeriod] = useState<PeriodCode>('month');
  const asked = useAnswer(() => fetch(period, supplierId), [period, supplierId, today]);

  function choose(next: PeriodCode) {
    tracking.click(clicks[next]);
    if (next === period) void asked.reload();
    else setPeriod(next);
  }
  return { asked, period, choose, reload: asked.reload };
}
