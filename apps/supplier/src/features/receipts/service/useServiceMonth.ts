import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAnswer } from '../../../ui/useAnswer';
import { useToday } from '../../../ui/useToday';

export const firstServiceMonth = '2019-11-01';

/** The service receipts of a month as YYYYMM, the current one at first, and the one day that is open. */
export function useServiceMonth<Answer>(fetchMonth: (month: string) => Promise<Answer | undefined>) {
  /** A new record each time that the month is to be asked for. */
  const [chosen, setChosen] = useState<{ time?: string }>({});
  const [atFirst] = useState(chosen);
  const [currentUnfoldDate, setCurrentUnfoldDate] = useState('');
  const today = useToday();
  const time = chosen.time ?? dayjs(today.now).format('YYYYMM');
  const asked = useAnswer(() => fetchMonth(time), [chosen.time ?? today], { showsFailure: true });

  useEffect(() => {
    if (chosen !== atFirst && !asked.isWaiting) void asked.reload();
  }, [chosen]);

  return {
    asked,
    /** What came with the days: nothing of a month without any, and not known before the answer. */
    totals: (asked.answer === null ? {} : asked.answer) as Partial<NonNullable<Answer>> | undefined,
    /** As people read it. */
    month: `${time.slice(0, 4)}年${time.slice(4)}月`,
    onRefresh: () => setChosen(before => ({ ...before })),
    /** Shows the month of a day, the current one without any. */
    changeDateInterval: (day?: string) => setChosen({ time: day && dayjs(day).format('YYYYMM') }),
    currentUnfoldDate,
    toggle: (feeDay: string) => setCurrentUnfoldDate(open => (open === feeDay ? '' : feeDay)),
  };
}
